// Visits and attendance.
import type {ServiceResponse} from '../../requests/replies';
import {key} from '../key';

/** The outlet of an open visit. If the visit is resumed, the details that come only with a check-in are missing. */
export interface VisitedOutlet {
  Mobile_No?: string;
  retailerName?: string;
  retailerAddress?: string;
  latitude?: number | string | null;
  longitude?: number | string | null;
  /** Used if the record has no `latitude` or no `longitude`. */
  retailerLatitude?: number | string | null;
  retailerLongitude?: number | string | null;
  /** How many metres the agent may go away before the automatic check-out. */
  GEO_CHECKOUT_LIMIT?: number | string | null;
  /** A setting for the host's background tracking. */
  inactivityLimit?: number | string;
  isOutletSummeryEnabled?: boolean;
  /** False if the check-in was refused. */
  CheckIn?: boolean;
}

export type CheckInReply = ServiceResponse<VisitedOutlet | null>;

/** One day of an agent. */
export interface AttendanceEntry {
  attendanceId?: number | string;
  /** For example "07-Mar-26". */
  displayDate: string;
  /** When the day was started; empty if it wasn't. */
  dateTime: string;
  address: string;
  latitude: string;
  longitude: string;
  mobileNo: string;
  selfiePath: string;
}

export type AttendanceLog = ServiceResponse<{
  attendance?: AttendanceEntry[] | null;
  totalPageCount?: number;
  /** What a tap on a day without attendance shows: for today, for an earlier day. */
  attendViewAbsentPresentDayMsg?: string;
  attendViewAbsentOldDayMsg?: string;
} | null>;

/** The photo with which a day was started. */
export type SelfieReply = ServiceResponse<{
  /** A PNG picture in Base64. */
  encryptedSelfie?: string;
  address?: string;
  displayDate?: string;
} | null>;

export const visits = {
  checkInDetails: key('fetchCheckInDetails', 'FETCH_CHECKIN_DETAILS', null as CheckInReply | null),
  /** How far the agent may walk away from the outlet, in metres, before the visit is checked out. */
  locationConfig: key('setLocationConfig', 'SET_LOCATION_CONFIGURATION', null as number | string | null),
  nIntervalID: key('storeIntervalId', 'STORE_INTERVAL_ID', 0),
  isTimerOn: key('isTimerON', 'SET_IS_TIMER_ON', false),
  travelledDistance: key('setTravelledDistance', 'SET_TRAVELLED_DISTANCE', 0),
  viewAttendance: key('fetchAttendanceLog', 'FETCH_ATTENDANCE_LOG', null as AttendanceLog | null),
};
