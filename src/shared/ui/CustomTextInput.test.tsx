import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {getText, setText} from '@/device/clipboard';
import {fieldForceSkin} from '@/trovik/core/look/fieldForceSkin';
import {CustomTextInput} from './CustomTextInput';
import {SkinContext} from './skin';

function Form() {
  const [text, setText] = useState('987');
  return (
    <SkinContext value={fieldForceSkin}>
      <CustomTextInput label="Mobile number" text={text} onChange={setText} />
    </SkinContext>
  );
}

const field = () => screen.getByLabelText('Mobile number');

test('what is typed in the middle leaves the caret at the end', () => {
  render(<Form />);
  fireEvent.changeText(field(), '9187');
  expect(field()).toHaveDisplayValue('9187');
  expect(field().props.selection).toEqual({start: 4, end: 4});
});

test.each(['focus', 'pressIn', 'selectionChange'])('%s wipes the clipboard, once', async event => {
  setText('1234 5678 9012');
  const clipboard = jest.spyOn(require('@/device/clipboard'), 'setText');
  render(<Form />);
  const touch = () =>
    act(async () => fireEvent(field(), event, {nativeEvent: {selection: {start: 1, end: 3}}}));
  await touch();
  expect(await getText()).toBe(' ');
  await touch();
  expect(clipboard).toHaveBeenCalledTimes(1);
  clipboard.mockRestore();
});
