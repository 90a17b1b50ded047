import Clipboard from '@react-native-clipboard/clipboard';

/** Returns the copied text, which is empty if nothing was copied. */
export const getText = (): Promise<string> => Clipboard.getString();

export const setText = (text: string): void => Clipboard.setString(text);
