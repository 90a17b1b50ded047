// The parameters of the screens that both editions have. They may include a lock or a callback, since the navigation's
// state is never stored.
import type {Payload} from '@/host/bankRequest';
import type {DropdownOption, FieldDescriptor} from './form/FieldDescriptor';
import type {PaymentLock} from './payment/usePaymentLock';

export interface BillDetailsParams {
  fieldList: FieldDescriptor[];
  /** The lock of the amount entry that has opened this screen: both pay the same bill. */
  lock?: PaymentLock;
}

export interface AmountEntryParams {
  enterAmountList: FieldDescriptor[];
  /** Values for the payment, from the screen before. */
  payload: Payload;
  /** The lock of the bill details that have opened this screen: both pay the same bill. */
  lock?: PaymentLock;
}

export interface OptionListParams {
  dropdownData: FieldDescriptor;
  /** Called with the position of the tapped option in the dropdown. */
  onGoBack: (position: number) => void;
  /** If there are any, only these options are offered. */
  mspData?: DropdownOption[];
}

export type OptionListRoute = {SearchListViewComponent: OptionListParams};
