import Clipboard from '@react-native-clipboard/clipboard';

/** Empty when nothing was copied. */
export const getText = (): Promise<string> => Clipboard.getString();

export const setText = (text: string): void => Clipboard.setString(text);
