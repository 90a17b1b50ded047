import type {RouteTable} from '../../shared/navigation/routeTable';

export type RetailerRoutes = {
  VTMUtilityComponent: undefined;
  BBPSOnboardingComponent: undefined;
  VTMPayBillHomeComponent: {subCategory?: string; mspscreen?: boolean; mspBiller?: string};
};

export const routes: RouteTable<RetailerRoutes> = {
  VTMUtilityComponent: {title: 'UTILITY PAYMENTS - BBPS', closesHost: true},
  BBPSOnboardingComponent: {},
  VTMPayBillHomeComponent: {title: 'UTILITY PAYMENTS - BBPS', closesHost: true},
};
