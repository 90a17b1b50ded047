// An outlet's business: all of it for the summary, or one category for the KPI dashboard.

import {outletCategory} from './kpis';
import {OUTLETS} from './numbers';
import {outletOf} from './replies/outlets';
import {ok, type Reply} from './reply';
import type {BankRequest} from './request';

/**
 * All arguments are strings, so the compiler won't notice swapped columns. The growth is not
 * calculated but written to fit `lmtd` and `mtd`: from 60k to 48k is -20%. Change them together.
 */
const kpi = (
  baseKpiName: string,
  m2: string,
  m1: string,
  lmtd: string,
  mtd: string,
  growthPercentage: string,
) => ({
  baseKpiName,
  m2,
  m1,
  lmtd,
  mtd,
  growthPercentage,
});

const banking = {
  baseKpiCategoryName: 'Banking',
  baseCategoryLastUpdatedTime: '12 Dec 2026, 06:00 AM',
  baseCategoryValueType: 'Values in ₹',
  outletSummaryKpiDataList: [
    kpi('Cash withdrawal (Aadhaar enabled payment)', '90k', '1.2L', '60k', '48k', '-20%'),
    kpi('Money transfer', '4.9Cr', '5Cr', '2.1Cr', '2.4Cr', '+14.3%'),
    kpi('Savings accounts', '5', '5', '3', '3', '0%'),
  ],
};
/**
 * Serves both the retailer's and the merchant's part of the summary. Unlike `banking`, it has no
 * time of the last update.
 */
const payments = {
  baseKpiCategoryName: 'Payments and recharges',
  baseCategoryValueType: 'Number of transactions',
  outletSummaryKpiDataList: [
    kpi('Mobile recharge', '210', '180', '95', '110', '+15.8%'),
    kpi('Bill payment', '32', '41', '20', '12', '-40%'),
  ],
};
/**
 * A category with no figures at all, as opposed to one that is left out.
 */
const insurance = {baseKpiCategoryName: 'Insurance', outletSummaryKpiDataList: []};

/**
 * The unregistered number is checked first, so it gets the 404 even when a category is asked for.
 * The full summary has an entry for each of the two outlet types: the retailer's has its
 * categories whatever the number, while the merchant's has a message instead unless `outletOf`
 * says 'MER'.
 */
export function outletSummary({body: {outletNumber, kpiCategory}}: BankRequest): Reply {
  if (outletNumber === OUTLETS.none) {
    return {status: 404, body: {status: 404, message: 'No outlet is registered with this number'}};
  }
  // A missing or empty category falls through to the full summary. The figures here are worked out
  // from the outlet's number, whereas those of the summary are the same for each outlet.
  if (kpiCategory) return ok(outletCategory(outletNumber, kpiCategory));
  return ok({
    outletSummaryOutletDetailDataList: [
      {outletType: 'RET', outletSummaryCategoryList: [banking, payments, insurance]},
      outletOf(outletNumber).outletType === 'MER'
        ? {outletType: 'MER', outletSummaryCategoryList: [payments]}
        : {outletType: 'MER', message: 'This outlet is not registered as a merchant'},
    ],
  });
}
