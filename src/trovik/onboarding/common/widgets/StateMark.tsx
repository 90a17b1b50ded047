import {Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {Color} from './theme';

/** A word with its sign: verified, uploaded, rejected. */
export const StateMark = ({text, isBad}: {text: string; isBad?: boolean}) => (
  <Row live gap={4}>
    <Picture name={isBad ? 'alert' : 'tick'} size={18} />
    <Txt size={12} weight="medium" tone="error" color={isBad ? undefined : Color.COLOR_008300}>
      {text}
    </Txt>
  </Row>
);
