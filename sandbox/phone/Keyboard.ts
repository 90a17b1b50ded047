// The phone's keyboard, which react-native-web lacks. After `host.answer('device.keyboard', true)` it covers the lower
// half while a field has the focus and, as from Android 15 on, resizes nothing.
import {DeviceEventEmitter, type KeyboardMetrics} from 'react-native';
import {answerOf} from '../host/answers';

let metrics: KeyboardMetrics | undefined;

const focusedField = () =>
  document.querySelector<HTMLElement>(':is(input, textarea):read-write:not([inputmode=none]):focus');

const keys = 'linear-gradient(90deg, #d5d9e0 5px, #0000 0), linear-gradient(#d5d9e0 8px, #fff 0)';

export function watchFields(navigationBar: number): void {
  const board = document.createElement('div');
  board.style.cssText = `position: fixed; inset: 50% 0 0; z-index: 20000; background: ${keys}; background-size: 10% 54px`;
  board.onmousedown = event => event.preventDefault();

  function update() {
    const isWanted = answerOf('device.keyboard') === true && focusedField() !== null;
    const screenY = isWanted ? innerHeight / 2 : innerHeight - navigationBar;
    const height = innerHeight - navigationBar - screenY;
    // As on the phone, the app hears of the open keyboard again when its height has changed.
    if (isWanted ? metrics?.height === height : !metrics) return;
    // Waits while a finger is down, so that nothing moves away under it.
    if (document.querySelector('body:active')) return;
    const endCoordinates = {screenX: 0, screenY, width: innerWidth, height};
    metrics = isWanted ? endCoordinates : undefined;
    if (isWanted) document.body.append(board);
    else board.remove();
    DeviceEventEmitter.emit(isWanted ? 'keyboardDidShow' : 'keyboardDidHide', {endCoordinates, duration: 0});
  }

  // No event tells when a focused field disappears with its screen, so this looks again and again.
  setInterval(update, 100);
}

export default {
  addListener: (name: string, listener: () => void) => DeviceEventEmitter.addListener(name, listener),
  dismiss: (): void => focusedField()?.blur(),
  isVisible: () => metrics !== undefined,
  metrics: () => metrics,
};
