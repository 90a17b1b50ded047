import {addDays} from 'date-fns/addDays';
import type {LoaderSwitch} from '@/trovik/core/overlays/loaderFor';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {agentNumber, withDeviceID} from '@/trovik/core/session';
import {toServiceDate} from '@/trovik/core/utilities';

interface Days {
  attendance?: object | null;
}

export type Attendance = ServiceResponse<Days | null>;

/** Today's attendance, or nothing after a failure, which was shown to the user. */
export async function fetchAttendanceOfToday(loader: LoaderSwitch): Promise<Attendance | undefined> {
  const outcome = await withDeviceID(deviceId =>
    initiateAPICall({
      url: getApiUrl('ATTENDANCE_VIEW'),
      payload: () => ({
        deviceId,
        startDate: toServiceDate(new Date()),
        endDate: toServiceDate(addDays(new Date(), 1)),
        mobileNo: agentNumber(),
      }),
      whenIdle: 'attendance of today',
      loader,
      read: (attendance: Attendance) => attendance,
    }),
  );
  return outcome?.value;
}

export const isDayStarted = ({data}: Attendance) => Object.keys(data?.attendance ?? {}).length > 0;
