// The requests of the steps to the retailers' onboarding service. After a failure each gives nothing, or false, and the
// user has been told. Once `signal` has ended, it gives nothing either.
import {type Headers, jsonHeaders} from '@/shared/requests/http';
import {generateNumber, generateRandomFeSessionId} from '@/shared/requests/random';
import {getOnbApiUrl, type OnboardingEndpoint} from '@/trovik/core/requests/onboardingEndpoints';
import {
  getQuietly,
  hasId,
  initiateAPICall,
  initiateGETAPICall,
  postQuietly,
  tellFailure,
} from '@/trovik/core/requests/parallelRequests';
import {store} from '@/trovik/core/state/store';
import {commonBody} from '@/trovik/onboarding/common/application/applicationRequests';
import type {OnboardingAppState} from '@/trovik/onboarding/common/application/applicationState';
import {MessageConst} from '@/trovik/texts/MessageConst';

interface Call {
  /** Appended to the endpoint's path. */
  suffix?: string;
  /** These win over the usual headers. `undefined` removes one of those. */
  headers?: Headers;
  signal?: AbortSignal;
}

const addressOf = (endpoint: OnboardingEndpoint, suffix = '') =>
  getOnbApiUrl(endpoint, MessageConst.APP_TYPE_VALUE) + suffix;

const headersWith = (own?: Headers): Headers => ({
  ...jsonHeaders,
  contentid: generateNumber(5, true),
  feSessionId: generateRandomFeSessionId(12),
  ...own,
});

export const get = <Data>(endpoint: OnboardingEndpoint, {suffix, headers, signal}: Call) =>
  initiateGETAPICall<Data>(addressOf(endpoint, suffix), headersWith(headers), false, signal);

export const post = <Data>(
  endpoint: OnboardingEndpoint,
  {suffix, headers, body, signal}: Call & {body: object},
) => initiateAPICall<Data>(addressOf(endpoint, suffix), headersWith(headers), body, signal);

export const CHANNEL = {channel: MessageConst.CHANNEL_VALUE};

/** The common fields of a body from the income step on, where its session id differs from the header's. */
export const stepBody = () => commonBody(generateNumber(12, false));

type CustomerPart = [part: `/${string}`, call: Omit<Call, 'suffix'> & {body: object}];

/** Saves a part of the customer's record, and gives how that ended. */
export async function saveToCustomer(...[part, {headers, body, signal}]: CustomerPart) {
  const {customerID} = store.getState();
  if (!hasId(customerID)) return 'unsent';
  const saving = await postQuietly(
    addressOf('RET_GET_RET_PROFILE_DETAILS', customerID + part),
    headersWith(headers),
    {...body, ...stepBody()},
    signal,
  );
  if (saving.end !== 'accepted') tellFailure(saving);
  return saving.end;
}

/** Like `saveToCustomer`, for a caller that only needs to know whether the part was saved. */
export const postToCustomer = async (...part: CustomerPart) => (await saveToCustomer(...part)) === 'accepted';

export const readAppState = (headers: Headers | undefined, signal: AbortSignal) =>
  get<OnboardingAppState>('RET_GET_APP_STATUS', {headers, signal});

/** Like `readAppState`, but without a popup: the caller tells the user of a failure. */
export const readAppStateQuietly = (headers: Headers | undefined, signal: AbortSignal) =>
  getQuietly<OnboardingAppState>(addressOf('RET_GET_APP_STATUS'), headersWith(headers), false, signal);

interface Circle {
  circle?: string | null;
  state?: string | null;
  city?: string | null;
}

export const getCircle = (pin: string, signal?: AbortSignal) =>
  get<Circle>('RET_GET_CIRCLE', {suffix: pin, signal});

/** Like `getCircle`, but without a popup, for a place that the user hasn't asked for. */
export const getCircleQuietly = (pin: string, signal: AbortSignal) =>
  getQuietly<Circle>(addressOf('RET_GET_CIRCLE', pin), headersWith(), false, signal);

type StaticList = 'languages' | 'natureOfBusinesses' | 'incomeSlabDetails' | 'tentureOfBusinesses';

export const getStaticData = <Data>(lists: StaticList[], Accept: string, signal: AbortSignal) =>
  get<Data>('RET_GET_INCOME', {
    headers: {
      Accept,
      'Content-Type': undefined,
      staticdoc: JSON.stringify(Object.fromEntries(lists.map(name => [name, name]))),
    },
    signal,
  });
