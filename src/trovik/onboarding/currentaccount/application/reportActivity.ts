import type {Headers} from '../../../../shared/requests/http';
import {apiCall, type RequestEvents} from '../service/apiCall';
import {applicant} from '../service/applicant';
import {Cont} from '../tables/Cont';
import {URL} from '../tables/URL';

/** Has the service note on the application what has just happened. */
export const reportActivity = (activity: string, phone: string, events: RequestEvents, headers?: Headers) =>
  apiCall({
    method: 'POST',
    path: URL.UPDATE_APP_STATE,
    headers: {apptype: Cont.CA_BIOMETRIC, ...headers},
    body: {appId: applicant().appId, phone, activity},
    ...events,
  });
