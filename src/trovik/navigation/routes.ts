// Which stack has which of the features' routes. A stack opens with its first route.

import {attendanceRoutes} from '@/trovik/attendance/routes';
import {authRoutes} from '@/trovik/auth/routes';
import type {RouteName, Routes} from '@/trovik/core/navigation/routeTypes';
import {deviceRoutes} from '@/trovik/devices/routes';
import {homeRoutes, pageRoutes} from '@/trovik/home/routes';
import {marketViewRoutes} from '@/trovik/marketview/routes';
import {captureRoutes} from '@/trovik/onboarding/common/routes';
import {currentAccountRoutes} from '@/trovik/onboarding/currentaccount/routes';
import {distributorRoutes} from '@/trovik/onboarding/distributor/routes';
import {retailerRoutes} from '@/trovik/onboarding/retailer/routes';
import {
  activityRoutes,
  myProfileRoutes,
  outletListRoutes,
  outletRoutes,
  summaryRoutes,
} from '@/trovik/outlets/routes';
import {promotionRoutes} from '@/trovik/promotion/routes';
import {rekycRoutes} from '@/trovik/rekyc/routes';
import {teamRoutes} from '@/trovik/team/routes';

/** The routes before the sign-in. */
export const signedOutRoutes = {...authRoutes, ...captureRoutes} satisfies Routes;

/** These routes are in every tab where a visit can start, so that it stays there. */
const visitRoutes = {...attendanceRoutes, ...summaryRoutes} satisfies Routes;

/** The routes inside the tabs. Each tab has a stack of its own, and must not have the name of a route. */
export const tabRoutes = {
  Home: {
    ...homeRoutes,
    ...visitRoutes,
    ...myProfileRoutes,
    CheckIn: {...visitRoutes.CheckIn, header: 'large'},
    MerchantDetails: {...visitRoutes.MerchantDetails, header: 'large'},
    PhotoGuidelines: {...visitRoutes.PhotoGuidelines, header: 'large'},
  },
  Outlets: {...outletListRoutes, ...outletRoutes, ...visitRoutes},
  MerchantOutlets: {...marketViewRoutes, ...outletRoutes, ...visitRoutes},
  Activities: activityRoutes,
} satisfies Record<string, Routes>;

/** These screens cover the tabs. */
export const appRoutes = {
  ...pageRoutes,
  ...captureRoutes,
  ...retailerRoutes,
  ...distributorRoutes,
  ...currentAccountRoutes,
  ...rekycRoutes,
  ...promotionRoutes,
  ...teamRoutes,
  ...deviceRoutes,
  RetailerProfileDetails: {header: 'none', screen: outletRoutes.RetailerProfileDetails.screen},
} satisfies Routes;

type NamesIn<Stack> = Stack extends unknown ? keyof Stack : never;
type Stacks = typeof signedOutRoutes | typeof appRoutes | (typeof tabRoutes)[keyof typeof tabRoutes];
type AllInStacks<Declared extends NamesIn<Stacks> | 'appTabs'> = Declared;

/** Doesn't compile if a feature declares a route that is in no stack. */
export type RouteInSomeStack = AllInStacks<RouteName>;
