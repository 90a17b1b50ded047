import type {BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import type {BillChoice, FieldDescriptor} from './FieldDescriptor';

/** Where the forms of the two editions differ. */
export interface FormRules {
  fetchDropdownFields(path: string): Promise<BridgeResult<ResponseEnvelope<{fields: FieldDescriptor[]}>>>;
  /** Whether a dropdown loses its choice when one above it has `changed`. */
  forgets(dropdown: FieldDescriptor, changed: FieldDescriptor): boolean;
  /** What a chosen option adds to the payload. */
  flags: ('isDirectPay' | 'isValidateAndPay')[];
  /** What the payload holds of the chosen bill. */
  sentOf(bill: BillChoice): unknown;
  /** Makes whole rupees of an amount that the bank has filled in. */
  wholeAmount(preset: string): string;
  /** What stands before the value of a row that has a prefix. */
  prefixFor(valuePrefix: string): string;
  /** How a dropdown shows the text of its choice. */
  choiceText(text: string): string;
  /** Whether a dropdown that appears without a choice may open its list by itself. */
  mayOpenList(): Promise<boolean>;
}
