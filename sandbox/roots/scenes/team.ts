import type {teamRoutes} from '../../../src/trovik/team/routes';
import {portrait} from '../../bank/samples';
import type {Scenes} from '../scene';

const selfie = {
  encryptedSelfie: portrait,
  address: '12, Janpath, Connaught Place, New Delhi 110001',
  displayDate: '10-Mar-26 09:10 AM',
};

export const team: Scenes<typeof teamRoutes> = {
  AttendanceSelfie: {params: {attendanceRecord: {data: selfie}}},
};
