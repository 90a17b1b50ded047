import type {BusinessProfile} from '@/trovik/core/state/areas/currentAccountDetails';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {Cont} from '../common/tables/Cont';

export const LISTS = [
  'natureOfBusiness',
  'annualTurnover',
  'annualIncome',
  'netWorth',
  'occupation',
  'sourceOfFunds',
  'transactionType',
  'expectedCreditAndDebit',
  'officeOwnership',
] as const;

export type ListName = (typeof LISTS)[number];
export type Lists = Record<ListName, string[]>;

export interface BusinessValues extends Required<BusinessProfile> {
  /** What is typed for the choice "others". */
  otherNature: string;
  otherSource: string;
}

export const blankBusiness: BusinessValues = {
  firmName: '',
  natureOfBusiness: '',
  annualIncome: '',
  netWorth: '',
  occupation: '',
  sourceOfFunds: '',
  transactionType: '',
  annualTurnover: '',
  expectedCreditAndDebit: '',
  officeOwnership: '',
  yearsInBusiness: '',
  emailId: '',
  otherNature: '',
  otherSource: '',
};

const MOST_YEARS = 30;

const detailCheck = (
  name: keyof BusinessValues,
  fails: (values: BusinessValues) => boolean,
): Check<BusinessValues> => [name, fails, Cont.ENTER_APPROPRIATE_DETAILS];

export const businessChecks = [
  ...LISTS.map(name => detailCheck(name, values => !values[name])),
  detailCheck('otherNature', values => values.natureOfBusiness === Cont.others && !values.otherNature),
  detailCheck('otherSource', values => values.sourceOfFunds === Cont.others && !values.otherSource),
  detailCheck(
    'yearsInBusiness',
    ({yearsInBusiness: years}) => !/^\d+$/.test(years) || Number(years) > MOST_YEARS,
  ),
];

/** True if the name is wrong: it needs two or more words, with at least five letters in all. */
export const shopNameValidation = ({firmName}: BusinessValues): boolean =>
  firmName.replace(/\s/g, '').length < 5 || !/^[a-z]+(\s+[a-z]+)+$/i.test(firmName.trim());

const HIGH_RISK: string[] = [Cont.armsDealer, Cont.jweller, Cont.bullionDealer, Cont.antiqueDealer];

export const isHighRisk = (natureOfBusiness: string) => HIGH_RISK.includes(natureOfBusiness);

/** The upper limit of a range: "5 to 25 Lakh" gives "25 lakh". The bank's lists differ in their capitals. */
function upperBound(range: string): string {
  const [unit, amount] = range.split(' ').reverse();
  return `${amount} ${unit.toLowerCase()}`;
}

/** The incomes that a turnover allows: all up to the last one with the same upper limit, or all if none has it. */
export function incomesWithin(turnover: string, incomes: string[]): string[] {
  const last = incomes.map(upperBound).lastIndexOf(upperBound(turnover));
  return last < 0 ? incomes : incomes.slice(0, last + 1);
}

const spelledOut = (choice: string, typed: string) =>
  choice === Cont.others ? `${choice},${typed}` : choice;

export const toProfile = ({
  otherNature,
  otherSource,
  emailId,
  ...values
}: BusinessValues): BusinessProfile => ({
  ...values,
  natureOfBusiness: spelledOut(values.natureOfBusiness, otherNature),
  sourceOfFunds: spelledOut(values.sourceOfFunds, otherSource),
  ...(emailId && {emailId}),
});
