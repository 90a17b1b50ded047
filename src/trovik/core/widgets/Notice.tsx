import type {ReactNode} from 'react';
import {Dialog} from '@/shared/ui/Dialog';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Txt} from '@/shared/ui/Txt';

interface Props {
  /** Above the message, such as a picture. */
  head?: ReactNode;
  text: string;
  onOk: () => void;
  /** What the hardware back key does, if anything. */
  onBack?: () => void;
}

/** A message that a screen renders itself. To tell of a failure, call `onErrorHandler` instead. */
export const Notice = ({head, text, onOk, onBack}: Props) => (
  <Dialog head={head} onBack={onBack} buttons={<MyButtonPaper title="OK" onPress={onOk} />}>
    <Txt size={15} align="center">
      {text}
    </Txt>
  </Dialog>
);
