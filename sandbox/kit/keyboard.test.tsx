/*
 * Checks what the kit does when the keyboard appears: where the footer's button goes, how the
 * focused field stays in sight, and where the keyboard's own key leads. The test renderer lays
 * nothing out, so sizes come from layout events and from replaced measure methods, and the
 * keyboard is a device event sent by hand. A layout has to be reported before the keyboard shows,
 * since the outcome depends on the room that is left.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {DeviceEventEmitter, Keyboard, ScrollView, TextInput, View} from 'react-native';
import {Button} from '@/shared/ui/Button';
import {Field} from '@/shared/ui/Field';
import {OptionSheet} from '@/shared/ui/OptionSheet';
import {PickerField} from '@/shared/ui/PickerField';
import {SafeArea} from '@/shared/ui/SafeArea';
import {Screen} from '@/shared/ui/Screen';
import {press, settle} from '../testing/user';

/**
 * `screenY` is the keyboard's upper edge. `act` lets the resulting state changes render before the
 * next line looks at them.
 */
const keyboard = (event: string, screenY = 0, size = {width: 360, height: 300}) =>
  act(() => void DeviceEventEmitter.emit(event, {endCoordinates: {screenY, ...size}}));
// React Native's Keyboard remembers the shown keyboard beyond a rendered tree, so one left open
// would reach into the next test.
afterEach(() => keyboard('keyboardDidHide'));

const layout = (height: number) => ({nativeEvent: {layout: {height}}});

type Element = ReturnType<typeof screen.getByRole>;
/**
 * Climbs from the element to the root. True means the button has moved into the scrolling form,
 * false that it is still fixed at the foot.
 */
const scrolls = ({parent, type}: Element): boolean =>
  String(type) === 'RCTScrollView' || (!!parent && scrolls(parent));

// The status bar is 24 high. From Android 15 on the app is drawn under it.
test.each([
  [
    'covers the window and leaves much room',
    {screenY: 320, height: 640, top: 24},
    {added: 320, scrolls: false},
  ],
  [
    'covers the window and leaves little room',
    {screenY: 300, height: 640, top: 24},
    {added: 340, scrolls: true},
  ],
  ['makes the system resize the window', {screenY: 300, height: 276, top: 0}, {added: 0, scrolls: true}],
])('a keyboard that %s', (_, {screenY, height, top}, expected) => {
  render(
    <SafeArea>
      <Screen footer={<Button title="Save" onPress={jest.fn()} />} />
    </SafeArea>,
  );
  // The size before the keyboard: 616 + 24 = 640 where the app is drawn under the status bar, 616
  // where it isn't.
  fireEvent(screen.root, 'layout', layout(616 + top));
  fireEvent(screen.getByRole('button'), 'layout', layout(80));
  // The new size can be measured by now, but its layout event comes only later.
  const measure = jest.spyOn(View.prototype, 'measure');
  // The size once the keyboard is there. A covered window keeps its 640, so 640 - 320 = 320 or 640
  // - 300 = 340 must be added. A resized one has 276, which with the status bar's 24 ends right at
  // the keyboard's edge of 300, so nothing is added.
  measure.mockImplementation(then => then(0, 0, 360, height, 0, top));
  keyboard('keyboardDidShow', screenY);
  measure.mockReset();
  // The root's last child is the space held free for the keyboard.
  const {height: added} = (screen.root.children.at(-1) as Element).props.style;
  expect({added, scrolls: scrolls(screen.getByRole('button'))}).toEqual(expected);
});

test('the button moves when the phone is turned, not when the keyboard shows other keys', () => {
  render(<Screen footer={<Button title="Save" onPress={jest.fn()} />} />);
  fireEvent(screen.getByRole('button'), 'layout', layout(80));
  const measure = jest.spyOn(View.prototype, 'measure');
  // The second place leaves less room than the first, but at the same width: just a taller
  // keyboard, so the button stays. At width 640 the fourth leaves 160 - 80 = 80 above the button,
  // which sends it into the form, and turning back returns it to the foot.
  const places = [
    {screenY: 340, width: 360, height: 300},
    {screenY: 260, width: 360, height: 380},
    {screenY: 360, width: 640, height: 0},
    {screenY: 160, width: 640, height: 200},
    {screenY: 340, width: 360, height: 300},
  ].map(({screenY, ...size}) => {
    // The window ends where the keyboard begins, as if the system had resized it.
    measure.mockImplementation(then => then(0, 0, size.width, screenY, 0, 0));
    keyboard('keyboardDidShow', screenY, size);
    return scrolls(screen.getByRole('button')) ? 'form' : 'foot';
  });
  measure.mockReset();
  expect(places).toEqual(['foot', 'foot', 'foot', 'form', 'foot']);
});

