import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateOpenApiCall} from '@/trovik/core/requests/initiateAPICall';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {filterNSortFormIcons, type VisitConfiguration} from '../formLinks/formIcons';

/** Fetches the bank's rules for visits, and the form links of the home and of visits, and stores both. */
export async function checkInAPIServiceHandler(): Promise<void> {
  await callOrTell(
    {
      url: getApiUrl('CHECK_IN_CONFIG_API'),
      payload: {key: 'nodata'},
      whenIdle: 'check-in configuration',
      read: ({data}: ServiceResponse<VisitConfiguration>) => data && filterNSortFormIcons(data),
    },
    initiateOpenApiCall,
  );
}
