import {mergeHeaders} from '../../shared/http';
import {basicAuthorization} from '../core/authorization';
import {getApiUrl} from '../core/endpoints';
import {initiateApi} from '../core/onboardingRequests';
import {positionHeaders} from '../core/positionHolder';
import {fetchNativeHeaders, getJwtToken} from '../core/session';
import {actions} from '../core/state';
import {store} from '../core/store';

const json = {Accept: 'application/json', 'Content-Type': 'application/json'};

/**
 * The bank's settings for device management; they also hold the key of the payloads, which the sign-in asks for
 * before there is a session (`noAuth`). Gives nothing after a failure, which the user has been told of.
 */
export async function devicesConfigApiCall<Config>(noAuth = false): Promise<Config | undefined> {
  try {
    const session = noAuth
      ? {}
      : {
          Authorization: await basicAuthorization(),
          'x-access-token': getJwtToken(),
          ...positionHeaders(),
        };
    const headers = mergeHeaders(json, fetchNativeHeaders(), session);
    const config = await initiateApi<Config>('GET', getApiUrl('DEVICE_MANAGEMENT_CONFIG'), headers);
    if (config) return config;
  } catch {
    // Without a position or the credentials there is no request.
  }
  store.dispatch(actions.toggleLoader(false));
  return undefined;
}
