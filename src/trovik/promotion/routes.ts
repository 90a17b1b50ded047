import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {FseAuthentication} from './authentication/FseAuthentication';
import {UpgradeDisScreen} from './distributor/UpgradeDis';
import {DistributorOfficeDetails} from './office/DistributorOfficeDetails';
import {FseProfileDetails} from './profile/FseProfileDetails';
import {FseOnboardingSuccess} from './success/FseOnboardingSuccess';
import {FseSummary} from './summary/FseSummary';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    FseProfileDetails: undefined;
    DistributorOfficeDetails: undefined;
    FseSummary: undefined;
    FseAuthentication: undefined;
    FseOnboardingSuccess: undefined;
    UpgradeDist: undefined;
  }
}

export const promotionRoutes = {
  FseProfileDetails: {header: 'feature', title: () => text.PROFILE_DETAILS, screen: () => FseProfileDetails},
  DistributorOfficeDetails: {
    header: 'feature',
    title: () => text.DISTRIBUTOR_OFFICE_DETAILS,
    screen: () => DistributorOfficeDetails,
  },
  FseSummary: {header: 'feature', title: () => text.TITLE_SUMMARY, screen: () => FseSummary},
  FseAuthentication: {header: 'feature', title: 'FSE Authentication', screen: () => FseAuthentication},
  FseOnboardingSuccess: {header: 'feature', title: 'Congratulations!', screen: () => FseOnboardingSuccess},
  UpgradeDist: {header: 'feature', title: 'Upgrade to Distributor', screen: () => UpgradeDisScreen},
} satisfies Routes;
