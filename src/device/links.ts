import {Linking} from 'react-native';

export const openLink = async (url: string): Promise<void> => Linking.openURL(url);

/** The app's own page in the system's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
