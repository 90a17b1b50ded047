/*
 * Drives the settlement step as a user would: opens the screen against a sandbox bank, types and
 * presses, then looks at the requests that were sent and at what is shown. `openDistributorStep`
 * takes replies by path and returns a function that lists the requests sent to a path. The cases
 * cover the order of the checks, a saved account that has to be typed again, failing requests and
 * the IFSC search.
 */
import {screen} from '@testing-library/react-native';
import {DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {openDistributorStep, pressTwiceAndWait} from '~sandbox/testing/openDistributorStep';
import {badGateway, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {press, pressEach, settle, tap, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const ROUTE = 'SettlementAccountDetails';
const READ = '/get/settlement/account';
const SAVE = '/save/settlement/account';

const account = {accountType: 'Saving', accountName: 'Meena', accountNumber: 1234, ifsCode: 'NRMV0001201'};
const saved = (own = {}) => ({[READ]: ok({settlementAccountData: {...account, ...own}})});

async function expectError(message: string) {
  await press('Proceed');
  screen.getByText(message);
}

test('the checks come one by one, and what has passed is saved once', async () => {
  const sent = await openDistributorStep(ROUTE);
  await expectError('Please select account type');
  await press('Current');
  expect(screen.queryByText('Please select account type')).toBeNull();
  // Blanks alone count as no name, because the name is trimmed before the checks.
  await type('Account Name', '  ');
  await expectError('Please enter account name');
  await type('Account Name', ' Agarwal Telecom ');
  await expectError('Please enter account number');
  // The field keeps digits only, so this becomes 001234. The numbers are compared as text: 1234
  // below doesn't match it, but 00-1234, filtered to 001234, does.
  await type('Account number', '0012 34');
  await expectError('Please re-enter account number');
  await type('Re-enter account number', '1234');
  await expectError("Account number doesn't not match");
  await type('Re-enter account number', '00-1234');
  await expectError('Please enter IFSC');
  await type('IFSC code', 'nrmv0001201');
  await pressTwiceAndWait('Proceed');

  // `toMatchObject` wants an array of the same length, so the two presses must have led to one
  // save.
  expect(sent(SAVE)).toMatchObject([
    {
      headers: {customerhandlenumber: DISTRIBUTORS.new, 'x-access-token': `distributor-${DISTRIBUTORS.new}`},
      body: {
        appId: `DST${DISTRIBUTORS.new}`,
        settlementAccountData: {
          accountType: 'Current',
          accountName: 'Agarwal Telecom',
          accountNumber: '001234',
          reEnterAccountNumber: '001234',
          ifsCode: 'NRMV0001201',
        },
      },
    },
  ]);
  expect(shownRoute()).toBe('SecurityDeposit');
});

// The re-entry field stays empty after a load. With 1234 on record the two differ, so the mismatch
// is reported. Without a number, the earlier check for an empty one speaks first.
test.each([
  ['with a number', 1234, "Account number doesn't not match"],
  ['without one', undefined, 'Please enter account number'],
])('a saved account %s does not pass as it came', async (_, accountNumber, message) => {
  await openDistributorStep(ROUTE, {replies: saved({accountNumber})});
  await expectError(message);
});

test('a record that comes late does not fill in its IFSC beside another account', async () => {
  const replies: Replies = {[READ]: badGateway};
  await openDistributorStep(ROUTE, {replies});
  await type('Account number', '9876');
  await type('Re-enter account number', '9876');
  // Changes the object that the sandbox already holds, so the next read, which Proceed starts,
  // gets the account.
  Object.assign(replies, saved());
  await pressTwiceAndWait('Proceed');
  screen.getByDisplayValue('Meena');
  // The name was filled in from the record, but the typed 9876 keeps the record's number and IFSC
  // out.
  await expectError('Please enter IFSC');
});

// The deposit comes next although it is locked, a re-KYC goes on to the documents, and a step
// opened from the summary returns there.
test.each<[string, Parameters<typeof openDistributorStep>[1]]>([
  ['SecurityDeposit', {state: {distAppStates: {settlement: 'PENDING', security: 'COMPLETED_LOCKED'}}}],
  ['DocumentUpload', {distributor: DISTRIBUTORS.inRekycAfterOffice}],
  ['Summary', {fromScreen: 'Summary'}],
])('a refused save is tried again, or skipped for %s', async (route, opening) => {
  await openDistributorStep(ROUTE, {...opening, replies: {...saved(), [SAVE]: refuse('No such account.')}});
  await type('Re-enter account number', '1234');
  await pressTwiceAndWait('Proceed');
  screen.getByText('No such account.');
  await press('Try Again');
  expect(shownRoute()).toBe(ROUTE);

  answer('InternetConnectionModule.isConnected', false);
  await pressTwiceAndWait('Proceed');
  screen.getByText('No internet connection');
  await press('Skip');
  expect(shownRoute()).toBe(route);
});

// The last column is the popup's text. A lost read shows none, and `toEqual` takes a `popup` of
// undefined as absent.
test.each<[string, string, Reply, string | undefined]>([
  ['refused', READ, refuse('Not now.'), 'Not now.'],
  ['lost', READ, badGateway, undefined],
  ['lost', SAVE, badGateway, 'Something went wrong'],
  ['too late', SAVE, unauthorized, SESSION_EXPIRED],
])('what the user is told when a request is %s: %s', async (_, path, reply, told) => {
  await openDistributorStep(ROUTE, {replies: {...saved(), [path]: reply}});
  if (path === SAVE) {
    await type('Re-enter account number', '1234');
    await pressTwiceAndWait('Proceed');
  }
  expect(screen.queryByText('Skip')).toBeNull();
  expect(inFront()).toEqual({route: ROUTE, popup: told});
  if (told) await tap('Ok');
});

test('the search fills the IFSC, and empties it when it is closed without a branch', async () => {
  const sent = await openDistributorStep(ROUTE);
  await press('Search IFSC');
  const choices = {
    'bank name': 'Deccan Traders Bank',
    'select state': 'Delhi',
    'select district': 'South Delhi',
    'select branch': 'Civil Lines',
  };
  // Each list depends on the choices before it, as the path of `/branches` below shows, so the
  // order counts and each list needs time to load.
  for (const choice of Object.entries(choices)) {
    await settle();
    await pressEach(...choice);
  }
  await press('Done');
  screen.getByDisplayValue('DCTB0001103');

  const [{path, headers}] = sent('/branches');
  expect(path).toBe('/ca_mapp/ca_banks/api/v1/banks/DCTB/states/DL/districts/11/branches');
  expect(headers).toEqual({
    'x-access-token': `distributor-${DISTRIBUTORS.new}`,
    contentid: expect.stringMatching(/^\d{5}$/),
    channel: 'ANDROID',
    apptype: 'CA_BIOMETRIC',
  });

  // The new search has no branch chosen, so Close hands back an empty IFSC, which replaces the one
  // found before.
  await pressEach('Search IFSC', 'Close');
  await settle();
  expect(screen.getByLabelText('IFSC code').props.value).toBe('');
});
