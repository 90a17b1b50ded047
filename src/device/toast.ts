import {ToastAndroid} from 'react-native';

/** Shows a few words for a short time, also over a dialog and after the screen has closed. */
export const showToast = (text: string): void => ToastAndroid.show(text, ToastAndroid.SHORT);
