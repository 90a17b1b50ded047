import type {RouteTable} from '../../shared/navigation/routeTable';
import {optionListRoute} from '../common/fields/optionListRoute';
import {texts} from '../common/texts';
import {EnterAmountComponent} from './EnterAmountComponent';
import {FetchBillComponent} from './FetchBillComponent';
import {launchValue} from './launchRecord';
import type {MerchantRoutes} from './routeTypes';
import {VTMPayBillHomeComponent} from './VTMPayBillHomeComponent';

export const routes: RouteTable<MerchantRoutes> = {
  VTMPayBillHomeComponent: {
    title: params => params?.title || (launchValue(params?.screenProps, 'subCategory') ?? ''),
    closesHost: true,
    screen: () => VTMPayBillHomeComponent,
  },
  FetchBillComponent: {title: texts.BillDetails, screen: () => FetchBillComponent},
  EnterAmountComponent: {title: texts.EnterAmount, screen: () => EnterAmountComponent},
  SearchListViewComponent: optionListRoute,
  VTMUtilityComponent: {title: 'Pay Bills', closesHost: true},
  CarouselComponent: {title: 'Pay Bills'},
  VTMMyBillsComponent: {title: 'My Bills'},
  BBPSOnboardingComponent: {},
  TransactionHistoryComponent: {},
};
