import {Alert, AppState} from 'react-native';

/** Waits until the app is in front: Android drops an alert that comes while it is in the background. */
async function untilInFront(): Promise<void> {
  if (AppState.currentState !== 'background') return;
  await new Promise<void>(resolve => {
    const returning = AppState.addEventListener('change', () => {
      returning.remove();
      resolve();
    });
  });
}

/**
 * Shows the system's alert, with up to three buttons, of which the last is the main one. Returns the label of the
 * pressed button, or nothing if another alert has replaced this one.
 */
export async function showAlert(message: string, labels: readonly string[] = ['OK'], title = '') {
  await untilInFront();
  return new Promise<string | undefined>(resolve => {
    const buttons = labels.map(text => ({text, onPress: () => resolve(text)}));
    Alert.alert(title, message, buttons, {cancelable: false, onDismiss: () => resolve(undefined)});
  });
}
