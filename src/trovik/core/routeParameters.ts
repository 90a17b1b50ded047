import type {ParamListBase} from '@react-navigation/native';
import type {NativeStackNavigationProp} from '@react-navigation/native-stack';
import type {CheckInReply, SelfieReply} from './records';

/** What routes are opened with. A feature adds a row for its own; a route without one takes any record. */
export interface RouteParameters {
  simauthentication: {vmnResp: {vmn: string}; mobileNo: string};
  signup: {fromScreen: string};
  CustomWebView: {formlink: string};
  MarkAttendance: {newAddress: string; attendanceDetails?: object} | undefined;
  CheckIn: {outletNo?: string} | undefined;
  /** `step` is where the visit's own steps stand, from 1. */
  MerchantDetails: {merchantDetails: CheckInReply; step?: number};
  AttendanceSelfie: {attendanceRecord: SelfieReply};
}

export type ParametersOf<Name extends string> = Name extends keyof RouteParameters
  ? RouteParameters[Name]
  : object | undefined;

/** What a screen is given; `Name` is its route. */
export interface ScreenProps<Name extends string = string> {
  route: {name: string; params: ParametersOf<Name>};
  navigation: NativeStackNavigationProp<ParamListBase>;
}
