import {fireEvent, render, screen} from '@testing-library/react-native';
import {FlatList, ScrollView} from 'react-native';
import {press, type} from '~sandbox/testing/user';
import {Button} from './Button';
import {OptionList} from './OptionList';

jest.useFakeTimers();

const options = ['a', 'b', 'c'].map(label => ({label, value: label}));

test.each([
  ['checkbox', ['b', 'a', 'c'], ['b', 'c']],
  ['checkbox', ['Clear', 'c'], ['c']],
  ['radio', ['b', 'b'], ['b']],
] as const)('keeps its own ticks (%s, %j)', async (marks, taps, ticked) => {
  const apply = jest.fn();
  render(
    <OptionList
      options={options}
      marks={marks}
      selected={['a']}
      buttons={(values, tick) => (
        <>
          <Button title="Clear" onPress={() => tick([])} />
          <Button title="Apply" onPress={() => apply(values)} />
        </>
      )}
    />,
  );
  for (const name of [...taps, 'Apply']) await press(name);
  expect(apply).toHaveBeenCalledWith(ticked);
});

test('all that a search finds is listed at once', async () => {
  const many = Array.from({length: 100}, (_, value) => ({label: `Row ${value}`, value}));
  render(<OptionList options={many} searchable />);
  await type('Search', '1');
  expect(screen.UNSAFE_getByType(FlatList).props.data).toHaveLength(19);
});

test("blanks around a searched text don't count", async () => {
  render(<OptionList options={[{label: 'City Power', value: 'city'}, ...options]} searchable />);
  await type('Search', 'power ');
  // Only the letters found are an element of their own.
  screen.getByText('Power');
  await type('Search', ' ');
  expect(screen.getAllByRole('radio')).toHaveLength(4);
});

test('a search shows its results from the first, even if the list was scrolled', async () => {
  render(<OptionList options={options} searchable />);
  const list = screen.UNSAFE_getByType(FlatList);
  const scrollTo = jest.spyOn(list.instance, 'scrollToOffset');
  const size = {width: 360, height: 400};
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: {contentOffset: {x: 0, y: 90}, contentSize: size, layoutMeasurement: size},
  });
  await type('Search', 'a');
  expect(scrollTo).toHaveBeenCalledWith(expect.objectContaining({offset: 0}));
});

test('a choice without a text, or with a number for one, leaves the others to be chosen and found', async () => {
  const odd = [undefined, 24].map(label => ({label: label as unknown as string, value: 'odd'}));
  render(<OptionList options={[...odd, ...options]} searchable />);
  for (const label of ['24', 'a']) screen.getByText(label);
  await type('Search', 'a');
  expect(screen.getAllByRole('radio')).toHaveLength(1);
});
