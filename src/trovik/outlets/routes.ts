import type {OutletSummaryParams} from '@/trovik/common/outlet/outletSummary';
import type {RetailerProfileParams} from '@/trovik/common/outlet/retailers';
import type {Routes} from '@/trovik/core/navigation/routeTypes';
import type {UserProfile} from '@/trovik/core/state/areas/session';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MyActivity} from './activity/MyActivity';
import {FetchOutletSummary} from './FetchOutletSummary';
import {MyOutlets} from './MyOutlets';
import {MyOutletsDetails} from './MyOutletsDetails';
import {MyProfile} from './MyProfile';
import {OutletBusinessSummary} from './OutletBusinessSummary';
import {RetailerProfileDetails} from './profile/RetailerProfileDetails';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    MyOutlets: undefined;
    RetailerProfileDetails: RetailerProfileParams;
    MyOutletsDetails: undefined;
    fetchoutletsummary: undefined;
    outletbusinesssummary: OutletSummaryParams | undefined;
    MyActivity: undefined;
    MyProfile: undefined;
  }
}

/** Agents of the metro visit stations instead of outlets. */
const isOfMetro = (user: UserProfile | null) => user?.category === 'TVK';

export const outletListRoutes = {
  MyOutlets: {
    header: 'feature',
    title: user => (isOfMetro(user) ? CommonConst.METRO_STATIONS_LABEL : 'View My Outlets'),
    screen: () => MyOutlets,
  },
} satisfies Routes;

/** The details of one outlet, which several lists open. */
export const outletRoutes = {
  RetailerProfileDetails: {header: 'none', hidesTabs: 'whileShown', screen: () => RetailerProfileDetails},
  MyOutletsDetails: {
    header: 'feature',
    title: user => (isOfMetro(user) ? 'Metro Station' : 'View My Outlet'),
    screen: () => MyOutletsDetails,
  },
} satisfies Routes;

export const summaryRoutes = {
  fetchoutletsummary: {
    header: 'feature',
    title: () => CommonConst.BUSINESS_OUTLET_SUMMERY,
    screen: () => FetchOutletSummary,
  },
  outletbusinesssummary: {
    header: 'feature',
    title: () => CommonConst.BUSINESS_OUTLET_SUMMERY,
    screen: () => OutletBusinessSummary,
  },
} satisfies Routes;

export const activityRoutes = {
  MyActivity: {
    header: 'feature',
    title: 'My Activities',
    hidesTabs: 'whileShown',
    screen: () => MyActivity,
  },
} satisfies Routes;

export const myProfileRoutes = {
  MyProfile: {header: 'menu', screen: () => MyProfile},
} satisfies Routes;
