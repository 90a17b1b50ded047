import {ToastAndroid} from 'react-native';

/** A few words that show briefly, also over a dialog and after the screen has closed. */
export const showToast = (text: string): void => ToastAndroid.show(text, ToastAndroid.SHORT);
