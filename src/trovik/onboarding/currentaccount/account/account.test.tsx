import {act, screen} from '@testing-library/react-native';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {openLastStep, passSeconds, stack} from '~sandbox/testing/openLastStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {shownRoute} from '~sandbox/testing/shown';
import {press, pressBack} from '~sandbox/testing/user';

jest.useFakeTimers();

const STATE = '/application/state/appId/{appId}';
const PROFILE = '/customer/profile';

const state = (appState: string) => ok({appState});
const noProfile = refuse('There is no such customer.');

const wait = (existingAccountDetails: string, states: Reply[], profile = noProfile) =>
  openLastStep('AccountStatusScreen', {
    state: {existingAccountDetails},
    replies: {[STATE]: inTurn(...states), [PROFILE]: profile},
  });

test.each([
  ['the state says so', '', [state('3019'), lost, state('3017')], lost, 3, 'success'],
  ['a profile outweighs a failed closure', 'SBA', [state('4014')], ok(), 1, 'success'],
  ['a savings account stays open', 'SBA', [state('4014')], noProfile, 1, 'SBA_FAILURE'],
  ['a wallet stays open', 'FKY', [ok(), state('4015')], noProfile, 2, 'WALLET_FAILURE'],
  ['a closure fails though there was nothing to close', 'CAA', [state('4014')], noProfile, 1, null],
  ['a new customer is refused', '', [state('3021')], noProfile, 10, 'CA_FAILURE'],
  ["a wallet's holder is refused", 'LKY', [state('3018')], noProfile, 10, 'CA_WALLET_FAILURE'],
  ["a savings account's holder is refused", 'SBA', [state('3020')], noProfile, 10, 'CA_SBA_FAILURE'],
  ['no answer ever comes', 'SBA', [lost], lost, 10, null],
])('the wait ends: %s', async (_, accountType, states, profile, polls, status) => {
  const sent = await wait(accountType, states, profile);
  await passSeconds(polls * 15 - 1);
  await pressBack();
  expect(stack()).toEqual(['AccountStatusScreen']);
  await passSeconds(160);

  expect(stack()).toEqual(['AccountStatusScreen', 'SuccessScreen']);
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({status});
  expect({states: sent('/state').length, profiles: sent(PROFILE).length}).toEqual({
    states: polls,
    profiles: polls,
  });
});

test('the loader covers the screen if the wait lasts longer than the ring, and goes off with the screen', async () => {
  const sent = await wait('', [{...state('3016'), delay: 4000}]);
  await passSeconds(149);
  screen.getByText('01');
  screen.getByText('SECOND');
  await passSeconds(1);
  expect(stack()).toEqual(['AccountStatusScreen', 'loader']);

  act(() => openRoute('appTabs'));
  await passSeconds(60);
  expect({stack: stack(), states: sent('/state').length, profiles: sent(PROFILE).length}).toEqual({
    stack: [],
    states: 8,
    profiles: 7,
  });
});

const NO_FEE = APPLICANTS.withoutFee;
const FEE_BEFORE = APPLICANTS.payingFeeFirst;
const FEE_AFTER = APPLICANTS.payingFeeLast;

test.each([
  [
    'an account without a fee',
    'success',
    NO_FEE,
    new RegExp(`^Congratulations!.*mobile ${NO_FEE} is now activated\\..*Merchant App\\.$`),
    'Home',
    'Dashboard',
  ],
  ['an account that is paid', 'success', FEE_BEFORE, /^Congratulations!/, 'Home', 'Dashboard'],
  ['an account to be paid', 'success', FEE_AFTER, /^Congratulations!/, 'Proceed', 'ChargesScreen'],
  [
    'an open savings account',
    'SBA_FAILURE',
    FEE_BEFORE,
    /^The savings account could not be closed.*refunded/,
    'Home',
    'Dashboard',
  ],
  [
    'an open wallet',
    'WALLET_FAILURE',
    FEE_AFTER,
    /^The wallet could not be closed.*wallet is closed\.$/,
    'Home',
    'Dashboard',
  ],
  [
    'a refusal after a savings account was closed',
    'CA_SBA_FAILURE',
    FEE_BEFORE,
    /declined.*savings account has been closed.*tell more.*refunded/,
    'Home',
    'Dashboard',
  ],
  [
    'a refusal after a wallet was closed',
    'CA_WALLET_FAILURE',
    NO_FEE,
    /declined.*wallet has been closed.*tell more\.$/,
    'Home',
    'Dashboard',
  ],
  ['a refusal', 'CA_FAILURE', FEE_AFTER, /application\. Customer care can tell more\.$/, 'Home', 'Dashboard'],
  [
    'no answer',
    null,
    FEE_BEFORE,
    /^The account could not be opened Please try again.*refunded/,
    'Home',
    'Dashboard',
  ],
])('the outcome: %s', async (_, status, applicant, texts, button, next) => {
  await openLastStep('SuccessScreen', {applicant, params: {status}});
  const lines = screen.getAllByText(/Congratulations!|could not be|\w\.$/).map(({props}) => props.children);
  expect(lines.join(' ')).toMatch(texts);

  await press(button);
  expect(shownRoute()).toBe(next);
});
