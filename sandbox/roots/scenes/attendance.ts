import type {attendanceRoutes} from '@/trovik/attendance/routes';
import type {CheckInReply} from '@/trovik/core/state/areas/visits';
import {replyTo, type Scenes} from '../scene';

const visit = replyTo<CheckInReply>('/app-services/v1/dashboard/check-in/NCMC', {outletNo: '9000000101'});

export const attendance: Scenes<typeof attendanceRoutes> = {
  CheckIn: {},
  'CheckIn:scan': {mobileNo: '9000000004'},
  MerchantDetails: {params: {merchantDetails: visit}, state: {checkInDetails: visit}},
  PhotoGuidelines: {},
  ViewAttendance: {},
  MarkAttendance: {params: {newAddress: '12, Janpath, Connaught Place, New Delhi, Delhi 110001, India'}},
};
