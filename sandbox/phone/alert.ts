/*
 * Asks the host which label was pressed, with a system dialog as the default; without a document
 * no dialog is drawn.
 */
import {respond} from '../host/answers';
import {systemDialog} from './systemDialog';

/** A test presses a button with `answer('device.alert', 'Yes')`. */
export async function showAlert(message: string, labels: readonly string[] = ['OK'], title = '') {
  const show = () =>
    globalThis.document && systemDialog({name: 'Alert', parts: [title, message].filter(Boolean), labels});
  // Any falsy answer becomes undefined.
  return ((await respond('device.alert', [message, labels, title], show)) || undefined) as string | undefined;
}
