import {FieldError} from '@/shared/ui/FieldError';
import {Column} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../tables/Cont';

export interface Failure {
  /** One of the front-end codes of `Err`. */
  code?: string;
  message: string;
}

export const codeLine = (code: string | undefined) => (code ? Cont.Error_Code + code : '');

/** A failure that is shown on the step itself: the message, and above it the code, if there is one. */
export const ErrorLines = ({code, message, align}: Partial<Failure> & {align?: 'center'}) =>
  !!(code || message) && (
    <Column gap={0}>
      {!!code && (
        <Txt size={12} tone="muted" align={align}>
          {codeLine(code)}
        </Txt>
      )}
      <FieldError text={message} align={align} standsAlone />
    </Column>
  );
