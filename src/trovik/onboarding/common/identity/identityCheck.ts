// The Aadhaar identity check (KUA): the consents, the number, the capture, and the wait for the verdict. After a
// failure a step returns nothing, or false, and the user has been told.

import {mergeHeaders} from '@/shared/requests/http';
import {poll} from '@/shared/requests/poll';
import {generateNumber, generateRandomFeSessionId} from '@/shared/requests/random';
import {track} from '@/shared/track';
import {appVersion} from '@/trovik/core/environment';
import {fillIn} from '@/trovik/core/requests/endpoints';
import {getOnbApiUrl} from '@/trovik/core/requests/onboardingEndpoints';
import {
  exactPosition,
  requestOrTell,
  requestQuietly,
  tellFailure,
} from '@/trovik/core/requests/parallelRequests';
import {fetchNativeHeaders, onSessionEnd} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {
  type AppType,
  applicationHeaders,
  commonBody,
  finalalizePhoneState,
  postConsents,
} from '../application/applicationRequests';
import {findFailed, type OnboardingAppState} from '../application/applicationState';
import {biometricType, type Capture, captureFields, deviceHeaders} from '../capture/capture';
import {documentType} from './aadhaar';
import {declarations, type Ticks, toConsents} from './declarations';

/** The identity that a person claims, and the finger or face that has to prove it. */
interface IdentityClaim {
  appType: AppType;
  /** The Aadhaar number or virtual ID. */
  number: string;
  capture: Capture;
}

/** The identity that the check returned. */
interface KuaReply {
  house?: string;
  street?: string;
  locality?: string;
  city?: string;
  state?: string;
  pinCode?: string;
  [detail: string]: unknown;
}

type Verdict =
  | {end: 'accepted'; identity: KuaReply; state: OnboardingAppState}
  /** "error_blacklist": the application can't continue. "undecided": the bank has not finished the check in time. */
  | {end: 'error' | 'error_blacklist' | 'undecided'; message: string};

/** A finger or face that the bank has accepted. The steps after it can be repeated without another capture. */
export interface AcceptedCapture {
  number: string;
  by: Capture['by'];
  identity: KuaReply;
}

/** The answers that were filed last, with the id of their application. Only these are not filed again. */
let filedAnswers: string | undefined;
onSessionEnd(() => {
  filedAnswers = undefined;
});

const answersOf = (appType: AppType, ticks: Ticks) =>
  [store.getState().onBoardData?.appId, ...declarations[appType].map(({box}) => !!ticks[box])].join();

/** Whether the bank already has these answers. */
export const hasConsented = (appType: AppType, ticks: Ticks) => filedAnswers === answersOf(appType, ticks);

/** Files the declarations, unless the bank already has them. */
export async function getKUAConsent(
  appType: AppType,
  number: string,
  ticks: Ticks,
  signal?: AbortSignal,
): Promise<boolean> {
  if (hasConsented(appType, ticks)) return true;
  const answers = answersOf(appType, ticks);
  const entries = toConsents(appType, ticks, documentType(number));
  if (!(await postConsents(appType, entries, signal))) return false;
  track(EventConst.RKYC_RET_KUA_CHECK_CONSENT);
  filedAnswers = answers;
  dispatch.consentInitiated(true);
  return true;
}

/**
 * Files the number and the capture. Nothing more is sent once `signal` has ended: by then another customer's application
 * may be open.
 */
export async function sendAadhaarDoc(
  claim: IdentityClaim,
  signal?: AbortSignal,
): Promise<AcceptedCapture | undefined> {
  const {appType, number, capture} = claim;
  const docType = documentType(number);
  const common = commonBody();
  const document = await requestOrTell({
    url: getOnbApiUrl('UPLOAD_DOCS', appType),
    headers: () =>
      applicationHeaders({...exactPosition(), customerhandletype: 'MOBILE', feSessionId: common.feSessionId}),
    payload: {
      docNumber: number,
      docType,
      metaRequestDTO: {appType, applicationId: store.getState().onBoardData?.appId},
      ...common,
    },
    signal,
  });
  if (!document) return undefined;
  track(EventConst.RKYC_RET_KUA_VERIFY_AADHAR);
  if (docType === 'AADHAAR' && !(await finalalizePhoneState(appType, signal))) return undefined;

  const identity = await onSumbitAadharKua(claim, signal);
  if (!identity) return undefined;
  track(EventConst.RKYC_RET_KUA_FETCH_AADHAAR_DETAILS);
  dispatch.saveKUADetails(identity);
  return {number, by: capture.by, identity};
}

function onSumbitAadharKua({appType, number, capture}: IdentityClaim, signal?: AbortSignal) {
  const fields = captureFields(capture);
  const common = commonBody();
  return requestOrTell<KuaReply>({
    url: getOnbApiUrl('AADHAR_KUA', appType),
    headers: () =>
      applicationHeaders({
        ...exactPosition(),
        ...deviceHeaders(fields),
        'User-Agent': 'ABCD',
        feSessionId: generateRandomFeSessionId(12),
        appType,
      }),
    payload: {
      appId: store.getState().onBoardData?.appId,
      serviceCode: 2,
      userIdentifierType: documentType(number) === 'AADHAAR' ? 'A' : 'V',
      consentFlag: true,
      ...fields,
      userIdentifier: number,
      retailerNo: common.customerId,
      pan: '',
      panAckNo: '',
      panAckDate: '',
      custType: appType,
      ...common,
      biometricType: biometricType(capture),
    },
    signal,
  });
}

