import type {Routes} from '@/trovik/core/navigation/routeTypes';
import type {CheckInReply} from '@/trovik/core/state/areas/visits';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {CheckIn} from './checkin/CheckIn';
import {MarkAttendance} from './MarkAttendance';
import {ViewAttendance} from './ViewAttendance';
import {MerhcantDetails} from './visit/MerhcantDetails';
import {PhotoGuidelines} from './visit/PhotoGuidelines';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    CheckIn: {outletNo?: string} | undefined;
    /**
     * `step` is the current step of the visit, counted from 1. A screen that opens above a visit must render
     * `CheckedOutMessage`: otherwise the news that the visit is over waits beneath it.
     */
    MerchantDetails: {merchantDetails: CheckInReply; step?: number};
    PhotoGuidelines: undefined;
    ViewAttendance: undefined;
    MarkAttendance: {newAddress: string; attendanceDetails?: object} | undefined;
  }
}

export const attendanceRoutes = {
  CheckIn: {header: 'feature', title: 'Check-In', hidesTabs: 'whileOpen', screen: () => CheckIn},
  MerchantDetails: {
    header: 'feature',
    title: 'Check-In',
    hidesTabs: 'whileOpen',
    screen: () => MerhcantDetails,
  },
  PhotoGuidelines: {
    header: 'feature',
    title: () => CommonConst.PHOTO_GUIDELINES,
    hidesTabs: 'whileShown',
    screen: () => PhotoGuidelines,
  },
  ViewAttendance: {header: 'feature', title: 'Day Report Log', screen: () => ViewAttendance},
  MarkAttendance: {header: 'feature', title: 'Start My Day', screen: () => MarkAttendance},
} satisfies Routes;
