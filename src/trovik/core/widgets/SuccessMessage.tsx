import {Dialog} from '@/shared/ui/Dialog';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '../look/colors';
import {dispatch, store, useAppState} from '../state/store';

interface Props {
  msg1: string;
  msg2?: string;
  callbackfn: () => void;
}

/**
 * A confirmation that a screen renders itself, and shows by `displaySuccessMessage(true)`. That shows every rendered
 * one.
 */
export function SuccessMessage({msg1, msg2, callbackfn}: Props) {
  if (!useAppState('dispSuccMsg')) return null;
  const confirm = () => {
    // After a second press the message is already hidden.
    if (!store.getState().dispSuccMsg) return;
    // Hidden first, so that the message doesn't cover a screen that the callback opens.
    dispatch.displaySuccessMessage(false);
    callbackfn();
  };
  return (
    <Dialog head={<Picture name="tick" size={40} />} buttons={<MyButtonPaper title="Ok" onPress={confirm} />}>
      <Txt align="center">{msg1}</Txt>
      {!!msg2 && (
        <Txt color={COLORS.green} align="center">
          {msg2}
        </Txt>
      )}
    </Dialog>
  );
}
