import {addDays} from 'date-fns/addDays';
import {type Headers, jsonHeaders} from '@/shared/requests/http';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {refreshLocationOrUseLast} from '@/trovik/core/phone/positions';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {listOf} from '@/trovik/core/requests/replies';
import {userHeader, withDeviceID} from '@/trovik/core/session';
import type {AttendanceLog, SelfieReply} from '@/trovik/core/state/areas/visits';
import {toServiceDate} from '@/trovik/core/utilities';
import {EventConst} from '@/trovik/texts/EventConst';
import type {DateRange} from '../dates/dateRange';
import {toEveryDay} from './toEveryDay';

/** The person whose days are shown, and how the requests name that person. */
export interface LoggedPerson {
  mobileNo: string;
  /** The field of the request that holds the number. */
  numberField: 'mobileNo' | 'teamMemMobileNo';
  headers?: Headers;
}

export interface LogQuery extends DateRange {
  /** Counted from 0. Only a range that the user chose has pages. */
  page?: number;
}

/**
 * The log with an entry for every day, or nothing after a failure, which was shown. `event` is logged with the request.
 */
export const fetchDayLog = (...query: Parameters<typeof readDayLog>) =>
  underLoader(() => readDayLog(...query));

async function readDayLog(
  {mobileNo, numberField, headers}: LoggedPerson,
  {from, to, page}: LogQuery,
  event: string,
): Promise<AttendanceLog | undefined> {
  if (!(await refreshLocationOrUseLast())) return undefined;
  const [startDate, endDate] = [from, addDays(to, 1)].map(toServiceDate);
  const isPaged = page !== undefined;
  return withDeviceID(deviceId => {
    track(event);
    return callOrTell({
      url: getApiUrl('ATTENDANCE_VIEW'),
      headers: {...jsonHeaders, ...headers, ...(isPaged && {pageNumber: String(page)})},
      payload: {
        deviceId,
        startDate,
        endDate,
        [numberField]: mobileNo,
        ...(isPaged && {requestType: 'pagination'}),
      },
      whenIdle: page ? undefined : `days from ${startDate} to ${endDate}`,
      read: (log: AttendanceLog) => ({
        ...log,
        data: {...log.data, attendance: toEveryDay(listOf(log.data?.attendance), {from, to}, mobileNo)},
      }),
    });
  });
}

/** Opens the photo with which a day was started. */
export async function openSelfie(attendanceId: number | string | undefined, teamMemMobileNo: string) {
  track(EventConst.VIEW_STARTDAYREPORT_SELFIE);
  await callOrTell({
    url: getApiUrl('SELFIE_DETAILS'),
    headers: {...userHeader(), 'Content-Type': 'application/json '},
    payload: {attendanceId, teamMemMobileNo},
    whenIdle: 'selfie',
    read: (attendanceRecord: SelfieReply) => openRoute('AttendanceSelfie', {attendanceRecord}),
  });
}
