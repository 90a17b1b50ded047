import {addDays} from 'date-fns/addDays';
import {format} from 'date-fns/format';
import type {Headers} from '../../shared/http';
import {getApiUrl} from '../core/endpoints';
import {initiateAPICall} from '../core/initiateAPICall';
import {openRoute} from '../core/navigation';
import {refreshLocation} from '../core/positions';
import type {AttendanceLog, SelfieReply} from '../core/records';
import {getDeviceID} from '../core/session';
import {actions} from '../core/state';
import {store} from '../core/store';
import {track} from '../core/track';
import {EventConst} from '../texts/EventConst';
import type {DateRange} from './dateRange';

/** Whose days the log shows, and how the requests speak of them. */
export interface LoggedPerson {
  mobileNo: string;
  /** The name of the number in the request for the log. */
  numberField: 'mobileNo' | 'teamMemMobileNo';
  headers?: Headers;
}

export interface LogQuery extends DateRange {
  /** From 0; the services page a range that the user chose. */
  page?: number;
}

const json = {Accept: 'application/json', 'Content-Type': 'application/json'};

const showLoader = (shown: boolean) => store.dispatch(actions.toggleLoader(shown));

const write = (day: Date) => format(day, 'dd-MM-yyyy');

/** Gives nothing after a failure, which the user has been told of. `event` is logged with the request. */
export async function fetchDayLog(
  {mobileNo, numberField, headers}: LoggedPerson,
  {from, to, page}: LogQuery,
  event: string,
): Promise<AttendanceLog | undefined> {
  showLoader(true);
  if (!(await refreshLocation())) return undefined;
  const deviceId = await getDeviceID();
  const [startDate, endDate] = [write(from), write(addDays(to, 1))];
  const isPaged = page !== undefined;
  const answered = initiateAPICall<NonNullable<AttendanceLog['data']>>({
    url: getApiUrl('ATTENDANCE_VIEW'),
    headers: {...json, ...headers, ...(isPaged && {pageNumber: String(page)})},
    payload: {
      deviceId,
      startDate,
      endDate,
      [numberField]: mobileNo,
      ...(isPaged && {requestType: 'pagination'}),
    },
    whenIdle: page ? undefined : `days from ${startDate} to ${endDate}`,
    onSuccess: () => showLoader(false),
  });
  track(event);
  const {end, reply} = await answered;
  return end === 'success' ? reply : undefined;
}

/** Opens the photo that a day was started with. */
export async function openSelfie(attendanceId: number | string | undefined, teamMemMobileNo: string) {
  showLoader(true);
  const answered = initiateAPICall<NonNullable<SelfieReply['data']>>({
    url: getApiUrl('SELFIE_DETAILS'),
    headers: {
      jwt_payload: JSON.stringify({mobileno: store.getState().userDetails?.mobileNo}),
      'Content-Type': 'application/json ',
    },
    payload: {attendanceId, teamMemMobileNo},
    whenIdle: 'selfie',
    onSuccess: attendanceRecord => {
      showLoader(false);
      openRoute('AttendanceSelfie', {attendanceRecord});
    },
  });
  track(EventConst.VIEW_STARTDAYREPORT_SELFIE);
  await answered;
}
