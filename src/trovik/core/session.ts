// The session: its tokens, the headers that describe the phone, and its end.

import {deviceId, deviceType, model} from '@/device/phone';
import {getDeviceInfo, type NativeDeviceInfo} from '@/host/GeoLocation';
import {generateNumber} from '@/shared/requests/random';
import {appVersion} from './environment';
import {sessionEnded} from './state/state';
import {dispatch, store} from './state/store';

/** Holds the token of one agent or customer. Late replies renew it here, and so never that of the next one. */
export interface Login {
  token?: string;
}

let agentLogin: Login = {};
export const currentAgentLogin = () => agentLogin;
export const getJwtToken = () => agentLogin.token;

/** Without a token, another login begins: late replies to earlier requests can't change its token. */
export const setJwtToken = (token?: string) => {
  if (token) agentLogin.token = token;
  else agentLogin = {};
};

/** A customer's login in an onboarding flow. Its token ends with that flow; the agent's own token stays valid. */
export interface CustomerLogin extends Login {
  token: string;
}

let customerLogin: CustomerLogin | undefined;
export const currentCustomerLogin = () => customerLogin;
export const getCustomerToken = () => customerLogin?.token;
export const setCustomerToken = (token?: string) => {
  customerLogin = token ? {token} : undefined;
};

/**
 * Returns a function that tells whether the customer has changed since: another one has logged in, or a login has begun or
 * ended. What is still to be sent would then go out with another person's token. The same customer may log in again.
 */
export function watchCustomer(): () => boolean {
  const {latestCustomer} = store.getState();
  const isLoggedIn = !!customerLogin;
  return () => store.getState().latestCustomer !== latestCustomer || !!customerLogin !== isLoggedIn;
}

/** Whether this login still goes on: a late reply may belong to a former one. */
export const isCurrentLogin = (login: Login) => login === agentLogin || login === customerLogin;

/** The token for the requests, uploads and captures of an onboarding flow. */
export const getFlowToken = () => getCustomerToken() ?? getJwtToken();

/**
 * Stores a new token of the agent or customer for whom the request was sent: a late reply can't change the next one's
 * token, nor bring back that of a flow that has ended.
 */
export function renewToken(token: string, login: Login = agentLogin): void {
  login.token = token;
}

let distAppType: string | undefined;
export const getDistAppType = () => distAppType;
export const setAppType = (appType?: string) => {
  distAppType = appType;
};

export function endCustomerSession(): void {
  setCustomerToken(undefined);
  setAppType(undefined);
}

const cleaned = (text: string) => text.replace(/[~!@#$%^&*()_|+\-=?;:'",.<>{}[\]\\/`\s]/g, '');
export const getUpdatedDeviceModel = () => cleaned(model);
export const getUpdatedDeviceType = () => cleaned(deviceType);
export const getUpdatedDeviceId = () => cleaned(deviceId);

export interface NativeHeaders {
  [header: string]: string | undefined;
  apptype?: string;
  customerhandlenumber?: string;
}

let nativeHeaders: NativeHeaders | undefined;
export const fetchNativeHeaders = () => nativeHeaders;
export const setNativeHeaders = (headers: NativeHeaders) => {
  nativeHeaders = headers;
};

/** The mobile number of the signed-in user. */
export const agentNumber = () => store.getState().userDetails?.mobileNo;

/** Names the user to services that don't read it from the token. */
export const userHeader = () => ({
  jwt_payload: JSON.stringify({mobileno: agentNumber()}),
});

export async function getDeviceInfoAsync(): Promise<NativeDeviceInfo> {
  const info = await getDeviceInfo();
  if (!info) throw new Error('The host gave no device information');
  return info;
}

/** The phone's IMEI, or nothing if the host doesn't give it. */
export async function getDeviceID(): Promise<string | undefined> {
  try {
    return (await getDeviceInfoAsync()).IMEI || undefined;
  } catch {
    dispatch.toggleLoader(false);
    return undefined;
  }
}

/** Calls `goOn` with the IMEI, unless the user has changed meanwhile: it would act in the next one's name. */
export async function withDeviceID<Value>(goOn: (deviceId?: string) => Promise<Value>) {
  const askedIn = currentSession();
  const deviceId = await getDeviceID();
  return askedIn.isOver ? undefined : goOn(deviceId);
}

export async function getNativeHeaders(): Promise<NativeHeaders> {
  const info = await getDeviceInfoAsync();
  return {
    customerhandletype: 'MOBILE',
    channel: 'PAPP',
    appClient: 'ANDROID',
    appVersion,
    deviceinfo: `${getUpdatedDeviceModel()} ${getUpdatedDeviceType()}`,
    ipaddress: info.IP_ADDRESS,
    imeiinfo: info.IMEI,
    osversion: info.OS,
    osapilevel: String(info.API_Level),
    contentid: generateNumber(5, true),
    useragent: info.DeviceModel,
  };
}

/**
 * Renews the stored headers for a flow. Its own headers are stored at once, so that a slow host can't bring back those
 * of an earlier flow. Without an answer, the phone's headers stay as they were.
 */
export async function refreshNativeHeaders(own: Pick<NativeHeaders, 'apptype' | 'customerhandlenumber'>) {
  const {apptype: _, customerhandlenumber: __, ...ofPhone} = nativeHeaders ?? {};
  setNativeHeaders({...ofPhone, ...own});
  const fresh = await getNativeHeaders().catch(() => undefined);
  setNativeHeaders({...nativeHeaders, ...fresh});
}

/**
 * One user's time in the app. Work that takes a while keeps this record, to see later whether the user is still there.
 */
interface Session {
  isOver: boolean;
}

let session: Session = {isOver: false};
export const currentSession = () => session;

const endListeners = new Set<() => void>();

/** Calls `run` whenever a session ends, until the returned function is called. */
export function onSessionEnd(run: () => void): () => void {
  endListeners.add(run);
  return () => {
    endListeners.delete(run);
  };
}

/** The only way back to the sign-in. It leaves nothing of the user, or of their customers, for the next one. */
export function endSession(): void {
  session.isOver = true;
  session = {isOver: false};
  // The listeners come first, since some of them read from the state what they must stop.
  for (const run of [...endListeners]) run();
  setJwtToken(undefined);
  endCustomerSession();
  store.dispatch(sessionEnded);
  // The sign-up is in the same flow as the sign-in, so its screen must be told to go back.
  dispatch.gotoLoginScreen(true);
}
