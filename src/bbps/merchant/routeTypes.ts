import type {NativeStackNavigationProp} from '@react-navigation/native-stack';
import type {MyBillsParams} from '@/bbps/common/landing/MyBills';
import type {AmountEntryParams, BillDetailsParams, OptionListRoute} from '@/bbps/common/routeTypes';
import type {StackScreenProps} from '@/shared/navigation/routeTable';

/** `PayBillStack` gives every route the host's parsed screen data. */
interface ScreenDataParams {
  screenProps?: unknown;
}

export type MerchantRoutes = OptionListRoute & {
  VTMPayBillHomeComponent: ScreenDataParams | undefined;
  FetchBillComponent: BillDetailsParams;
  EnterAmountComponent: AmountEntryParams;
  VTMUtilityComponent: ScreenDataParams | undefined;
  CarouselComponent: ScreenDataParams & Pick<MyBillsParams, 'categoryResponseList'>;
  VTMMyBillsComponent: (ScreenDataParams & MyBillsParams) | undefined;
  BBPSOnboardingComponent: ScreenDataParams | undefined;
  TransactionHistoryComponent: ScreenDataParams | undefined;
};

export type MerchantScreenProps<Name extends keyof MerchantRoutes> = StackScreenProps<MerchantRoutes, Name>;

export type MerchantNavigation = Pick<NativeStackNavigationProp<MerchantRoutes>, 'navigate'>;
