// A window of the phone's system, in the browser.

interface Content {
  name: string;
  /** Texts and elements, one under the other. */
  parts: (string | HTMLElement)[];
  labels: readonly string[];
}

/** Returns the label of the pressed button. The last button works only if the fields among the parts are valid. */
export function systemDialog({name, parts, labels}: Content): Promise<string> {
  const dialog = document.createElement('dialog');
  dialog.ariaLabel = name;
  dialog.ariaModal = 'true';
  dialog.style.cssText = 'width:260px;padding:24px 24px 8px;border:0;border-radius:4px;font:16px sans-serif';
  const form = dialog.appendChild(document.createElement('form'));
  form.method = 'dialog';
  for (const part of parts) form.appendChild(document.createElement('p')).append(part);
  const row = form.appendChild(document.createElement('div'));
  row.style.textAlign = 'right';
  for (const label of labels) {
    const button = row.appendChild(document.createElement('button'));
    Object.assign(button, {textContent: label, value: label, formNoValidate: label !== labels.at(-1)});
    button.style.cssText =
      'min-width:64px;height:48px;border:0;background:none;color:#00796b;font:bold 14px sans-serif';
  }
  document.body.appendChild(dialog).showModal();
  return new Promise(resolve => {
    dialog.onclose = () => {
      dialog.remove();
      resolve(dialog.returnValue);
    };
  });
}
