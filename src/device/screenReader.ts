import {AccessibilityInfo, type HostInstance, TextInput} from 'react-native';

/** Moves the screen reader's focus to a view, which it then reads. Nothing happens while no screen reader is on. */
export const readOut = (view: HostInstance): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

/** Whether the user is typing into a field. */
export const hasCaret = (): boolean => TextInput.State.currentlyFocusedInput() !== null;

/** Says some words, and leaves the focus where it is. */
export const announce = (words: string): void => AccessibilityInfo.announceForAccessibility(words);
