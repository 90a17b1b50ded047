/*
 * Uses the sample form as a person or a screen reader would, and so checks the kit's fields,
 * pickers and error messages together. Each test starts from a freshly rendered, empty form. What
 * the device replies is set with `answer` before the press that asks for it, and the recorded
 * calls then show what the form asked of the device.
 */
import {render, screen} from '@testing-library/react-native';
import {answer, calls} from '../host/answers';
import {isAnnounced} from '../testing/drawn';
import {callsOf} from '../testing/hostCalls';
import {press, pressEach, type} from '../testing/user';
import {SampleForm} from './SampleForm';

// `void` drops the result of render, since Jest accepts only undefined or a promise from a hook.
beforeEach(() => void render(<SampleForm />));

test('a list of thousands of options mounts only a screenful, and its search finds the others', async () => {
  // The branch picker is disabled until a kind is chosen, so "Current" has to come first.
  await pressEach('Kind of account', 'Current', 'Branch');
  expect(screen.getAllByRole('radio').length).toBeLessThan(30);
  await type('Search', 'none');
  expect(isAnnounced(screen.getByText('No branch has that name'))).toBe(true);
  // Upper case and a start in the middle of the word show that the search ignores case and matches
  // inside a name. Of the 5000 names just "Branch 4999" contains this.
  await type('Search', 'ANCH 4999');
  await press('Branch 4999');
  expect(screen.queryByLabelText('Search')).toBeNull();
  expect(screen.getByRole('combobox', {name: 'Branch'})).toHaveAccessibilityValue({text: 'Branch 4999'});
});

test('the option sheet opens with the choice marked, and closing it changes nothing', async () => {
  await press('Kind of account');
  await press('Current');
  await press('Kind of account');
  // getByRole throws on several matches, so this also proves that no second option is marked.
  expect(screen.getByRole('radio', {checked: true})).toHaveAccessibleName('Current');
  await press('Close');
  expect(screen.getByText('Current')).toBeOnTheScreen();
});

test('the date picker keeps its limits, opens on the last pick, and changes nothing when cancelled', async () => {
  answer('device.datePicker', '2000-02-29');
  await press('Date of birth');
  // No date stands for a cancelled picker. The earlier pick must survive it.
  answer('device.datePicker', undefined);
  await press('Date of birth');
  expect(screen.getByText('29-02-2000')).toBeOnTheScreen();
  // The second opening starts from the stored pick, in the picker's year-first form though the
  // form shows 29-02-2000. The upper limit is today and thus left open.
  expect(calls.at(-1)?.args).toEqual(['2000-02-29', '1950-01-01', expect.any(String)]);
});

test('a screen reader hears the name of a field, also of a filled one, and whether it is required', () => {
  for (const [name, hint] of [
    ['Account holder', 'Required'],
    ['E-mail', undefined],
  ] as const) {
    const {placeholder, accessibilityHint} = screen.getByLabelText(name).props;
    // The optional field must have no hint at all, rather than one that says it is optional.
    expect([placeholder, accessibilityHint]).toEqual([name, hint]);
  }
  // On Android a field of several lines grows with its placeholder, so this one has none and is named by its label.
  const {placeholder, accessibilityLabelledBy} = screen.getByLabelText('Address').props;
  // The label's nativeID is what the address field refers to, so both have to change together.
  const {nativeID, importantForAccessibility} = screen.getByText('Address*').props;
  expect({placeholder, accessibilityLabelledBy, importantForAccessibility}).toEqual({
    placeholder: undefined,
    accessibilityLabelledBy: [nativeID],
    importantForAccessibility: undefined,
  });
  expect(screen.getByRole('checkbox').props.accessibilityHint).toBe('Required');
});

test('a picker that was emptied no longer tells its former value', async () => {
  await pressEach('Kind of account', 'Current');
  // Must be set before the link is pressed, because the form resets only on the answer "Yes".
  answer('device.alert', 'Yes');
  await press('Clear the form');
  expect(screen.getByLabelText('Kind of account').props.accessibilityValue).toEqual({text: ''});
});

test('each further refused press announces the first error again, and no other', async () => {
  await press('Submit');
  // New errors are announced without that: they are in live regions.
  expect(isAnnounced(screen.getByText('Account holder is missing'))).toBe(true);
  // Eight fields are empty by now, yet the three presses make two announcements, both of the first
  // field: none for the first press, one for each later press.
  expect(callsOf('device.announce')).toEqual([]);
  await pressEach('Submit', 'Submit');
  expect(callsOf('device.announce')).toEqual([['Account holder is missing'], ['Account holder is missing']]);
});
