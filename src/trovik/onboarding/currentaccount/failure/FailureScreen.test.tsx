import {screen} from '@testing-library/react-native';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {host} from '~sandbox/host/host';
import {afterLogin} from '~sandbox/roots/caStages';
import {isAnnounced} from '~sandbox/testing/drawn';
import {openScreen} from '~sandbox/testing/openScreen';
import {shownRoute} from '~sandbox/testing/shown';
import {press, pressBack} from '~sandbox/testing/user';

const open = (parseError: string | undefined, state = afterLogin(APPLICANTS.new).state) =>
  openScreen('FailureScreen', {state, params: {parseError, mobileNo: '******0401'}});

const GENERAL = 'Something went wrong. Please try again.';

test.each<[string, string | undefined, string, string?]>([
  ['a key of the content', 'merchant_blocked', 'This customer is blocked.'],
  ['a key with another in the content', 'DEDUPE', 'The customer has an account with these details already.'],
  ['a savings account', 'SBA', 'The savings account of ******0401 still has a balance.'],
  ['an unknown key', 'CRM_AWAIT', GENERAL],
  ['a key that every object has', 'constructor', GENERAL],
  ['no key', undefined, GENERAL],
  ['a code', '179', GENERAL, 'Error Code: 179'],
  ['a code with its own message', '205', "The shop's photos could not be verified.", 'Error Code: 205'],
])('what is said for %s', async (...[, key, message, code]) => {
  await open(key);

  expect(screen.getByText(message)).toBeVisible();
  expect(screen.queryByText(/^Error Code/)?.props.children).toBe(code);
});

test.each([
  [
    'linked products',
    'LINKED_PROD',
    'Other products are linked to ******0401. Please write to us to close them.',
    'write to us',
    'mailto:wecare@vantor.example',
  ],
  [
    'a PAN that is not linked',
    'ADHAAR_PAN_NOT_LINKED',
    'The PAN is not linked to the Aadhaar number. Link them and start again.',
    'Link them',
    'https://pages.trovik.example/link-aadhaar-pan',
  ],
])('the message of %s has a link', async (_, key, message, words, address) => {
  await open(key);
  await press(words);

  expect(screen.getByText(message)).toBeVisible();
  expect(isAnnounced(screen.getByText(message))).toBe(true);
  expect(host.calls).toContainEqual({name: 'device.link', args: [address]});
});

test('"Home" is the only way out, even without any content', async () => {
  await open('LINKED_PROD', {});
  await pressBack();
  expect(screen.getByText('Oh Snap!')).toBeVisible();

  await press('Home');
  expect(shownRoute()).toBe('Dashboard');
});
