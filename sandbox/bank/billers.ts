// The billers of the simulated bank, their forms and their bills. Each biller plays one case.
import type {DropdownOption, FieldDescriptor} from '@/bbps/common/form/FieldDescriptor';

type More = Partial<FieldDescriptor>;

/**
 * `more` is spread last, so it can override each default, such as `level` or `isVisible`.
 * `dispOrder` is derived from `fieldId`, which means that renumbering a field also changes its
 * stated order.
 */
export const field = (
  fieldId: number,
  type: string,
  label: string,
  apiKey: string,
  more?: More,
): FieldDescriptor => ({
  fieldId,
  dispOrder: String(fieldId),
  level: '1',
  isVisible: '1',
  type,
  label,
  apiKey,
  ...more,
});

/**
 * The `apiKey` doubles as the label, as the field is marked invisible.
 */
export const hidden = (fieldId: number, apiKey: string, value: string, more?: More) =>
  field(fieldId, 'LV', apiKey, apiKey, {isVisible: '0', value, ...more});

/**
 * The key under which the choice is sent comes from the label: "Biller" becomes `biller`.
 * Rewording a label therefore renames the key.
 */
export const dropdown = (fieldId: number, label: string, options: DropdownOption[], more?: More) =>
  field(fieldId, 'DD', label, label.toLowerCase(), {value: options, ...more});

/**
 * The id 99 gives the button a higher `dispOrder` than the other fields defined here, which end at
 * 22.
 */
export const button = (label: string, more?: More) => field(99, 'B', label, '', more);

const rule = (value: number | string, errorMessage: string) => ({value, errorMessage});

const rupees = (fieldId: number, label: string, apiKey: string, value: string, more?: More) =>
  field(fieldId, 'LV', label, apiKey, {value, valuePrefix: '₹', ...more});

const amountRules = {
  minLength: rule(1, 'Please enter the amount'),
  minValue: rule(10, 'The least amount is ₹10'),
  maxLength: rule(7, ''),
};

const amount = (value: string) => rupees(10, 'Bill Amount', 'billAmount', value, {validations: amountRules});
const charge = rupees(11, 'Transaction Charge', 'txnCharge', '0');
const partial = hidden(20, 'isPartial', '1');

/**
 * The amounts are text, like the other bill amounts. The whole list travels as one JSON string in
 * the value of a single field.
 */
const quarters = [
  {duration: 'April to June', billAmount: '410'},
  {duration: 'July to September', billAmount: '920'},
  {duration: 'October to December', billAmount: '1330'},
];

/**
 * Extends the dropdown option, so one record describes both the line in the list and the bill
 * behind it. `billerChoice` takes the bill out before the option is sent.
 */
interface Biller extends DropdownOption {
  code: string;
  /** The rows of the bill that contain the amount. Missing: there is no bill. */
  bill?: FieldDescriptor[];
}

/**
 * Entries without `bill`, such as RING and SOLAR, make `billOf` return undefined. METER spreads an
 * `amount` row and then replaces its type, so the order inside that literal matters: with `type`
 * first, the row would stay `LV`.
 */
const delhi: Biller[] = [
  {code: 'CITY', value: 'City Power', bill: [amount('1249.50'), charge, partial]},
  {
    code: 'GRID',
    value: 'Northern Grid',
    bill: [
      field(10, 'WBC', 'Bill Amount', 'billAmount', {
        value: JSON.stringify(quarters),
        subCategory: 'ELECTRICITY',
      }),
      charge,
      partial,
    ],
  },
  {code: 'METER', value: 'Prepaid Meters', isValidateAndPay: '1', bill: [{...amount('500.00'), type: 'N'}]},
  {code: 'SOLAR', value: 'Solar Co-operative', isDirectPay: '1'},
  {
    code: 'TOPUP',
    value: 'Smart Top-up',
    bill: [
      {...amount('0'), label: 'Recharge Amount'},
      charge,
      rupees(12, 'Total Amount', 'totalAmount', '0', {
        isVisible: '0',
        validations: {maxvalue: rule(10000, 'Amount and fees may not exceed ₹10,000')},
      }),
      hidden(21, 'skipFetch', '1'),
      hidden(22, 'isZeroAmount', '1'),
    ],
  },
  {
    code: 'WORKS',
    value: 'Industrial Supply and Distribution Company of Outer Delhi',
    bill: [amount('62000')],
  },
  {code: 'RING', value: 'Ring Road Power'},
  {code: 'RIDGE', value: 'Ridge Electric', bill: [amount('780')]},
  {code: 'RIVER', value: 'Riverside Electric', bill: [amount('640')]},
];

/**
 * Goa is offered in `stateChoice` but has no entry here, so choosing it yields no dependent
 * fields.
 */
