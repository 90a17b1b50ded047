import {jsonHeaders, mergeHeaders} from '../../shared/requests/http';
import {underLoader} from '../core/overlays/underLoader';
import {positionHeaders} from '../core/phone/positionHolder';
import {basicAuthorization} from '../core/requests/authorization';
import {getApiUrl} from '../core/requests/endpoints';
import {request} from '../core/requests/onboardingRequests';
import {fetchNativeHeaders, getJwtToken} from '../core/session';
import type {DeviceManagementConfig} from '../core/state/areas/devices';
import {dispatch} from '../core/state/store';

/**
 * The bank's settings for device management; they also hold the key of the payloads, which the sign-in asks for
 * before there is a session (`noAuth`). Gives nothing after a failure, which the user has been told of.
 */
export const devicesConfigApiCall = <Config>(noAuth = false): Promise<Config | undefined> =>
  request('GET', getApiUrl('DEVICE_MANAGEMENT_CONFIG'), async () => {
    const session = noAuth
      ? {}
      : {
          Authorization: await basicAuthorization(),
          'x-access-token': getJwtToken(),
          ...positionHeaders(),
        };
    return [mergeHeaders(jsonHeaders, fetchNativeHeaders(), session)];
  });

/** Keeps the settings for the device screens, unless who has asked is gone. */
export async function loadDevicesConfig(life: AbortSignal): Promise<DeviceManagementConfig | undefined> {
  const config = await underLoader(() => devicesConfigApiCall<DeviceManagementConfig>());
  if (!config || life.aborted) return undefined;
  dispatch.saveDeviceManagementConfigData(config);
  return config;
}
