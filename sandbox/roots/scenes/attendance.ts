import type {attendanceRoutes} from '@/trovik/attendance/routes';
import type {CheckInReply} from '@/trovik/core/state/areas/visits';
import {AGENTS, OUTLETS} from '../../bank/numbers';
import {replyTo, type Scenes} from '../scene';

const visit = replyTo<CheckInReply>('/app-services/v1/dashboard/check-in/NCMC', {outletNo: OUTLETS.retailer});

export const attendance: Scenes<typeof attendanceRoutes> = {
  CheckIn: {},
  'CheckIn:scan': {mobileNo: AGENTS.ofMerchants},
  MerchantDetails: {params: {merchantDetails: visit}, state: {checkInDetails: visit}},
  PhotoGuidelines: {},
  ViewAttendance: {},
  MarkAttendance: {params: {newAddress: '12, Janpath, Connaught Place, New Delhi, Delhi 110001, India'}},
};
