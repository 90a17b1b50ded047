import {MessageConst} from '@/trovik/texts/MessageConst';
import type {ErrorInfo} from '../state/areas/overlays';
import {dispatch, store} from '../state/store';

/** The popup that is shown, if there is one. A component passes the state that it has read with `useAppState`. */
export const shownPopup = (showError = store.getState().showError) =>
  showError !== false && showError.flag ? showError : undefined;

/**
 * Switches the loader off and shows the global popup. Every failure is shown to the user in this way. Without a text,
 * the popup shows the technical error.
 */
export function onErrorHandler(info: Partial<Omit<ErrorInfo, 'flag' | 'isTTS'>>): void {
  // A text from a reply may be missing, or be something else.
  const text = typeof info.message2 === 'string' ? info.message2 : '';
  dispatch.toggleLoader(false);
  if (shownPopup()?.isFinal) return;
  dispatch.showError({
    ...info,
    message1: info.message1 ?? '',
    type: info.type ?? '',
    showOkButton: info.showOkButton ?? true,
    message2: text || (info.type === 'success' ? '' : MessageConst.API_TECHNICAL_ERROR),
    flag: true,
    isTTS: store.getState().getCategory === 'RET',
  });
}
