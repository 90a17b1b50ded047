import {apiCall} from '../service/apiCall';
import {applicant, contentHeaders} from '../service/applicant';
import {Configs} from '../tables/Configs';
import {URL} from '../tables/URL';
import type {CaAppStateRecord} from './appState';

/** Reads the application. It logs no end event, because each step does that at a different point. */
export function getAppState(start: string) {
  const {mobileNumber, appId} = applicant();
  return apiCall<CaAppStateRecord>({
    method: 'GET',
    path: URL.KUA_GET_APP_STATE,
    at: {appId},
    headers: {...contentHeaders, customerHandleNumber: mobileNumber, callerEntity: Configs.CA_CALLER_ENTITY},
    start,
  });
}
