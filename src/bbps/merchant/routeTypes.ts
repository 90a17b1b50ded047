import type {NativeStackNavigationProp} from '@react-navigation/native-stack';
import type {MyBillsParams} from '@/bbps/common/landing/MyBills';
import type {AmountEntryParams, BillDetailsParams, OptionListRoute} from '@/bbps/common/routes';
import type {StackScreenProps} from '@/shared/navigation/routeTable';

/** The stack gives every route the host's screen data, as parsed. */
interface Launched {
  screenProps?: unknown;
}

export type MerchantRoutes = OptionListRoute & {
  VTMPayBillHomeComponent: (Launched & {title?: string}) | undefined;
  FetchBillComponent: BillDetailsParams;
  EnterAmountComponent: AmountEntryParams;
  VTMUtilityComponent: Launched | undefined;
  CarouselComponent: Launched & Pick<MyBillsParams, 'categoryResponseList'>;
  VTMMyBillsComponent: (Launched & MyBillsParams) | undefined;
  BBPSOnboardingComponent: Launched | undefined;
  TransactionHistoryComponent: Launched | undefined;
};

export type MerchantScreenProps<Name extends keyof MerchantRoutes> = StackScreenProps<MerchantRoutes, Name>;

export type MerchantNavigation = Pick<NativeStackNavigationProp<MerchantRoutes>, 'navigate'>;
