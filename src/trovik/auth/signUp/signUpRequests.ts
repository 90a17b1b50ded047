// The requests of an agent's sign-up between the password and the identity check: the bank checks the mobile number,
// and then creates a customer.

import {mergeHeaders} from '@/shared/requests/http';
import {poll} from '@/shared/requests/poll';
import {generateNumber} from '@/shared/requests/random';
import {appVersion} from '@/trovik/core/environment';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {positionHeaders} from '@/trovik/core/phone/positionHolder';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {fillIn, SESSION_LOGOUT_UAT_URL} from '@/trovik/core/requests/endpoints';
import {getOnbApiUrl} from '@/trovik/core/requests/onboardingEndpoints';
import {
  accessToken,
  hasId,
  requestOrTell,
  requestQuietly,
  standardHeaders,
  tellFailure,
} from '@/trovik/core/requests/parallelRequests';
import {dispatch, store} from '@/trovik/core/state/store';
import {
  findFailed,
  havePassed,
  type OnboardingAppState,
} from '@/trovik/onboarding/common/application/applicationState';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {findCustomerId, keepCustomerId} from './customerIds';
import {logoutSession} from './sessionLogout';

/** How the sign-up goes on. Undefined after a failure, which was shown. */
type SignUpResult =
  | {end: 'accepted'; next: 'identity' | 'details'}
  /** The agent needs no identity check, so the password is set now. */
  | {end: 'REDIRECT'}
  | {end: 'error'; message: string}
  | undefined;

/**
 * What to do after the bank has decided how the sign-up goes on. Calls `keepPassword` before requests that may be lost,
 * so that the next try needs no new OTP.
 */
type NextAction = (keepPassword: () => void, signal: AbortSignal) => SignUpResult | Promise<SignUpResult>;

const checks = ['PRM_MOB_DEDUPE', 'RET_PRM_MOB_DEDUPE', 'verifyOtpResponse', 'prmWhiteListResponse'];

const stateHeaders = () => mergeHeaders(standardHeaders, {apptype: 'PRM'}, positionHeaders(), accessToken());

const finalalizePhoneState = (signal: AbortSignal) =>
  requestOrTell<OnboardingAppState>({
    url: getOnbApiUrl('APP_STATE_PHONE', 'PRM'),
    headers: stateHeaders,
    signal,
  });

const common = () => ({
  feSessionId: generateNumber(12, false),
  ver: appVersion,
  verToken: store.getState().verificationToken,
  channel: 'PAPP',
  appType: 'PRM',
  timeStamp: Date.now(),
});

/** The password that the bank has accepted with the OTP. The wizard keeps it for the next try. */
export interface AcceptedPassword {
  current?: string;
}

/**
 * Sends OTP and password, and waits for the bank's decision. `signal` ends with the screen: what is still to be sent
 * would then go out with the next applicant's data.
 */
export async function fetchIdentityPerAppId(
  password: string,
  signal: AbortSignal,
  acceptedPassword: AcceptedPassword,
): Promise<SignUpResult> {
  // An OTP is valid once. If the bank has accepted it with this password, only the later requests are missing.
  if (acceptedPassword.current !== password) {
    acceptedPassword.current = undefined;
    if (!(await sendPassword(password, signal))) return undefined;
  }
  const nextAction = await getAppStatePhone(signal);
  return nextAction?.(() => {
    acceptedPassword.current = password;
  }, signal);
}

async function sendPassword(password: string, signal: AbortSignal): Promise<boolean> {
  const {onBoardData} = store.getState();
  // Not the last known position: the registration sends the address of this one.
  if (!onBoardData || !(await refreshLocation(signal))) return false;
  const {appId, onboardingMobileNo, enteredOTP} = onBoardData;
  const url = fillIn(getOnbApiUrl('FETCH_IDENTITY', 'PRM'), {appId});
  const identity = await requestOrTell<{authToken: string}>({
    url,
    headers: () =>
      mergeHeaders(standardHeaders, positionHeaders(), {customerhandlenumber: onboardingMobileNo}),
    payload: {
      ...common(),
      customerId: onboardingMobileNo,
      langId: '001',
      otpCode: enteredOTP,
      createdPassword: password,
      cnfrmPassword: password,
    },
    signal,
  });
  if (!identity) return false;
  dispatch.saveAuthToken(identity.authToken);
  return true;
}

