import {optionListRoute} from '@/bbps/common/form/optionListRoute';
import {texts} from '@/bbps/common/texts';
import type {RouteTable} from '@/shared/navigation/routeTable';
import {Constants} from './Constants';
import {VTMMyBillsComponent} from './landing/VTMMyBillsComponent';
import {VTMUtilityComponent} from './landing/VTMUtilityComponent';
import {EnterAmountComponent} from './payment/EnterAmountComponent';
import {FetchBillComponent} from './payment/FetchBillComponent';
import {BBPSOnboardingComponent} from './rights/BBPSOnboardingComponent';
import type {RetailerRoutes} from './routeTypes';
import {VTMPayBillHomeComponent} from './VTMPayBillHomeComponent';

export const routes: RouteTable<RetailerRoutes> = {
  VTMPayBillHomeComponent: {
    title: Constants.utilityPayments,
    closesHost: true,
    screen: () => VTMPayBillHomeComponent,
  },
  FetchBillComponent: {title: texts.BillDetails, screen: () => FetchBillComponent},
  EnterAmountComponent: {title: texts.EnterAmount, screen: () => EnterAmountComponent},
  SearchListViewComponent: optionListRoute,
  VTMUtilityComponent: {
    title: Constants.utilityPayments,
    closesHost: true,
    screen: () => VTMUtilityComponent,
  },
  CarouselComponent: {title: 'Pay Bill', screen: () => VTMMyBillsComponent},
  VTMMyBillsComponent: {
    title: Constants.utilityPayments,
    closesHost: true,
    screen: () => VTMMyBillsComponent,
  },
  BBPSOnboardingComponent: {closesHost: true, screen: () => BBPSOnboardingComponent},
};
