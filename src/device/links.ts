import {Linking} from 'react-native';

/** Nothing happens where no app can open it. */
export const openLink = (url: string): Promise<void> => Linking.openURL(url).catch(() => undefined);

/** The app's own page in the system's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