// All attempts share this count and the pause: if the user soon tries again, the bank is still busy.
const count = {replies: 0};
let pause = 1000;

const getAppStatePhone = (signal: AbortSignal) =>
  poll<OnboardingAppState, NextAction>({
    read: () => finalalizePhoneState(signal),
    decide,
    limit: 40,
    pausesAtLimit: true,
    giveUp: last => () => {
      count.replies = 0;
      return {
        end: 'error',
        message: findFailed(last, checks)?.message || MessageConst.SERVER_CONNECTION_FAILURE,
      };
    },
    pause: replies => {
      if (replies > 11) pause = 3000;
      return pause;
    },
    count,
    signal,
  });

const CREATED = '7001';

/** The next step for an existing customer, by the state of the application. */
const nextSteps: Record<string, 'identity' | 'details' | undefined> = {
  [CREATED]: 'identity',
  '7001.5': 'identity',
  '7002': 'details',
};

function resume({appState = '', customer}: OnboardingAppState): NextAction | undefined {
  const next = nextSteps[appState];
  if (!next) return undefined;
  return async (keepPassword, signal) => {
    const customerId = customer?.customerId || (await findCustomerId());
    if (signal.aborted) return undefined;
    // The reply to the creation was lost. Asked for it once more, the bank may send the id.
    if (!customerId && appState === CREATED) return createCustomer(keepPassword, signal);
    if (!hasId(customerId)) return undefined;
    keepCustomerId(customerId);
    return {end: 'accepted', next};
  };
}

/** What the application's state alone decides, whatever the checks say. */
function actionAt(state: OnboardingAppState): NextAction | undefined {
  if (state.appState === '7000.5') return createCustomer;
  if (state.appState === '7003') return () => showMessage('User already registered');
  return resume(state);
}

function decide(state: OnboardingAppState): NextAction | undefined {
  const {prmWhiteListResponse: admission} = state;
  if (admission?.journeyType === 'NONEKYC') {
    return () => {
      dispatch.merSignUp(true);
      return {end: 'REDIRECT'};
    };
  }
  const nextAction = actionAt(state);
  if (nextAction) {
    count.replies = 0;
    return nextAction;
  }
  if (admission?.status === 'FAILED')
    return () => endRefusedSignUp(admission.message || MessageConst.SERVER_CONNECTION_FAILURE);
  if (havePassed(state, checks)) return () => showMessage(MessageConst.SERVER_CONNECTION_FAILURE);
  return undefined;
}

function showMessage(message2: string): undefined {
  onErrorHandler({message2});
}

async function endRefusedSignUp(message: string): Promise<SignUpResult> {
  // The agent is refused, even if the session at the bank can't be ended.
  await logoutSession({uat: SESSION_LOGOUT_UAT_URL});
  return {end: 'error', message};
}

async function createCustomer(keepPassword: () => void, signal: AbortSignal): Promise<SignUpResult> {
  keepPassword();
  const {onBoardData, authToken} = store.getState();
  const creation = await requestQuietly<{customerId: string}>({
    url: getOnbApiUrl('CUSTOMER_CREATE', 'PRM'),
    headers: () => mergeHeaders(stateHeaders(), {customerhandletype: 'MOBILE'}),
    payload: {
      ...common(),
      appId: onBoardData?.appId,
      customerNumber: onBoardData?.onboardingMobileNo,
      authToken,
      customerId: onBoardData?.onboardingMobileNo,
    },
  });
  // The bank may never send the id again, so it is kept even if the applicant has left.
  const customerId = creation.value?.customerId;
  if (customerId) keepCustomerId(customerId, onBoardData?.onboardingMobileNo);
  if (signal.aborted || tellFailure(creation).end !== 'accepted' || !hasId(customerId)) return undefined;
  const state = await finalalizePhoneState(signal);
  if (!state) return undefined;
  const nextAction = resume(state);
  return nextAction
    ? nextAction(keepPassword, signal)
    : {end: 'error', message: MessageConst.SERVER_CONNECTION_FAILURE};
}
