// The services that promote an agent to field sales executive (FSE).

import {settings} from '../../settings';
import {type Headers, jsonHeaders, mergeHeaders} from '../../shared/requests/http';
import {generateRandomFeSessionId, randomKeyGenerator} from '../../shared/requests/random';
import {idProdEnvironment} from '../core/environment';
import {onErrorHandler} from '../core/overlays/onErrorHandler';
import {fseBasicAuthorization} from '../core/requests/authorization';
import {exchange} from '../core/requests/exchange';
import {exactPosition, sessionExpire, withErrors} from '../core/requests/onboardingRequests';
import type {ServiceResponse} from '../core/requests/replies';
import {fetchNativeHeaders, getJwtToken, setJwtToken} from '../core/session';
import {dispatch, store} from '../core/state/store';
import {CommonConst} from '../texts/CommonConst';
import {MessageConst} from '../texts/MessageConst';
import {OnboardingConst} from '../texts/OnboardingConst';

const application = (path: string) => ({
  test: `/trovik/prm/api/v1/${path}`,
  production: `/trovikapp/prm/api/v1/${path}`,
});
const appService = (path: string) => ({
  test: `/trovik/app-services/v1/${path}`,
  production: `/ret172/app-services/v1/${path}`,
});

const FSE_ENDPOINTS = {
  FSE_UPGRADE: application('application/fse/fseUpgradation'),
  GET_STATE_PHONE: application('application/fse/state/phone'),
  GET_CIRCLE_DETAILS: {test: '/ret130/api/v1/pincodes/', production: '/trovikapp/api/v1/pincodes/'},
  FSE_PROFILE_DATA: appService('promoter/'),
  FSE_STATIC_DATA: appService('fse/config'),
  FSE_CUSTOMER_CREATE: appService('fse/customer/create'),
  FSE_AUA_CONSENT: application('application/fse/saveConsent'),
  FSE_AUA_BIOMETRIC: application('docs/aadhaar/fse/aua'),
  FSE_UPGRADATION_DONE: application('application/fse/fseUpgradationDone'),
};

export function getFseOnbApiUrl(name: keyof typeof FSE_ENDPOINTS): string {
  const {test, production} = FSE_ENDPOINTS[name];
  const {hosts} = settings;
  return idProdEnvironment ? `https://${hosts.production}${production}` : `https://${hosts.test}${test}`;
}

const common = () => ({...jsonHeaders, channel: 'PAPP', contentid: randomKeyGenerator()});

const applicant = () => ({
  apptype: 'PRM_FSE',
  customerhandlenumber: store.getState().userDetails?.mobileNo,
  'x-access-token': getJwtToken(),
});

/** For reading the state of the registration. Fails while no position is known. */
export const fseStateHeaders = (): Record<string, string> =>
  mergeHeaders(common(), fetchNativeHeaders(), applicant(), exactPosition());

/** For the calls that move the registration on. */
export const fseServiceHeaders = async (): Promise<Record<string, string>> =>
  mergeHeaders(common(), applicant(), {
    Authorization: await fseBasicAuthorization(),
    fesessionid: generateRandomFeSessionId(12),
  });

interface FseCheck {
  status?: string;
  message?: string;
}

/** How far the agent's registration is. */
export interface FseAppState {
  appState?: string;
  cbscspSaveResponse?: FseCheck;
  finalSubmitStatusResponse?: FseCheck;
}

/** Gives the whole reply, or nothing after a failure. */
export async function initiateFseApi<Data>(
  method: 'GET' | 'POST',
  url: string,
  headers: Headers,
  body?: string,
): Promise<ServiceResponse<Data> | undefined> {
  const exchanged = await exchange<Data>(() => ({method, url, headers: mergeHeaders(headers), body}));
  if (exchanged.end === 'answered' && exchanged.reply) return judge(exchanged.status, exchanged.reply);
  if (exchanged.end !== 'forgotten') onErrorHandler({message2: MessageConst.SERVER_CONNECTION_FAILURE});
  return undefined;
}

function judge<Data>(status: number, reply: ServiceResponse<Data>): ServiceResponse<Data> | undefined {
  const {meta} = reply;
  const code = String(meta?.code);
  const description = meta?.description ?? '';
  const refused = String(meta?.status) === '1';

  if (status !== 200) {
    const message = reply.message || reply.exp || MessageConst.SERVER_CONNECTION_FAILURE;
    onErrorHandler({message2: refused ? withErrors(description, reply) : message});
  } else if (
    refused &&
    code === CommonConst.FSE_PINCODE_FAILURE_CODE &&
    description === CommonConst.FSE_INVALID_PINCODE_MSG
  ) {
    dispatch.showFseLocationFailurePopup(true);
  } else if (meta?.status === '001' || (refused && code === OnboardingConst.SESSION_EXPIRE_CODE)) {
    sessionExpire(description);
  } else if (refused) {
    onErrorHandler({message2: withErrors(description, reply)});
  } else {
    if (meta?.token) setJwtToken(meta.token);
    if (meta?.status === 0 && code === '7000') onErrorHandler({message2: description});
    else return {...reply, data: reply.data ?? ({id: 1} as Data)};
  }
  return undefined;
}
