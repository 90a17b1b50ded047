// Not the browser's clipboard, which needs a permission and takes the focus away.
let copied = '';

export const getText = async (): Promise<string> => copied;

export const setText = (text: string): void => {
  copied = text;
};
