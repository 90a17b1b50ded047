// What a session consists of: the token, the header set that describes the phone, and how it ends.

import {deviceId, deviceType, model} from '@/device/phone';
import {getDeviceInfo, type NativeDeviceInfo} from '@/host/GeoLocation';
import {generateNumber} from '@/shared/requests/random';
import {appVersion} from './environment';
import {sessionEnded} from './state/state';
import {dispatch, store} from './state/store';

let jwtToken: string | undefined;
export const getJwtToken = () => jwtToken;
export const setJwtToken = (token?: string) => {
  jwtToken = token;
};

/** The token of a customer who is being onboarded. It ends with that flow; the agent's goes on beside it. */
let customerToken: string | undefined;
export const getCustomerToken = () => customerToken;
export const setCustomerToken = (token?: string) => {
  customerToken = token;
};

/** What the requests, uploads and captures of an onboarding flow carry. */
export const getFlowToken = () => customerToken ?? jwtToken;

/** Customer and agent have a token each. A customer's ends with the flow: no late reply brings it back. */
export function renewToken(token: string, ofCustomer: boolean): void {
  if (!ofCustomer) setJwtToken(token);
  else if (customerToken) setCustomerToken(token);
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

/** The mobile number of who is signed in. */
export const agentNumber = () => store.getState().userDetails?.mobileNo;

/** Tells who asks, to services that don't read it from the token. */
export const userHeader = () => ({
  jwt_payload: JSON.stringify({mobileno: agentNumber()}),
});

export async function getDeviceInfoAsync(): Promise<NativeDeviceInfo> {
  const info = await getDeviceInfo();
  if (!info) throw new Error('The host gave no device information');
  return info;
}

/** The phone's IMEI, or nothing when the host doesn't tell it. */
export async function getDeviceID(): Promise<string | undefined> {
  try {
    return (await getDeviceInfoAsync()).IMEI || undefined;
  } catch {
    dispatch.toggleLoader(false);
    return undefined;
  }
}

/** Goes on with the IMEI, unless the user has gone while the host was asked: it would be in the next one's name. */
export async function withDeviceID<Value>(goOn: (deviceId?: string) => Promise<Value>) {
  const asker = currentSession();
  const deviceId = await getDeviceID();
  return asker.isOver ? undefined : goOn(deviceId);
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
 * Renews the cached header set for a flow. Its own headers hold at once, so that a slow answer of the host can't bring
 * back those of a flow that has ended; without an answer the phone's stay as they were.
 */
export async function refreshNativeHeaders(own: Pick<NativeHeaders, 'apptype' | 'customerhandlenumber'>) {
  const {apptype: _, customerhandlenumber: __, ...ofPhone} = nativeHeaders ?? {};
  setNativeHeaders({...ofPhone, ...own});
  const fresh = await getNativeHeaders().catch(() => undefined);
  setNativeHeaders({...nativeHeaders, ...fresh});
}

/** One user's stay in the app. Work that takes a while keeps hold of it, to see whether it still concerns anyone. */
interface Session {
  isOver: boolean;
}

let session: Session = {isOver: false};
export const currentSession = () => session;

const endings = new Set<() => void>();

/** Runs when the user is signed out, however that comes about; call the result to stop. */
export function onSessionEnd(run: () => void): () => void {
  endings.add(run);
  return () => {
    endings.delete(run);
  };
}

/** The one way back to the sign-in. Nothing of the user, or of their customers, is left for the next one. */
export function endSession(): void {
  session.isOver = true;
  session = {isOver: false};
  // These may still need the state, to stop what it names.
  for (const run of [...endings]) run();
  setJwtToken(undefined);
  endCustomerSession();
  store.dispatch(sessionEnded);
  // The sign-up is in the same flow: there the screen goes back by itself.
  dispatch.gotoLoginScreen(true);
}
