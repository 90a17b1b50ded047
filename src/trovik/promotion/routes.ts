import type {Routes} from '../core/navigation/routeTypes';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    FseProfileDetails: undefined;
    DistributorOfficeDetails: undefined;
    FseSummary: undefined;
    FseAuthentication: undefined;
    FseOnboardingSuccess: undefined;
  }
}

export const promotionRoutes = {
  FseProfileDetails: {header: 'feature', title: 'Profile Details'},
  DistributorOfficeDetails: {header: 'feature', title: 'Distributor Office Details'},
  FseSummary: {header: 'feature', title: 'Summary'},
  FseAuthentication: {header: 'feature', title: 'FSE Authentication'},
  FseOnboardingSuccess: {header: 'feature', title: 'Congratulations!'},
} satisfies Routes;
