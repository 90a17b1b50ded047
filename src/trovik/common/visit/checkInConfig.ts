import {callUnderLoader} from '@/trovik/core/requests/callUnderLoader';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateOpenApiCall} from '@/trovik/core/requests/initiateAPICall';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {filterNSortFormIcons, type VisitConfiguration} from '../formLinks/formIcons';

/** Loads the bank's settings for visits and the form links of home and visit into the store. */
export async function checkInAPIServiceHandler(): Promise<void> {
  await callUnderLoader(
    {
      url: getApiUrl('CHECK_IN_CONFIG_API'),
      payload: {key: 'nodata'},
      whenIdle: 'check-in configuration',
      read: ({data}: ServiceResponse<VisitConfiguration>) => data && filterNSortFormIcons(data),
    },
    initiateOpenApiCall,
  );
}
