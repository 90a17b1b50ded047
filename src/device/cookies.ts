import {Networking} from 'react-native';

/** Empties the one store of cookies that web pages and requests share. Android keeps it from run to run. */
export const clearCookies = (): void => Networking.clearCookies(() => undefined);
