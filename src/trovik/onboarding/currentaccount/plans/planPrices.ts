import {readFigure} from '@/shared/readFigure';
import {Cont} from '../common/tables/Cont';

export type Amount = string | number;

interface Plan {
  subscriptionType?: string;
  /** The fee of the yearly plan; for the monthly plan, the fee of the onboarding. */
  subscriptionAmt?: Amount;
}

export interface PlansRecord {
  gst?: Amount | null;
  monthlyMainCharge?: Amount | null;
  subscriptionPlans: (Plan | null)[];
}

export const subscriptionPlansDefault: Plan[] = [
  {subscriptionType: Cont.YEARLY, subscriptionAmt: Cont.yearlySubAmt},
];

export type PlanType = typeof Cont.YEARLY | typeof Cont.MONTHLY;
export type PlanPrices = ReturnType<typeof planPrices>;

const isPlanType = (type?: string): type is PlanType => type === Cont.YEARLY || type === Cont.MONTHLY;

function numberOr(builtIn: string, given?: Amount | null): number {
  const value = readFigure(given);
  return Number.isFinite(value) ? value : Number(builtIn);
}

const toPaise = (amount: number) => Math.round(amount * 100) / 100;
const gstCalculation = (amount: number, rate: number) => toPaise(amount + (amount * rate) / 100);

export function planPrices({gst, monthlyMainCharge, subscriptionPlans}: PlansRecord) {
  const amountOf = (type: PlanType) =>
    subscriptionPlans.filter(plan => plan?.subscriptionType === type).at(-1)?.subscriptionAmt;
  const yearlyFee = amountOf(Cont.YEARLY) ?? Cont.yearlySubAmt;
  const monthlyFee = gstCalculation(numberOr(Cont.monthlyCharge, monthlyMainCharge), numberOr(Cont.gst, gst));
  const twelveMonths = toPaise(monthlyFee * Cont.monthsCount);
  return {
    offered: [...new Set(subscriptionPlans.map(plan => plan?.subscriptionType).filter(isPlanType))],
    yearlyFee,
    onboardingFee: amountOf(Cont.MONTHLY) ?? Cont.onbFee,
    monthlyFee,
    twelveMonths,
    saving: toPaise(twelveMonths - numberOr(Cont.yearlySubAmt, yearlyFee)),
  };
}

/** An amount that the bank sent as a text is shown unchanged, any other whole or with two decimals. */
export const shownAmount = (amount: Amount): string =>
  typeof amount === 'string' || Number.isInteger(amount) ? String(amount) : amount.toFixed(2);
