// Made-up figures. The same question always gets the same ones.

export const kpisOfCategory: Record<string, string[]> = {
  'Savings Accounts': ['Accounts opened', 'Accounts funded within seven days of opening'],
  'Throughput Business': ['Money transfer', 'Cash withdrawal', 'Bill payment'],
  Insurance: [],
};

/**
 * An empty list and a missing key differ in `outletCategory`: 'Insurance' gives an empty KPI list,
 * while a name that isn't here leaves the list undefined.
 */
export const kpisOfOutlets: Record<string, string[]> = {
  Banking: ['Money transfer', 'Cash withdrawal'],
  Recharges: ['Mobile recharge'],
  Insurance: [],
};

/**
 * Hashes the joined question to a whole number from 100 to 986. For the question 1, the text is
 * '1' with code 49, so (7 * 31 + 49) % 887 = 266, and the result is 366.
 */
const amountOf = (...question: unknown[]) =>
  100 + [...question.join()].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 887, 7);

export function figuresOf(...question: unknown[]) {
  // The column number goes first into the hash, so the six figures of one question are worked out
  // from different texts.
  const [today, ftd, m2, m1, lmtd, mtd] = [1, 2, 3, 4, 5, 6].map(column => amountOf(column, ...question));
  // `lmtd` is at least 100, so this never divides by zero. With 370 and 371 the growth rounds to 0
  // and is shown as '0%', without a plus sign.
  const growth = Math.round((mtd / lmtd - 1) * 100);
  const lakhs = (amount: number) => `${(amount / 10).toFixed(1)}L`;
  return {
    today: String(today),
    ftd: String(ftd),
    m2: lakhs(m2),
    m1: lakhs(m1),
    lmtd: lakhs(lmtd),
    mtd: lakhs(mtd),
    growthPercentage: `${growth > 0 ? '+' : ''}${growth}%`,
  };
}

/** One category of an outlet's summary. */
export const outletCategory = (outletNumber: string, baseKpiCategoryName: string) => ({
  baseKpiCategoryName,
  baseCategoryLastUpdatedTime: '12 Dec 2026,06:00 AM',
  outletSummaryKpiDataList: kpisOfOutlets[baseKpiCategoryName]?.map(baseKpiName => ({
    baseKpiName,
    ...figuresOf(outletNumber, baseKpiName),
  })),
});