/**
 * `passed`: the application's state after a passed check. `checks`: the single checks that can fail. If several have
 * failed, the first one in this order counts.
 */
const verdicts: Record<AppType, {passed: string; checks: string[]; passEvents?: string[]}> = {
  PRM: {
    passed: '7001.5',
    checks: [
      'PRM_INT_BLACKLIST_AADHAAR',
      'PRM_INT_BLACKLIST_MOBILENO',
      'PRM_AADHAAR_DEDUPE',
      'RET_PRM_AADHAAR_DEDUPE',
      'PRM_MOB_DEDUPE',
      'RET_PRM_MOB_DEDUPE',
      'PRM_INT_BLACKLIST_FULLNAME',
      'PRM_EXT_BLACKLIST',
      'nameMatchResponse',
    ],
  },
  RET: {
    passed: '5002.5',
    passEvents: [EventConst.RKYC_RET_KUA_CHECK_AADHAAR_DEDUPE, EventConst.RKYC_RET_KUA_CHECK_BLACKLISTING],
    checks: [
      'RET_INT_BLACKLIST_AADHAAR',
      'RET_INT_BLACKLIST_MOBILENO',
      'RET_AADHAAR_DEDUPE',
      'RET_PRM_AADHAAR_DEDUPE',
      'RET_PRM_MOB_DEDUPE',
      'RET_MOB_DEDUPE',
      'RET_PAN_DEDUPE',
      'RET_INT_BLACKLIST_FULLNAME',
      'RET_INT_BLACKLIST_PAN',
      'RET_EXT_BLACKLIST',
      'nameMatchResponse',
    ],
  },
};

/** `limit` is the number of replies after which the verdict is "undecided". */
export async function awaitVerdict(
  appType: AppType,
  {by, identity}: AcceptedCapture,
  signal?: AbortSignal,
  limit = 20,
) {
  const {passed, checks, passEvents = []} = verdicts[appType];
  const verdict = await poll<OnboardingAppState, Verdict>({
    read: () => finalalizePhoneState(appType, signal),
    decide: state => {
      if (state.appState === passed) return {end: 'accepted', identity, state};
      const failed = findFailed(state, checks);
      return (
        failed && {
          end: failed.name.includes('BLACKLIST') ? 'error_blacklist' : 'error',
          message: failed.message,
        }
      );
    },
    limit,
    giveUp: () => ({end: 'undecided', message: MessageConst.SERVER_CONNECTION_FAILURE}),
    pause: replies => (replies > 10 ? 3000 : 1000),
    signal,
  });
  if (verdict?.end === 'accepted') {
    for (const event of passEvents) track(event);
    const succeed = by === 'FACE_AUTHENTICATION' ? 'faceAuthSuccessful' : 'biometricSuccessful';
    dispatch[succeed](true);
  }
  return verdict;
}

/** The address in two lines, each part followed by a comma. */
function addressLines(identity: KuaReply) {
  const line = (...parts: (keyof KuaReply)[]) =>
    parts
      .filter(part => identity[part] != null)
      .map(part => `${identity[part]}, `)
      .join('');
  return {
    addressLine1: line('house', 'street', 'locality'),
    addressLine2: line('city', 'state') + (identity.pinCode ?? ''),
  };
}

/**
 * Saves the identity that the check returned as the customer's details. The reply may hold the only id of a new customer,
 * so it counts even if `signal` has ended. Only a failure isn't told then.
 */
export async function getPRMCustomerDetails(appType: AppType, identity: KuaReply, signal?: AbortSignal) {
  const {onBoardData, customerID} = store.getState();
  const {customerId, verToken, channel, authToken} = commonBody();
  const saving = await requestQuietly<{customerId?: string}>({
    url: fillIn(getOnbApiUrl('GET_CUSTOMER_DETAILS', appType), {customerId: customerID}),
    headers: () =>
      mergeHeaders(applicationHeaders({}), fetchNativeHeaders(), {
        contentid: generateNumber(5, true),
        appType,
        ...exactPosition(),
      }),
    payload: {
      timeStamp: Date.now(),
      feSessionId: generateNumber(12, false),
      ver: appVersion,
      verToken,
      channel,
      authToken,
      customerId,
      data: appType === 'RET' ? {...identity, ...addressLines(identity)} : identity,
      meta: {appId: onBoardData?.appId},
    },
  });
  if (saving.end === 'accepted') track(EventConst.RKYC_RET_GET_CUSTOMER_DETAILS);
  else if (signal?.aborted) return {end: 'stopped'} as const;
  return tellFailure(saving);
}
