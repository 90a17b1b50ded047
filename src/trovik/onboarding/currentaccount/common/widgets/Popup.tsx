import {useIsFocused} from '@react-navigation/native';
import type {ReactNode} from 'react';
import {Dialog} from '@/shared/ui/Dialog';
import type {PanelProps} from '@/shared/ui/Panel';
import {Txt} from '@/shared/ui/Txt';
import {shownPopup} from '@/trovik/core/overlays/onErrorHandler';
import {useAppState} from '@/trovik/core/state/store';

export interface PopupLines {
  /** A code or a heading. Without `msg2` it is the message. */
  msg1?: string;
  msg2?: string;
}

/**
 * The frame of the opening's popups, which the back key doesn't close. The window opened last is on top. So this one
 * isn't rendered while the app's own popup is shown, which may tell of a session's end, or while another step is in
 * front.
 */
export function Popup({msg1, msg2, children, ...panel}: PopupLines & PanelProps & {head?: ReactNode}) {
  const isInFront = useIsFocused();
  const appPopup = shownPopup(useAppState('showError'));
  if (!isInFront || appPopup) return null;
  return (
    <Dialog {...panel}>
      {!!msg1 && (
        <Txt weight={msg2 ? 'semiBold' : 'regular'} align="center">
          {msg1}
        </Txt>
      )}
      {!!msg2 && <Txt align="center">{msg2}</Txt>}
      {children}
    </Dialog>
  );
}
