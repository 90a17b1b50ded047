import type {Headers} from '@/shared/requests/http';
import {apiCall, type RequestEvents} from '../service/apiCall';
import {applicant} from '../service/applicant';
import {Cont} from '../tables/Cont';
import {URL} from '../tables/URL';

/** Records on the application what has just happened. The fee's steps use another `path`. */
export const reportActivity = (
  activity: string,
  phone: string,
  {path = URL.UPDATE_APP_STATE, ...events}: RequestEvents & {path?: string},
  headers?: Headers,
) =>
  apiCall({
    method: 'POST',
    path,
    headers: {apptype: Cont.CA_BIOMETRIC, ...headers},
    body: {appId: applicant().appId, phone, activity},
    ...events,
  });
