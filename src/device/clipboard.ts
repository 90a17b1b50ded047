import Clipboard from '@react-native-clipboard/clipboard';

export const hasText = (): Promise<boolean> => Clipboard.hasString();

export const setText = (text: string): void => Clipboard.setString(text);
