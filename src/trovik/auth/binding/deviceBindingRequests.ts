// Requests to the service that binds a phone to the SIM card of the agent's number. Each returns nothing after a
// failure, which was shown to the user.

import {versionCode} from '@/device/phone';
import {mergeHeaders} from '@/shared/requests/http';
import {appVersion} from '@/trovik/core/environment';
import {positionHeaders} from '@/trovik/core/phone/positionHolder';
import {initEncryption} from '@/trovik/core/requests/encryption';
import {type Endpoint, fillIn, getSimBindingApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateApi, showFailure} from '@/trovik/core/requests/parallelRequests';
import {getJwtToken} from '@/trovik/core/session';
import type {SimBindingConfig, SimRecord} from '@/trovik/core/state/areas/signUp';
import {dispatch} from '@/trovik/core/state/store';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {getDefaultValuesForSimBinding, type SimBindingDefaults} from './simBindingDefaults';

const headersFor = ({feSessionId}: SimBindingDefaults, usecase?: string) =>
  mergeHeaders({
    'Content-Type': 'application/json',
    contentId: feSessionId,
    'x-bsy-bn': versionCode,
    usecase,
    appVersion,
    'x-access-token': getJwtToken(),
  });

async function post<Data>(endpoint: Endpoint, record: SimBindingDefaults, body: object) {
  const url = fillIn(getSimBindingApiUrl(endpoint), {usecasename: record.usecase});
  return initiateApi<Data>('POST', url, headersFor(record), await initEncryption(body));
}

export async function ucConfigApiCall(record: SimBindingDefaults): Promise<SimBindingConfig | undefined> {
  // With this category, the popup of a failed request leads back to the sign-in.
  dispatch.getCategory('PRM');
  return post('SIM_BINDING_UC_CONFIG', record, {appId: record.appId});
}

/** The number to which the SMS of the registration is sent. */
export interface VirtualNumber {
  vmn: string;
}

export const fetchVMNApiCall = (record: SimBindingDefaults) =>
  initiateApi<VirtualNumber>(
    'GET',
    getSimBindingApiUrl('SIM_BINDING_FETCH_VMN'),
    headersFor(record, record.usecase),
  );

/** Sends new data about the phone and this SIM card. */
async function forSim<Data>(
  sim: SimRecord,
  endpoint: Endpoint,
  toBody: (record: SimBindingDefaults) => object,
): Promise<Data | undefined> {
  try {
    const record = await getDefaultValuesForSimBinding(sim);
    return await post<Data>(endpoint, record, toBody(record));
  } catch {
    // The host has given no data about the phone, or no encrypted text.
    showFailure(MessageConst.API_TECHNICAL_ERROR);
    return undefined;
  }
}

/** Tells the service which phone and SIM card will send the SMS. */
export const fetchTokenRegisterApiCall = (sim: SimRecord) =>
  forSim<object>(sim, 'SIM_BINDING_TOKEN_REGISTER', ({device, channel, appId}) => ({
    imei: device.imei,
    platform: channel,
    appId,
  }));

const withPosition = (record: SimBindingDefaults) => ({
  ...record,
  device: {...record.device, ...positionHeaders()},
});

/** Asks for the binding. `smsToken` is the text of the SMS. */
export const fetchSimBindApiCall = (sim: SimRecord, smsToken: string) =>
  forSim<{simbindId?: string}>(sim, 'SIM_BIND', record => ({
    ...withPosition(record),
    smsToken,
    appVersion: versionCode,
    deviceBindStartTime: Date.now(),
  }));

export const fetchActivateDeviceApiCall = (sim: SimRecord, simbindId: string) =>
  forSim<object>(sim, 'SIM_BINDING_ACTIVATE_DEVICE', record => ({...withPosition(record), simbindId}));
