import type {BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import type {BillChoice, FieldDescriptor} from './FieldDescriptor';

/** What differs between the forms of the two editions. */
export interface FormRules {
  fetchDropdownFields(path: string): Promise<BridgeResult<ResponseEnvelope<{fields: FieldDescriptor[]}>>>;
  /** Whether a dropdown loses its choice when one above it has `changed`. */
  losesChoice(dropdown: FieldDescriptor, changed: FieldDescriptor): boolean;
  /** The members of a chosen option that are added to the payload. */
  flags: ('isDirectPay' | 'isValidateAndPay')[];
  /** What is sent for the chosen bill, if there are several. */
  sentValueOf(bill: BillChoice): unknown;
  /** Turns an amount that the bank has filled in into whole rupees. */
  wholeAmount(preset: string): string;
  /** The text before a row's value, for a row that has a `valuePrefix`. */
  prefixFor(valuePrefix: string): string;
  /** How a dropdown shows the text of its choice. */
  choiceText(text: string): string;
  /** Whether a dropdown that appears without a choice may open its list by itself. */
  mayOpenList(): Promise<boolean>;
}
