import {Linking} from 'react-native';

/** Does nothing if no app can open the address. */
export const openLink = (url: string): Promise<void> => Linking.openURL(url).catch(() => undefined);

/** Opens the app's own page in the system's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
