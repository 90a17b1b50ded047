/*
 * Tells the host of the request without waiting for it; no browser cookie is touched here.
 */
import {respond} from '../host/answers';

export const clearCookies = (): void => void respond('device.clearCookies', []);
