import {Networking} from 'react-native';

/** Deletes all cookies. Web pages and requests share them, and Android keeps them after the app has ended. */
export const clearCookies = (): void => Networking.clearCookies(() => undefined);
