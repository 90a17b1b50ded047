import {answerOf, respond} from '../host/answers';

export const readOut = (_view: object, words: string): void => void respond('device.readOut', [words]);

/** The tests' fields have no caret: there it is an answer. */
export const hasCaret = (): boolean =>
  !!globalThis.document?.activeElement?.matches('input, textarea') || !!answerOf('device.caret');

export const announce = (words: string): void => void respond('device.announce', [words]);
