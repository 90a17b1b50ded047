// The requests of the steps to the retailers' onboarding service. The user has been told of a failure, unless `signal`
// has ended.
import {type Headers, jsonHeaders} from '@/shared/requests/http';
import {generateNumber, generateRandomFeSessionId} from '@/shared/requests/random';
import {getOnbApiUrl, type OnboardingEndpoint} from '@/trovik/core/requests/onboardingEndpoints';
import type {ToldOutcome} from '@/trovik/core/requests/outcome';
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
  initiateGETAPICall<Data>(addressOf(endpoint, suffix), headersWith(headers), {signal});

export const post = <Data>(
  endpoint: OnboardingEndpoint,
  {suffix, headers, body, signal}: Call & {body: object},
) => initiateAPICall<Data>(addressOf(endpoint, suffix), headersWith(headers), body, signal);

export const CHANNEL = {channel: MessageConst.CHANNEL_VALUE};

/** The common fields of a body from the income step on, where its session id differs from the header's. */
export const stepBody = () => commonBody(generateNumber(12, false));

/** Saves a part of the customer's record. */
export async function saveToCustomer(
  part: `/${string}`,
  {headers, body, signal}: Omit<Call, 'suffix'> & {body: object},
): Promise<ToldOutcome> {
  // By now the next retailer's application may be open, who has no id yet.
  if (signal?.aborted) return {end: 'stopped'};
  const {customerID} = store.getState();
  if (!hasId(customerID)) return {end: 'unsent'};
  const request = postQuietly(
    addressOf('RET_GET_RET_PROFILE_DETAILS', customerID + part),
    headersWith(headers),
    {...body, ...stepBody()},
    signal,
  );
  return tellFailure(await request);
}

/** Like `saveToCustomer`, for a caller that only needs to know whether the part was saved. */
export const postToCustomer = async (...save: Parameters<typeof saveToCustomer>) =>
  (await saveToCustomer(...save)).end === 'accepted';

export const readAppState = async (headers: Headers | undefined, signal: AbortSignal) =>
  tellFailure(
    await getQuietly<OnboardingAppState>(addressOf('RET_GET_APP_STATUS'), headersWith(headers), {signal}),
  );

interface Circle {
  circle?: string | null;
  state?: string | null;
  city?: string | null;
}

export const getCircle = (pin: string, signal?: AbortSignal) =>
  get<Circle>('RET_GET_CIRCLE', {suffix: pin, signal});

/** Like `getCircle`, but without a popup, for a place that the user hasn't asked for. */
export const getCircleQuietly = (pin: string, signal: AbortSignal) =>
  getQuietly<Circle>(addressOf('RET_GET_CIRCLE', pin), headersWith(), {signal});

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
