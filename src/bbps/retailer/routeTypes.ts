import type {NativeStackNavigationProp} from '@react-navigation/native-stack';
import type {MyBillsParams} from '@/bbps/common/landing/MyBills';
import type {AmountEntryParams, BillDetailsParams, OptionListRoute} from '@/bbps/common/routeTypes';
import type {Payload} from '@/host/bankRequest';
import type {StackScreenProps} from '@/shared/navigation/routeTable';

export type RetailerRoutes = OptionListRoute & {
  /** `VTMPayBillStack` sets `mspscreen` for the form of a subscription, and `mspBiller` to its biller. */
  VTMPayBillHomeComponent: {subCategory?: string; mspscreen?: boolean; mspBiller?: string};
  FetchBillComponent: BillDetailsParams & {
    biller?: unknown;
    paymentChannel?: string;
    /** The amount entry has fetched the fees already, and gives them in `ccfData`. */
    ccfValue?: boolean;
    ccfData?: Payload;
  };
  EnterAmountComponent: AmountEntryParams & {
    /** With any text the amount is reset whenever the screen is shown. With a number other than 0 it has fees. */
    ccfValue?: string;
    paymentChannel?: string;
  };
  VTMUtilityComponent: undefined;
  CarouselComponent: Pick<MyBillsParams, 'categoryResponseList'>;
  VTMMyBillsComponent: MyBillsParams | undefined;
  BBPSOnboardingComponent: undefined;
};

export type RetailerScreenProps<Name extends keyof RetailerRoutes> = StackScreenProps<RetailerRoutes, Name>;

export type RetailerNavigation = Pick<NativeStackNavigationProp<RetailerRoutes>, 'navigate'>;
