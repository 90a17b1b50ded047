import {render} from '@testing-library/react-native';
import {press} from '../../../sandbox/testing/user';
import {Button} from './Button';
import {OptionList} from './OptionList';

const options = ['a', 'b', 'c'].map(label => ({label, value: label}));

test.each([
  ['checkbox', ['b', 'a', 'c'], ['b', 'c']],
  ['checkbox', ['Clear', 'c'], ['c']],
  ['radio', ['b', 'b'], ['b']],
] as const)('holds its own ticks (%s, %j)', async (marks, taps, ticked) => {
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
