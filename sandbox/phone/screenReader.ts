import {answerOf, respond} from '../host/answers';

/** A browser's element, or what a test renders in its place. */
type Shown = {textContent?: string; props?: {children?: string}};

export const readOut = (view: Shown): void =>
  void respond('device.readOut', [view.textContent ?? view.props?.children]);

/** Fields in tests have no caret, so a test says that one has with `answer('device.caret', true)`. */
export const hasCaret = (): boolean =>
  !!globalThis.document?.activeElement?.matches('input, textarea') || !!answerOf('device.caret');

export const announce = (words: string): void => void respond('device.announce', [words]);
