import type {RouteTable} from '../../shared/navigation/routeTable';

/** The host's screen data, as parsed. */
type Launched = {screenProps?: unknown} | undefined;

export type MerchantRoutes = {
  VTMPayBillHomeComponent: Launched;
  VTMUtilityComponent: Launched;
  BBPSOnboardingComponent: Launched;
  TransactionHistoryComponent: Launched;
};

export const routes: RouteTable<MerchantRoutes> = {
  VTMPayBillHomeComponent: {title: '', closesHost: true},
  VTMUtilityComponent: {title: 'Pay Bills', closesHost: true},
  BBPSOnboardingComponent: {},
  TransactionHistoryComponent: {},
};
