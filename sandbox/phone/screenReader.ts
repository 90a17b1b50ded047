import {respond} from '../host/answers';

export const readOut = (_view: object, words: string): void => void respond('device.readOut', [words]);

export const announce = (words: string): void => void respond('device.announce', [words]);
