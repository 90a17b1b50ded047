/*
 * Reports each toast to the host and, where there is a document, shows it for two seconds.
 */
import {respond} from '../host/answers';

export function showToast(text: string): void {
  respond('device.toast', [text]);
  if (!globalThis.document) return;
  const toast = document.body.appendChild(document.createElement('div'));
  // A `manual` popover stays open when the user clicks elsewhere.
  Object.assign(toast, {textContent: text, role: 'status', popover: 'manual'});
  toast.style.cssText =
    'inset:auto 0 64px;max-width:280px;padding:12px 16px;border:0;border-radius:24px;background:#333;color:#fff;font:14px sans-serif;pointer-events:none';
  toast.showPopover();
  setTimeout(() => toast.remove(), 2000);
}
