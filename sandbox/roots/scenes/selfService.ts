// The self-service of a current account.
import type {Payee, SelfServiceRoutes} from '@/currentaccount/routeTypes';
import {caCustomerProfile, caDoriBalance, caUserDetail, store} from '@/currentaccount/state/store';
import {imran, meera} from '../../bank/holders';
import type {Stack} from '../scene';

/** Stores what the dashboard fetches for the first holder. Does nothing after the dashboard or for another holder. */
function prepare() {
  // With no session in the store yet, the first holder's stands in, so the token check below
  // passes and a scene can open without the dashboard.
  const {caUserDetail: session = meera.session, customerProfile} = store.getState();
  // A stored profile counts as the sign that the dashboard has loaded, and its data must not be
  // overwritten. The second holder is told apart by access token.
  if (customerProfile || session.accessToken !== meera.session.accessToken) return;
  store.dispatch(caUserDetail(session));
  store.dispatch(caCustomerProfile(meera.profile));
  store.dispatch(caDoriBalance({balance: meera.sweepBalance}));
}

/**
 * `EnterAmount` takes this object as its whole params, while the result screens get it nested
 * under `payee`.
 */
const payee: Payee = {
  isWithinBank: false,
  Beneficiary_name: 'Shree Ganesh Wholesale Traders',
  accountNo: '501002003004',
  ifscCode: 'NRMV0001201',
  mobileNo: '9811100003',
};

/**
 * Holds no status, so each `FinalScreen` scene has to add its own; `sweep` likewise waits for a
 * `tranStatus`.
 */
const transfer = {payee, amount: '500.00', transactionId: '608914237701'};
const sweep = {amount: '125000', txnId: 'AN40021877', name: 'Meera Nair'};
const screenName = 'vtm_ca_profile';

/**
 * `prepare` is passed uncalled, so it reads the store when a scene is opened, just before
 * navigation. Opening a route with explicit params bypasses the scene, and `prepare` with it.
 */
export const selfService: Stack<SelfServiceRoutes> = {
  ways: {
    'Current account': {screenName},
    'Current account, second holder': {
      screenName,
      answers: {'RNVTMUtilityBridge.getCurrentAccountParams': imran.session},
    },
  },
  scenes: {
    Dashboard: {},
    ProfileScreen: {prepare},
    TransactionHistory: {prepare},
    UpiPayment: {},
    ValidateUserData: {prepare},
    OtpValidationScreen: {prepare, params: {resetId: 'sandbox-reset'}},
    ResetPasscode: {prepare, params: {resetId: 'sandbox-reset', otpCode: '4321'}},
    ManageBeneficiary: {prepare},
    AddBeneficiary: {prepare, params: {isWithinBank: false}},
    SendMoney: {prepare},
    EnterAmount: {prepare, params: payee},
    FinalScreen: {params: {...transfer, status: 'success'}},
    'FinalScreen:pending': {params: {...transfer, payee: {...payee, isWithinBank: true}, status: 'pending'}},
    SweepIn: {prepare},
    SweepResult: {params: {transactionDetails: {...sweep, tranStatus: 'pending'}}},
    'SweepResult:failure': {params: {transactionDetails: {...sweep, tranStatus: 'failure'}}},
  },
};
