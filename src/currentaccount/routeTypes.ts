import type {NativeStackNavigationProp} from '@react-navigation/native-stack';
import type {StackScreenProps} from '@/shared/navigation/routeTable';
import type {Figure} from './state/customerProfile';

/** How a transfer or a sweep-in has ended. */
export type PaymentStatus = 'success' | 'pending' | 'failure';

export interface Payee {
  isWithinBank: boolean;
  Beneficiary_name: string;
  accountNo: string;
  ifscCode: string;
  mobileNo?: string;
  /** True for a saved payee. */
  isBeneficiary?: boolean;
  beneficiaryId?: string;
}

export interface TransferResult {
  status: PaymentStatus;
  amount: Figure;
  transactionId: string;
}

export interface SweepOutcome {
  tranStatus: PaymentStatus;
  txnId?: string;
}

/** Unless this is false, the screen begins with payees within the bank. */
type Side = {isWithinBank?: boolean} | undefined;

export type SelfServiceRoutes = {
  Dashboard: undefined;
  ProfileScreen: undefined;
  ManageBeneficiary: Side;
  ValidateUserData: undefined;
  /** The one-time code may be a parameter, because the navigation's state is never stored or logged. */
  ResetPasscode: {resetId?: string; otpCode: string};
  OtpValidationScreen: {resetId?: string};
  SendMoney: undefined;
  EnterAmount: Payee;
  FinalScreen: {payee: Payee} & TransferResult;
  AddBeneficiary: Side;
  SweepIn: undefined;
  SweepResult: {transactionDetails: SweepOutcome & {amount: string; name?: string}};
  TransactionHistory: undefined;
  UpiPayment: undefined;
};

export type ScreenProps<Name extends keyof SelfServiceRoutes> = StackScreenProps<SelfServiceRoutes, Name>;

export type Navigation = NativeStackNavigationProp<SelfServiceRoutes>;
