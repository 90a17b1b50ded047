import type {OutletSummary} from '@/trovik/common/outlet/outletSummary';
import {type RetailerRecord, toProfileParams} from '@/trovik/common/outlet/retailers';
import type {OutletRecord} from '@/trovik/core/state/areas/outlets';
import {initialState} from '@/trovik/core/state/state';
import type * as rows from '@/trovik/outlets/routes';
import {AGENTS, OUTLETS} from '../../bank/numbers';
import {replyTo, type Scenes} from '../scene';

const outletNo = OUTLETS.retailer;

const retailer = replyTo<{data: RetailerRecord}>('/task-management/v1/retailer/details', {
  retailerMsisdn: outletNo,
});
const figures = replyTo<OutletSummary>('/app-services/v1/fetch-outlet-summary', {outletNumber: outletNo});
const found = replyTo<{data: {outletDetails: OutletRecord[]}}>(
  '/app-services/v1/details/promoter/searchOutlet',
  {
    outletNo,
    isOutletDetails: true,
  },
);

type Rows = typeof rows.outletListRoutes &
  typeof rows.outletRoutes &
  typeof rows.summaryRoutes &
  typeof rows.activityRoutes &
  typeof rows.myProfileRoutes;

export const outlets: Scenes<Rows> = {
  MyOutlets: {},
  'MyOutlets:none': {mobileNo: AGENTS.serviceExecutive},
  MyOutletsDetails: {
    from: 'MyOutlets',
    state: {outletSection: {...initialState.outletSection, outletDetails: found.data.outletDetails[0]}},
  },
  RetailerProfileDetails: {params: toProfileParams('MyOutlets', retailer.data)},
  fetchoutletsummary: {},
  outletbusinesssummary: {params: {MobileNo: outletNo, OutletBusinessDetails: figures}},
  MyActivity: {},
  MyProfile: {},
};
