import {answerOf, respond} from '../host/answers';

/** A browser's element, or what a test draws in its place. */
type Shown = {textContent?: string; props?: {children?: string}};

export const readOut = (view: Shown): void =>
  void respond('device.readOut', [view.textContent ?? view.props?.children]);

/** The tests' fields have no caret: there it is an answer. */
export const hasCaret = (): boolean =>
  !!globalThis.document?.activeElement?.matches('input, textarea') || !!answerOf('device.caret');

export const announce = (words: string): void => void respond('device.announce', [words]);