/**
 * One field for each case of the keyboard's key. "More" mounts a field between older ones, so that
 * order on the screen and order of mounting differ, and answers a picker. Disabled, read-only and
 * answered fields are to be passed over, while an open picker ends the chain.
 */
function LongForm() {
  const [isLonger, makeLonger] = useState(false);
  const [isSearching, search] = useState(false);
  const field = {value: '', onChangeText: jest.fn()};
  return (
    <Screen>
      <Field {...field} label="First" />
      {isLonger && <Field {...field} label="Added later" />}
      <Field {...field} label="Locked" disabled />
      <Field {...field} label="Read only" editable={false} />
      <PickerField label="Answered" text={isLonger ? 'Yes' : ''} onPress={jest.fn()} />
      <PickerField label="Closed" disabled onPress={jest.fn()} />
      <Field {...field} label="Wrapped" multiline blurOnSubmit />
      <PickerField label="List" onPress={() => search(true)} />
      <Field {...field} label="Several lines" multiline />
      <Field {...field} label="Own key" returnKeyLabel="Done" />
      <Field {...field} label="Own use" onSubmitEditing={jest.fn()} />
      <Field {...field} label="Before a saved word" />
      <PickerField label="Saved" placeholder="Select" text="Select" onPress={jest.fn()} />
      <Field {...field} label="Last" />
      <Button title="More" onPress={() => makeLonger(true)} />
      {isSearching && <OptionSheet title="List" options={[]} searchable onClose={jest.fn()} />}
    </Screen>
  );
}

test('the field with the focus stays in sight, though a turn of the phone leaves no room for it at first', () => {
  jest.spyOn(View.prototype, 'measureLayout').mockImplementation((_, then) => then(0, 200, 360, 60));
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  render(<LongForm />);
  fireEvent(screen.getByLabelText('First'), 'focus');
  // At 40 the view is lower than the field's 60, so the field can't fit until the view grows to
  // 180.
  for (const height of [300, 40, 180])
    fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', layout(height));
  // The field ends at 260. Scrolling by 96 puts that edge 16 above the lower end of the view: 96 +
  // 180 = 276.
  expect(scrollTo).toHaveBeenCalledWith({y: 200 + 60 + 16 - 180});
});

test.each([
  ['First', {key: 'next', leadsTo: 'Added later'}],
  ['Added later', {key: 'next', leadsTo: 'Wrapped'}],
  ['Wrapped', {leadsTo: 'no keyboard'}],
  ['Several lines', {leadsTo: 'a new line'}],
  ['Own key', {leadsTo: 'no keyboard'}],
  ['Own use', {leadsTo: 'no keyboard'}],
  ['Before a saved word', {leadsTo: 'no keyboard'}],
  ['Last', {leadsTo: 'no keyboard'}],
  ['Search', {key: 'done', leadsTo: 'no keyboard'}],
])('the keyboard\'s key in the field "%s"', async (name, expected) => {
  // Each view is below those that are rendered before it.
  jest.spyOn(View.prototype, 'measureLayout').mockImplementation(function (this: View, _, then) {
    // The index among the rendered views serves as the y position, which is enough to compare
    // which field is lower.
    then(
      0,
      screen.UNSAFE_getAllByType(View).findIndex(({instance}) => instance === this),
      360,
      60,
    );
  });
  // Records the last thing that happened: a field's label on focus, "no keyboard" on a dismissal.
  let leadsTo = 'nothing';
  jest.spyOn(TextInput.prototype, 'focus').mockImplementation(function (this: TextInput) {
    leadsTo = this.props.accessibilityLabel ?? '';
  });
  jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => (leadsTo = 'no keyboard'));
  render(<LongForm />);
  // Before "List", whose sheet then lies over the form. That is why the field is looked up among
  // hidden elements too.
  await press('More');
  await press('List');
  await settle();

  // Cleared again, because opening the sheet may already have moved the focus or closed the
  // keyboard.
  leadsTo = 'nothing';
  const field = screen.getByLabelText(name, {includeHiddenElements: true});
  // The defaults are React Native's own: a new line in a field of several lines, otherwise submit
  // and blur.
  const {
    returnKeyType: key,
    multiline,
    submitBehavior = multiline ? 'newline' : 'blurAndSubmit',
  } = field.props;
  if (submitBehavior === 'newline') leadsTo = 'a new line';
  else fireEvent(field, 'submitEditing');
  await settle();
  // The blur happens in the native input, which doesn't exist here, so it is entered by hand. It
  // overrides a focus recorded before: a field that leads on must not blur on submit.
  if (submitBehavior === 'blurAndSubmit') leadsTo = 'no keyboard';
  // toEqual treats a missing `key` as undefined, so rows without one demand that the field sets no
  // returnKeyType.
  expect({key, leadsTo}).toEqual(expected);
});
