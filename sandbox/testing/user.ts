// For tests: what a user does. Controls are found by the names that a screen reader would speak.
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Modal} from 'react-native';
import {host} from '../host/host';

type Name = string | RegExp;

const CONTROLS = /^(button|link|tab|radio|checkbox|switch|combobox|menuitem)$/;

/**
 * If several controls have this name, returns the last: a dialog is rendered after its screen. `at` chooses another.
 */
const findControl = (name: Name, at: number) =>
  waitFor(() => {
    const controls = screen.queryAllByRole(CONTROLS, {name});
    return (controls.length > 0 ? controls : screen.getAllByText(name)).at(at);
  });

/** Presses without a touch. So the last touch, perhaps of another test, doesn't make the press an impatient one. */
function pressCalmly(control: Parameters<typeof fireEvent>[0]) {
  fireEvent(control, 'clickCapture');
  fireEvent.press(control);
}

/** Waits for the control and presses it. */
export async function press(name: Name, at = -1): Promise<void> {
  const control = await findControl(name, at);
  await act(async () => pressCalmly(control));
}

function putFinger(on: Parameters<typeof fireEvent>[0], pageY: number) {
  const nativeEvent = {pageX: 180, pageY, timestamp: performance.now()};
  fireEvent(on, 'startShouldSetResponderCapture', {nativeEvent});
}

/** Taps with a finger, at this height of the window. The other ways to press are without a touch. */
export async function touch(name: Name, pageY: number): Promise<void> {
  const control = await findControl(name, -1);
  await act(async () => {
    putFinger(control, pageY);
    fireEvent.press(control);
  });
}

/** Taps on the loader, at this height of the window. */
export const touchLoader = (pageY: number): void => putFinger(screen.getByLabelText('Please wait'), pageY);

/** Presses twice before anything is rendered, like an impatient user. Nothing may be sent twice because of that. */
export async function pressTwice(name: Name): Promise<void> {
  const control = await findControl(name, -1);
  await act(async () => {
    pressCalmly(control);
    pressCalmly(control);
  });
}

/** Presses as a screen reader or the Enter key does, which also reach what the loader or something else covers. */
export async function click(name: Name): Promise<void> {
  const covered = {includeHiddenElements: true};
  const [control] = [...screen.queryAllByText(name, covered), ...screen.queryAllByLabelText(name, covered)];
  await act(async () => {
    fireEvent(control, 'clickCapture');
    fireEvent(control, 'click');
  });
}

/** With any other keyboard Android shows what is typed into a field, even if the field should hide it. */
const KEYBOARDS_THAT_HIDE = [undefined, 'default', 'number-pad', 'numeric', 'decimal-pad'];

/** Waits for the field and replaces its text. What is longer than the field allows is cut off, as on the phone. */
export async function type(label: Name, text: string): Promise<void> {
  const field = await screen.findByLabelText(label);
  const {secureTextEntry, keyboardType, maxLength} = field.props;
  if (secureTextEntry && !KEYBOARDS_THAT_HIDE.includes(keyboardType)) {
    throw new Error(`Android would show what is typed into "${label}"`);
  }
  fireEvent.changeText(field, text.slice(0, maxLength));
}

/** Presses the keyboard's key in a field, twice, as some keyboards do. */
export async function submit(label: Name): Promise<void> {
  const field = await screen.findByLabelText(label);
  for (let times = 0; times < 2; times += 1) fireEvent(field, 'submitEditing');
  await settle();
}

const isClockFake = () => 'clock' in setTimeout;

/** Lets time pass, on a fake clock as on the real one. */
export const pass = (ms: number): Promise<void> =>
  act(() =>
    isClockFake() ? jest.advanceTimersByTimeAsync(ms) : new Promise<void>(resolve => setTimeout(resolve, ms)),
  );

/** Waits a moment for everything that answers at once. Needed before a test says that something hasn't happened. */
export async function settle(): Promise<void> {
  if (isClockFake()) return pass(200);
  // In several turns, because a chain of replies needs a turn for each, however fast or slow the machine is.
  for (let turn = 0; turn < 10; turn += 1) await pass(5);
}

/** Presses the phone's back key. While a window is open, only that window gets it. */
export async function pressBack(): Promise<void> {
  const window = screen.UNSAFE_queryAllByType(Modal).at(-1);
  act(() => (window ? window.props.onRequestClose() : host.emit('hardwareBackPress')));
  await settle();
}

export async function pressEach(...names: Name[]): Promise<void> {
  for (const name of names) await press(name);
}

/** Lets time pass in small steps, rendering between them: for timers that start only once something is rendered. */
export async function rest(ms = 1000): Promise<void> {
  for (let passed = 0; passed < ms; passed += 100) await pass(100);
}

/** Presses each in turn, and after each waits a moment for everything that answers at once. */
export async function tap(...names: Name[]): Promise<void> {
  for (const name of names) {
    await press(name);
    await settle();
  }
}
