import {addDays} from 'date-fns/addDays';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {agentNumber, withDeviceID} from '@/trovik/core/session';
import {toServiceDate} from '@/trovik/core/utilities';

interface Days {
  attendance?: object | null;
}

export type Attendance = ServiceResponse<Days | null>;

/** Today's attendance, or nothing after a failure, which was shown to the user. */
export const fetchAttendanceOfToday = (): Promise<Attendance | undefined> =>
  withDeviceID(deviceId =>
    callOrTell({
      url: getApiUrl('ATTENDANCE_VIEW'),
      payload: () => ({
        deviceId,
        startDate: toServiceDate(new Date()),
        endDate: toServiceDate(addDays(new Date(), 1)),
        mobileNo: agentNumber(),
      }),
      whenIdle: 'attendance of today',
      read: (attendance: Attendance) => attendance,
    }),
  );

export const isDayStarted = ({data}: Attendance) => Object.keys(data?.attendance ?? {}).length > 0;
