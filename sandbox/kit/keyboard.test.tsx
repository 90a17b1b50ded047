import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DeviceEventEmitter, View} from 'react-native';
import {Button} from '@/shared/ui/Button';
import {SafeArea} from '@/shared/ui/SafeArea';
import {Screen} from '@/shared/ui/Screen';

const keyboard = (event: string, screenY = 0) =>
  act(() => void DeviceEventEmitter.emit(event, {endCoordinates: {screenY}}));
afterEach(() => keyboard('keyboardDidHide'));

const layout = (height: number) => ({nativeEvent: {layout: {height}}});

type Element = ReturnType<typeof screen.getByRole>;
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
  fireEvent(screen.root, 'layout', layout(616 + top));
  fireEvent(screen.getByRole('button'), 'layout', layout(80));
  // The new size can be measured by now, but its layout event comes only later.
  const measure = jest.spyOn(View.prototype, 'measure');
  measure.mockImplementation(then => then(0, 0, 360, height, 0, top));
  keyboard('keyboardDidShow', screenY);
  measure.mockReset();
  const {height: added} = (screen.root.children.at(-1) as Element).props.style;
  expect({added, scrolls: scrolls(screen.getByRole('button'))}).toEqual(expected);
});
