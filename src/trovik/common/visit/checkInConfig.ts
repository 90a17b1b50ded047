import {getApiUrl} from '../../core/requests/endpoints';
import {initiateOpenApiCall} from '../../core/requests/initiateAPICall';
import {load} from '../../core/requests/load';
import type {ServiceResponse} from '../../core/requests/replies';
import {filterNSortFormIcons, type VisitConfiguration} from '../formLinks/formIcons';

/** Loads the bank's settings for visits and the form links of home and visit into the store. */
export async function checkInAPIServiceHandler(): Promise<void> {
  await load(
    {
      url: getApiUrl('CHECK_IN_CONFIG_API'),
      payload: {key: 'nodata'},
      whenIdle: 'check-in configuration',
      read: ({data}: ServiceResponse<VisitConfiguration>) => data && filterNSortFormIcons(data),
    },
    initiateOpenApiCall,
  );
}
