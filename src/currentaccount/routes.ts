import type {RouteTable} from '@/shared/navigation/routeTable';
import {Cont} from './constants/Cont';
import {RouteConst} from './constants/RouteConst';
import {Dashboard} from './dashboard/Dashboard';
import {AddBeneficiary} from './payees/AddBeneficiary';
import {ManageBeneficiaries} from './payees/ManageBeneficiaries';
import {ProfileScreen} from './profile/ProfileScreen';
import {OtpValidationScreen} from './reset/OtpValidationScreen';
import {ResetPasscode} from './reset/ResetPasscode';
import {ValidateUserData} from './reset/ValidateUserData';
import type {SelfServiceRoutes} from './routeTypes';
import {TransactionHistory} from './statement/TransactionHistory';
import {SweepIn} from './sweep/SweepIn';
import {SweepResult} from './sweep/SweepResult';
import {EnterAmount} from './transfer/EnterAmount';
import {FinalScreen} from './transfer/FinalScreen';
import {SendMoney} from './transfer/SendMoney';
import {UpiPayment} from './upi/UpiPayment';

/** No screen that can be reached from the dashboard opens payees, transfers or the sweep-in. */
export const routes: RouteTable<SelfServiceRoutes> = {
  // After a sweep-in an older dashboard lies below, already past its passcode. So going back must close the host.
  Dashboard: {title: RouteConst.VerifyPasscode, closesHost: true, screen: () => Dashboard},
  ProfileScreen: {title: RouteConst.VerifyPasscode, screen: () => ProfileScreen},
  ManageBeneficiary: {title: RouteConst.Manage_Beneficiary, screen: () => ManageBeneficiaries},
  ValidateUserData: {title: Cont.ResetPasscode, screen: () => ValidateUserData},
  ResetPasscode: {title: Cont.SetPasscode, screen: () => ResetPasscode},
  OtpValidationScreen: {title: Cont.ResetPasscode, screen: () => OtpValidationScreen},
  SendMoney: {title: RouteConst.Send_Money, screen: () => SendMoney},
  EnterAmount: {title: RouteConst.Send_Money, screen: () => EnterAmount},
  FinalScreen: {title: RouteConst.Send_Money, screen: () => FinalScreen},
  AddBeneficiary: {title: Cont.Add_Beneficiary, screen: () => AddBeneficiary},
  SweepIn: {title: RouteConst.Sweep_In, screen: () => SweepIn},
  SweepResult: {title: RouteConst.Sweep_In, screen: () => SweepResult},
  TransactionHistory: {title: RouteConst.VerifyPasscode, screen: () => TransactionHistory},
  UpiPayment: {title: RouteConst.Upi_Payment, screen: () => UpiPayment},
};
