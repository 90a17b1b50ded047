import {AccessibilityInfo, type HostInstance, TextInput} from 'react-native';

/** Moves the screen reader's focus to a view, which is then read out. Without a screen reader nothing happens. */
export const readOut = (view: HostInstance): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

/** Whether the user is typing into a field. */
export const hasCaret = (): boolean => TextInput.State.currentlyFocusedInput() !== null;

/** Has the screen reader say some words, without moving its focus. */
export const announce = (words: string): void => AccessibilityInfo.announceForAccessibility(words);
