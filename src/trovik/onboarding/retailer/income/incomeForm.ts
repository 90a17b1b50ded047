// The values of the income step, and how a choice changes the others.
import {readFigure} from '@/shared/readFigure';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

export interface IncomeSlab {
  incomeSlabId: string | number;
  incomeSlabDesc: string;
  /** Rupees a year. */
  maxValue: number | string;
}

const blankPan = {panName: '', pan: '', dateOfBirth: '', fatherName: '', gstin: ''};

export const blankIncome = {
  /** Missing while the picker says "Select". */
  agricultural: undefined as IncomeSlab | undefined,
  other: undefined as IncomeSlab | undefined,
  hasPan: true,
  hasAppliedPan: false,
  isForm60: false,
  showForm60: true,
  ...blankPan,
  ackNumber: '',
  ackDate: '',
};

export type Income = typeof blankIncome;
export type SlabName = 'agricultural' | 'other';

/** Whether Form 60 can replace a PAN. */
export const isLow = ({agricultural, other}: Income) =>
  readFigure(agricultural?.maxValue ?? 0) + readFigure(other?.maxValue ?? 0) < OnboardingConst.PAN_THRESHOLD;

export function withSlab(
  income: Income,
  name: SlabName,
  slab: IncomeSlab | undefined,
  panMandatory: boolean,
): Income {
  const chosen = {...income, [name]: slab};
  if (!slab) return chosen;
  const showForm60 = isLow(chosen);
  return {...chosen, hasPan: panMandatory || !showForm60, isForm60: false, hasAppliedPan: false, showForm60};
}

export const withPanToggled = (income: Income): Income => ({
  ...income,
  ...blankPan,
  hasPan: !income.hasPan,
  hasAppliedPan: false,
  showForm60: isLow(income),
});

/** PAN fields that a low income has hidden keep their texts, in case they show again, but count as empty. */
export const asShown = (income: Income): Income => (income.hasPan ? income : {...income, ...blankPan});