const byState: Record<string, Biller[]> = {
  DL: delhi,
  PB: [{code: 'CANAL', value: 'पंजाब नहर बिजली', bill: [amount('356')]}],
};

/**
 * A category listed here skips the choice of a state: its form starts with the billers.
 */
const byCategory: Record<string, Biller[]> = {
  GAS: [{code: 'PIPE', value: 'Piped Gas', bill: [amount('864'), partial]}],
  FASTAG: [{code: 'TOLL', value: 'Highway Tags', bill: [amount('300')]}],
  SUBSCRIPTION: [
    {code: 'COVER', value: 'Shop Cover', bill: [amount('199')]},
    {code: 'HEALTH', value: 'Family Health', bill: [amount('499')]},
  ],
};

const DEPENDENT_FIELDS = 'utl/frontend/dependentFields/';

/**
 * `bill` is dropped by the destructuring, while the rest of the record, with flags such as
 * `isDirectPay`, goes out with the option. The icon's address is built from the code.
 */
const billerChoice = (billers: Biller[]) =>
  dropdown(
    2,
    'Biller',
    billers.map(({bill: _, ...option}) => ({
      ...option,
      iconUrl: `https://assets.vantor.example/pictures/${option.code}.svg`,
    })),
    {level: '2', cta: DEPENDENT_FIELDS},
  );

const stateChoice = dropdown(
  1,
  'State',
  [
    {code: 'PB', value: 'Punjab'},
    {code: 'DL', value: 'Delhi'},
    {code: 'GA', value: 'Goa'},
  ],
  {cta: DEPENDENT_FIELDS},
);

const level = '3';

/**
 * These fields are the same for each biller. Their level 3 follows the state at level 1 and the
 * biller at level 2. The amount is sent invisible, but with its rules.
 */
const customerFields = [
  field(3, 'AN', 'Consumer Number', 'consumerNo', {
    level,
    validations: {minLength: rule(4, 'Please enter at least 4 characters'), maxLength: rule(12, '')},
  }),
  field(4, 'N', 'Customer Mobile Number', 'customerMobileNo', {
    level,
    validations: {
      minLength: rule(10, 'Please enter a mobile number of 10 digits'),
      fixedLength: rule(10, 'Please enter a mobile number of 10 digits'),
    },
  }),
  field(5, 'N', 'Amount', 'billAmount', {level, isVisible: '0', validations: amountRules}),
  button('Proceed', {level}),
];

/**
 * GAS gives the list with Piped Gas at once. A category that isn't a key of `byCategory` gives the
 * states, and `dependentsOf` then supplies the billers.
 */
export const formOf = (category: string) => [
  category in byCategory ? billerChoice(byCategory[category]) : stateChoice,
];

/** The fields that follow a choice. `criteria` is the code of a state, of a biller, or of both. */
export function dependentsOf(criteria: string): FieldDescriptor[] | undefined {
  // States are tested first, so a biller's code must not equal a state's code. `DL` ends here;
  // `DL-CITY` is no key of `byState` and goes on to the next line.
  if (criteria in byState) return [billerChoice(byState[criteria])];
  // The last part counts: `DL-CITY` and `CITY` both find City Power. An unknown code gives
  // undefined instead of the fields.
  return billerWith(criteria.split('-').at(-1)) && customerFields;
}

/**
 * Searches the billers of all states and categories together and returns the first match, so a
 * code must be unique across both tables. The strict comparison lets callers pass an unchecked
 * value: one that isn't text simply finds nothing.
 */
export const billerWith = (code: unknown) =>
  [...Object.values(byState), ...Object.values(byCategory)].flat().find(biller => biller.code === code);

/**
 * Returns undefined both for an unknown code and for a biller without a bill. The biller's own
 * rows go between the common rows, ids 1 to 6, and the button, which is why they are numbered from
 * 10. The code and the mobile number travel along as hidden fields. For CITY the bill number reads
 * `CITY-2041`.
 */
export function billOf(code: string, customerMobileNo = '9876543210', consumerNo = 'K1024') {
  const biller = billerWith(code);
  return (
    biller?.bill && [
      field(1, 'LV', 'Biller', 'billerName', {value: biller.value, subCategory: 'ELECTRICITY'}),
      field(2, 'LV', 'Customer Name', 'customerName', {value: 'Meera Nair'}),
      field(3, 'LV', 'Consumer Number', 'consumerNo', {value: consumerNo}),
      field(4, 'LV', 'Bill Number', 'billNumber', {value: `${code}-2041`}),
      hidden(5, 'biller', code),
      hidden(6, 'customerMobileNo', customerMobileNo),
      ...biller.bill,
      button('Pay Now'),
    ]
  );
}
