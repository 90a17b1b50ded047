import {getApiUrl} from '../core/endpoints';
import {filterNSortFormIcons} from '../core/formIcons';
import {initiateOpenApiCall} from '../core/initiateAPICall';
import type {CheckInConfig, FormIcon} from '../core/records';
import {actions} from '../core/state';
import {store} from '../core/store';

interface Configuration {
  checkInConfig?: CheckInConfig;
  formIconList?: FormIcon[];
}

/** Loads the bank's settings for visits and the form links of home and visit into the store. */
export async function checkInAPIServiceHandler(): Promise<void> {
  store.dispatch(actions.toggleLoader(true));
  await initiateOpenApiCall<Configuration>({
    url: getApiUrl('CHECK_IN_CONFIG_API'),
    payload: {key: 'nodata'},
    whenIdle: 'check-in configuration',
    onSuccess: ({data}) => {
      store.dispatch(actions.toggleLoader(false));
      if (data) filterNSortFormIcons(data);
    },
  });
}
