import {optionListRoute} from '@/bbps/common/form/optionListRoute';
import {texts} from '@/bbps/common/texts';
import type {RouteTable} from '@/shared/navigation/routeTable';
import {TransactionHistoryComponent} from './history/TransactionHistoryComponent';
import {VTMMyBillsComponent} from './landing/VTMMyBillsComponent';
import {VTMUtilityComponent} from './landing/VTMUtilityComponent';
import {EnterAmountComponent} from './payment/EnterAmountComponent';
import {FetchBillComponent} from './payment/FetchBillComponent';
import {BBPSOnboardingComponent} from './rights/BBPSOnboardingComponent';
import type {MerchantRoutes} from './routeTypes';
import {VTMPayBillHomeComponent} from './VTMPayBillHomeComponent';

export const routes: RouteTable<MerchantRoutes> = {
  // The screen sets its title, as the bank names the category.
  VTMPayBillHomeComponent: {title: '', closesHost: true, screen: () => VTMPayBillHomeComponent},
  FetchBillComponent: {title: texts.BillDetails, screen: () => FetchBillComponent},
  EnterAmountComponent: {title: texts.EnterAmount, screen: () => EnterAmountComponent},
  SearchListViewComponent: optionListRoute,
  VTMUtilityComponent: {title: 'Pay Bills', closesHost: true, screen: () => VTMUtilityComponent},
  CarouselComponent: {title: 'Pay Bills', screen: () => VTMMyBillsComponent},
  VTMMyBillsComponent: {title: 'My Bills', screen: () => VTMMyBillsComponent},
  BBPSOnboardingComponent: {closesHost: true, screen: () => BBPSOnboardingComponent},
  TransactionHistoryComponent: {closesHost: true, screen: () => TransactionHistoryComponent},
};
