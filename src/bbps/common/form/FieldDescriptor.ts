// The fields of a form as the bank describes them, for biller forms and bills alike. Numbers may come as texts.
import {asText, fromJson, recordsIn} from '@/shared/asSent';

type Figure = number | string;

export interface DropdownOption {
  code: Figure;
  /** What is shown. */
  value: string;
  iconUrl?: string;
  /** "1": paid without a bill. */
  isDirectPay?: string;
  /** "1": the bill is validated, not fetched. */
  isValidateAndPay?: string;
  /** Field ids joined by commas: once this option is chosen, only these fields follow the dropdown. */
  dependencies?: string;
}

export interface BillChoice {
  duration?: string;
  billAmount?: Figure;
}

interface Rule {
  value?: Figure;
  errorMessage?: string;
}

export type FieldValidations = Partial<
  Record<'minLength' | 'maxLength' | 'fixedLength' | 'regex' | 'minValue' | 'maxvalue', Rule>
>;

export const FieldType = {
  dropDown: 'DD',
  alphaNumeric: 'AN',
  numeric: 'N',
  /** A label and its value. */
  leftRight: 'LV',
  button: 'B',
  /** One of several bills. */
  radioButton: 'WBC',
} as const;

export interface FieldDescriptor {
  fieldId?: Figure;
  type: string;
  label?: string;
  /** Its name in the payload. */
  apiKey?: string;
  /** A dropdown has its options here, a list of bills their JSON text. */
  value?: Figure | DropdownOption[] | null;
  /** "1": the field is shown. A hidden field isn't checked, but it is sent. */
  isVisible?: string;
  dispOrder?: Figure;
  level?: Figure;
  /** Only for a dropdown: the start of the path of the fields that depend on its choice. */
  cta?: string;
  validations?: FieldValidations | null;
  valuePrefix?: string;
  subCategory?: string;

  // Only the app sets the members below.
  selectedValue?: DropdownOption;
  errorMessageValue?: string;
  /** The user has typed the value: it isn't the bank's preset. */
  isTyped?: boolean;
  /** A fee, which is shown with the bill but never sent. */
  isFee?: boolean;
}

export const isShown = (field: FieldDescriptor) => field.isVisible === '1';

export const isAmount = (field: FieldDescriptor) => field.apiKey === 'billAmount';

export const isTextField = ({type}: FieldDescriptor) =>
  type === FieldType.alphaNumeric || type === FieldType.numeric;

export const textOf = ({value}: FieldDescriptor) => asText(value);

export const optionsOf = ({value}: FieldDescriptor) => (typeof value === 'object' ? recordsIn(value) : []);

export const billsOf = (field: FieldDescriptor) => recordsIn(fromJson<BillChoice[]>(textOf(field)));

/** Reads a yes or no that the bank tells the app in a hidden field. */
export const saysYes = (fields: FieldDescriptor[], apiKey: 'skipFetch' | 'isZeroAmount') =>
  fields.some(field => field.apiKey === apiKey && textOf(field) === '1');

/** The whole number at the start of a figure, or NaN: 12.9 gives 12. */
export const wholeOf = (figure: unknown) => Number.parseInt(String(figure), 10);
