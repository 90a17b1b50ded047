import {isEmpty} from '@/trovik/core/validators';
import {chosen, filled} from '@/trovik/onboarding/common/form/checks';
import type {Check} from '@/trovik/onboarding/common/form/form';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

export const blankDeposit = {
  securityType: '',
  amount: '',
  waiverReason: '',
  senderName: '',
  txnId: '',
  paymentMode: '',
  /** Id of the registered proof, and why the bank rejected it. */
  docId: '',
  reason: '',
};

export type Deposit = typeof blankDeposit;

export interface DepositValues extends Deposit {
  /** The photos of a new proof. */
  photos: readonly string[];
}

export const waiverReasons: OptionRow[] = [
  'Competition Partner',
  'Potential Area/Partner',
  'Subscription Partner',
  'Bulk Device Primary',
  'Bank Presence',
  'Others',
].map(value => ({value}));

interface SecurityRules {
  /** Nothing is paid: there is no amount, sender, reference or mode of payment. */
  isFree?: boolean;
  fixedAmount?: string;
  needsReason?: boolean;
  /** Sender, reference and mode of payment must be filled in. */
  needsPayment?: boolean;
}

const securityRules: Partial<Record<string, SecurityRules>> = {
  [text.MOBILITY]: {isFree: true},
  [text.NON_MOBILITY]: {fixedAmount: '10000', needsPayment: true},
  [text.WAIVER]: {needsReason: true},
};

/** The server's list may hold other types. They need an amount only. */
export const rulesOf = (securityType: string) => securityRules[securityType] ?? {};

export function depositChecks(securityType: string): Check<DepositValues>[] {
  const {isFree, needsReason, needsPayment} = rulesOf(securityType);
  const payment = [
    filled('senderName', text.ENTER_SENDER_NAME),
    filled('txnId', text.ENTER_RRN_UTR),
    chosen('paymentMode', text.SELECT_MODE_OF_PAYMENT),
  ];
  return [
    chosen('securityType', text.SELECT_SECURITY_TYPE),
    ...(isFree ? [] : [filled('amount', text.ENTER_SECURITY_AMOUNT)]),
    ...(needsReason ? [chosen('waiverReason', text.SELECT_REASON)] : []),
    ...(needsPayment ? payment : []),
    // A registered proof is enough, even a rejected one.
    ['photos', ({docId, photos}) => isEmpty(docId) && photos.length === 0, text.ADD_SECURITY_IMAGES],
  ];
}
