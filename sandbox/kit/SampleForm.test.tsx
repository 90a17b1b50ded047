import {render, screen} from '@testing-library/react-native';
import {answer, calls} from '../host/answers';
import {press, type} from '../testing/user';
import {SampleForm} from './SampleForm';

beforeEach(() => void render(<SampleForm />));

test('of thousands of options only a screenful is mounted, and the search finds the others', async () => {
  await press('Branch');
  expect(screen.getAllByRole('radio').length).toBeLessThan(30);
  await type('Search', 'ANCH 4999');
  await press('Branch 4999');
  expect(screen.queryByLabelText('Search')).toBeNull();
  expect(screen.getByRole('combobox', {name: 'Branch'})).toHaveAccessibilityValue({text: 'Branch 4999'});
});

test('the option sheet opens with the choice marked, and closing it changes nothing', async () => {
  await press('Kind of account');
  await press('Current');
  await press('Kind of account');
  expect(screen.getByRole('radio', {checked: true})).toHaveAccessibleName('Current');
  await press('Close');
  expect(screen.getByText('Current')).toBeOnTheScreen();
});

test('the date picker keeps its limits, opens on the last pick, and changes nothing when cancelled', async () => {
  answer('device.datePicker', '2000-02-29');
  await press('Date of birth');
  answer('device.datePicker', undefined);
  await press('Date of birth');
  expect(screen.getByText('29-02-2000')).toBeOnTheScreen();
  expect(calls.at(-1)?.args).toEqual(['2000-02-29', '1950-01-01', expect.any(String)]);
});
