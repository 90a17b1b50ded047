// What the screens that both editions have are opened with. The navigation's state is never stored, so a lock or a
// callback may travel in it.
import type {Payload} from '@/host/bankRequest';
import type {DropdownOption, FieldDescriptor} from './form/FieldDescriptor';
import type {PaymentLock} from './payment/usePaymentLock';

export interface BillDetailsParams {
  fieldList: FieldDescriptor[];
  /** From an amount entry: both screens pay the same bill. */
  lock?: PaymentLock;
}

export interface AmountEntryParams {
  enterAmountList: FieldDescriptor[];
  /** What the opener has gathered for the payment. */
  payload: Payload;
  /** From the bill details: both screens pay the same bill. */
  lock?: PaymentLock;
}

export interface OptionListParams {
  dropdownData: FieldDescriptor;
  /** Is told the position of the tapped option in the dropdown. */
  onGoBack: (position: number) => void;
  /** If there are any, only these of its options are offered. */
  mspData?: DropdownOption[];
}

export type OptionListRoute = {SearchListViewComponent: OptionListParams};
