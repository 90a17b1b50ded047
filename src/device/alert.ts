import {Alert} from 'react-native';

/**
 * The system's alert, with up to three buttons of which the last is the main one. Gives the label of the one that
 * was pressed, and nothing if another alert has taken its place.
 */
export const showAlert = (message: string, labels: readonly string[] = ['OK'], title = '') =>
  new Promise<string | undefined>(resolve => {
    const buttons = labels.map(text => ({text, onPress: () => resolve(text)}));
    Alert.alert(title, message, buttons, {cancelable: false, onDismiss: () => resolve(undefined)});
  });
