// Not the browser's clipboard, which needs a permission and takes the focus away.
let held = '';

export const getText = async (): Promise<string> => held;

export const setText = (text: string): void => {
  held = text;
};
