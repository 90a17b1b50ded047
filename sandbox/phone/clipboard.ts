// A clipboard of its own: the browser's wants a permission and takes the focus away.
let held = '';

export const hasText = async (): Promise<boolean> => held !== '';

export const setText = (text: string): void => {
  held = text;
};
