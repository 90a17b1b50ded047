import {jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {positionHeaders} from '@/trovik/core/phone/positionHolder';
import {basicAuthorization} from '@/trovik/core/requests/authorization';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {requestOrTell} from '@/trovik/core/requests/parallelRequests';
import {fetchNativeHeaders, getJwtToken} from '@/trovik/core/session';
import type {DeviceManagementConfig} from '@/trovik/core/state/areas/devices';
import {dispatch} from '@/trovik/core/state/store';

/**
 * Fetches the bank's settings for device management. They also contain the key for encryption, which the sign-in needs
 * before there is a session (`noAuth`). Returns nothing after a failure, which was shown.
 */
export const devicesConfigApiCall = (noAuth = false) =>
  requestOrTell<DeviceManagementConfig>({
    url: getApiUrl('DEVICE_MANAGEMENT_CONFIG'),
    async headers() {
      const session = noAuth
        ? {}
        : {
            Authorization: await basicAuthorization(),
            'x-access-token': getJwtToken(),
            ...positionHeaders(),
          };
      return mergeHeaders(jsonHeaders, fetchNativeHeaders(), session);
    },
  });

/** Fetches and stores the settings for the device screens, unless `signal` is aborted meanwhile. */
export async function loadDevicesConfig(signal: AbortSignal): Promise<DeviceManagementConfig | undefined> {
  const config = await underLoader(() => devicesConfigApiCall());
  if (!config || signal.aborted) return undefined;
  dispatch.saveDeviceManagementConfigData(config);
  return config;
}
