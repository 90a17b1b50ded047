import {act, fireEvent, screen} from '@testing-library/react-native';
import {navigationRef} from '@/currentaccount/navigationRef';
import {read, write} from '@/device/storage';
import {button, dropdown, field, hidden} from '~sandbox/bank/billers';
import {ok, type Replies, refuse} from '~sandbox/bank/reply';
import {
  currentRoute,
  type Edition,
  editions,
  MERCHANT,
  openForm,
  requestsTo,
  sentTo,
} from '~sandbox/testing/bills';
import {isLoading, openRoot} from '~sandbox/testing/openRoot';
import {pass, pressTwice, tap, type} from '~sandbox/testing/user';
import type {OptionListParams} from '../routeTypes';
import type {FieldDescriptor} from './FieldDescriptor';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const options = (...codes: string[]) => codes.map(code => ({code, value: code}));
const proceed = button('Proceed');
const fetched = () => sentTo('/fetchBill/');
const shown = (label: string) => screen.getByLabelText(label).props.value;
const rule = (value: string | number) => ({value, errorMessage: 'Not so'});

describe('a text field', () => {
  test.each<[FieldDescriptor['validations'], string, 'sent' | 'refused' | 'held back']>([
    [undefined, '', 'held back'],
    [{minLength: rule(3)}, '', 'refused'],
    [{minLength: rule('3')}, 'ab', 'refused'],
    [{fixedLength: rule(3)}, 'ab', 'refused'],
    [{regex: rule('\\d{3}')}, 'a123b', 'sent'],
    [{regex: rule('^\\d{3}$')}, 'a123b', 'refused'],
    [{regex: rule('^\\d+$')}, '123 ', 'sent'],
    [{regex: rule('^\\d+$')}, ' 12', 'refused'],
    [{regex: rule('(')}, 'a', 'sent'],
    [{minValue: rule(100)}, '99.99', 'refused'],
    [{minValue: rule(100), maxvalue: rule(500)}, '500.9', 'sent'],
    [{minValue: rule('1,000')}, '999', 'refused'],
    [{maxvalue: rule('1,00,000')}, '99999', 'sent'],
    [{maxvalue: rule('0')}, '1', 'refused'],
    [{maxvalue: rule(0)}, '1', 'sent'],
  ])('with the rules %j, %j is %s', async (validations, text, end) => {
    await openForm('merchant', {fields: [field(1, 'AN', 'Name', 'name', {validations}), proceed]});
    await type('Name', text);
    await tap('Proceed');
    expect(fetched().map(body => body.name)).toEqual(end === 'sent' ? [text.trimEnd()] : []);
    expect(screen.queryByText('Not so') !== null).toBe(end === 'refused');
  });

  test.each<[Edition, string, string, string, string]>([
    ['retailer', 'Amount', 'billAmount', '499.10', '500'],
    ['retailer', 'Amount', 'billAmount', '₹ 1,499.10', '1500'],
    ['retailer', 'Amount', 'billAmount', '0.00', ''],
    ['retailer', 'Amount', 'billAmount', '-50', ''],
    ['merchant', 'Amount', 'billAmount', '499.10', '499'],
    ['merchant', 786 as unknown as string, 'units', '12.50', '12'],
    ['merchant', 'Your Email', 'mail', 'a.b@c.in', 'a.b@c.in'],
    ['retailer', 'Name', 'name', 'R.K. Rao', 'R.K. Rao'],
  ])('of the %s, %s (%s) preset to %s shows %j', async (edition, label, apiKey, value, text) => {
    await openForm(edition, {fields: [field(1, 'AN', label, apiKey, {value}), proceed]});
    expect(shown(String(label))).toBe(text);
  });

  test.each([
    ['N', 'billAmount', '12.75', '12.', '12'],
    ['N', 'phone', '+9a1.2', '+912', '+912'],
    ['AN', 'name', 'R.K. Rao', 'R.K. Rao', 'R.K. Rao'],
  ])('%s %s: %s key by key shows %s and sends %s', async (kind, apiKey, keys, text, sent) => {
    await openForm('merchant', {fields: [field(1, kind, 'Field', apiKey), proceed]});
    for (const key of keys) await type('Field', shown('Field') + key);
    expect(shown('Field')).toBe(text);
    await tap('Proceed');
    expect(fetched()[0][apiKey]).toBe(sent);
  });

  test.each([
    ['N', 'account', 12, '1234 5678 9012', '123456789012'],
    ['N', 'phone', 10, '+91 98765 43210', '+9198765'],
    ['AN', 'billAmount', 7, '₹ 12,499.10', '12499'],
    ['AN', 'billAmount', 4, '₹ 1,499.10', '1499'],
    ['AN', 'name', 4, 'R.K. Rao', 'R.K.'],
  ])('%s %s of %i characters sends the pasted %s as %s', async (kind, apiKey, length, pasted, sent) => {
    const validations = {maxLength: rule(length)};
    await openForm('merchant', {fields: [field(1, kind, 'Field', apiKey, {validations}), proceed]});
    await type('Field', pasted);
    // Otherwise a digit typed into the middle of a full field would push out the last one.
    expect(screen.getByLabelText('Field')).toHaveProp('maxLength', length);
    await tap('Proceed');
    expect(fetched()[0][apiKey]).toBe(sent);
  });

  test("shows its error from leaving it until its text changes, and isn't filled in by Android", async () => {
    await openForm('retailer', {
      fields: [field(1, 'AN', 'Name', 'name', {validations: {minLength: rule(3)}})],
    });
    expect(screen.getByLabelText('Name')).toHaveProp('autoComplete', 'off');
    fireEvent(screen.getByLabelText('Name'), 'blur');
    screen.getByText('Not so');
    await type('Name', 'a');
    expect(screen.queryByText('Not so')).toBeNull();
  });

  test("shows a hint about the customer's number, but still sends it", async () => {
    await openForm('merchant', {fields: [field(1, 'N', 'Mobile', 'customerMobileNo'), proceed]});
    for (const number of ['7777777777', '8888888888']) {
      await type('Mobile', number);
      screen.getByText('Please enter a valid customer mobile number');
    }
    await type('Mobile', MERCHANT);
    screen.getByText('Merchant and customer mobile numbers cannot be the same');
    await tap('Proceed');
    expect(fetched()).toHaveLength(1);
  });
});

describe('dropdowns', () => {
  test('use only the dependencies of a choice, in display order', async () => {
    const plans = [{code: 'A', value: 'A', dependencies: '9,10,99'}];
    await openForm('merchant', {
      fields: [
        hidden(10, 'late', 'ten'),
        hidden(9, 'late', 'nine'),
        field(5, 'AN', 'Other', 'other'),
        dropdown(1, 'Plan', plans),
        proceed,
      ],
    });
    await tap('Proceed');
    expect(fetched()[0]).toMatchObject({plan: 'A', late: 'ten'});
    expect(fetched()[0]).not.toHaveProperty('other');
  });

  test.each<[Edition, boolean]>([
    ['retailer', false],
    ['merchant', true],
  ])('of the %s: one below with a lower id keeps its choice: %s', async (edition, isKept) => {
    const fields = [
      dropdown(5, 'Upper', options('A', 'B'), {dispOrder: 1}),
      dropdown(4, 'Lower', options('X', 'Y'), {dispOrder: 2}),
      proceed,
    ];
    await openForm(edition, {fields});
    // The second choice must not clear the first, which has the higher id.
    await tap('A', 'X', 'Upper', 'B');
    expect(screen.queryByText('X') !== null).toBe(isKept);
    expect(screen.queryByText('Proceed') !== null).toBe(isKept);
  });

  test.each<[Edition, object]>([
    ['retailer', {}],
    ['merchant', {code: 'B', value: 'B'}],
  ])('of the %s wait for a choice, even if the bank sends %j as one', async (edition, selectedValue) => {
    const biller = {...dropdown(1, 'Biller', options('A', 'B')), selectedValue};
    await openForm(edition, {fields: [biller as FieldDescriptor, proceed]});
    await tap('A', 'Proceed');
    expect(fetched()).toMatchObject([{biller: 'A'}]);
  });

  test('select the tapped one of two billers with the same name, once', async () => {
    const twins = [
      {code: 'Z', value: 'b'},
      {code: 'ONE', value: 'Twin'},
      {code: 'TWO', value: 'Twin'},
    ];
    await openForm('merchant', {fields: [dropdown(1, 'Biller', twins), proceed]});
    expect(screen.getAllByText(/^(b|Twin)$/).map(row => row.children.join(''))).toEqual([
      'Twin',
      'Twin',
      'b',
    ]);
    fireEvent.press(screen.getAllByText('Twin')[0]);
    await tap('Biller');
    await type('Search', 'WIN');
    await pressTwice('Twin');
    await tap('Proceed');
    expect(fetched()[0].biller).toBe('TWO');
  });

  test('without a label open a list that is titled "Search"', async () => {
    await openForm('merchant', {fields: [dropdown(1, 'Plan', options('A', 'B'), {label: undefined})]});
    expect(screen.getByRole('header')).toHaveTextContent('Search');
  });

  test('of a subscription offer only its biller', async () => {
    await openRoot({screenName: 'insurance_msp', screenData: 'COVER'});
    await screen.findByText('Shop Cover');
    expect(screen.queryByText('Family Health')).toBeNull();
    expect(screen.getByLabelText('Search').props.editable).toBe(false);
  });

  test("of the retailer don't open by themselves after a recent transaction", async () => {
    await write('isRecentTransactionAvailable', 'true');
    await openForm('retailer');
    expect(currentRoute()).toBe('VTMPayBillHomeComponent');
    expect(await read('isRecentTransactionAvailable')).toBeNull();
  });
});

describe.each(editions)('dependent fields of the %s', edition => {
  const level = (number: number) => ({level: String(number), cta: `level${number}/`});
  const fieldsOf = (code: string) => [
    field(3, 'LV', 'Tariff', 'tariff', {value: `of ${code}`, level: 3}),
    button('Proceed', {level: 3}),
  ];
  const usual = (): Replies => ({
    '/level1/1/{codes}': ok({fields: [dropdown(2, 'Biller', options('X', 'Y'), level(2))]}),
    '/level2/1/{codes}': ({at}) => ok({fields: fieldsOf(at.codes)}),
  });
  const open = async (replies: Replies) => {
    await openForm(edition, {fields: [dropdown(1, 'State', options('A', 'B'), level(1))], replies});
    await tap('A', 'X');
  };
  const paths = () => requestsTo('/level').map(({path}) => path);

  test('are asked for by the choices so far, and replace the former ones', async () => {
    await open(usual());
    await tap('Biller', 'X', 'State', 'B', 'Y', 'Proceed');
    expect(paths()).toEqual(['/level1/1/A', '/level2/1/A-X', '/level1/1/B', '/level2/1/B-Y']);
    expect(requestsTo('/level')[0].headers.channel).toBe(edition === 'retailer' ? 'RAPP' : 'MAPP');
    expect(fetched()).toMatchObject([{biller: 'Y', tariff: 'of B-Y'}]);
  });

  test('that failed are asked for again, and nothing is sent without them', async () => {
    const replies = usual();
    await open(replies);
    replies['/level2/1/A-Y'] = refuse('Not now');
    await tap('Biller', 'Y');
    screen.getByText('Not now');
    await tap('OK', 'Proceed', 'OK');
    screen.getByText('of A-X');
    expect(fetched()).toEqual([]);
    delete replies['/level2/1/A-Y'];
    await tap('Biller', 'Y', 'Proceed');
    expect(paths().slice(2)).toEqual(Array(3).fill('/level2/1/A-Y'));
    expect(fetched()).toMatchObject([{biller: 'Y', tariff: 'of A-Y'}]);
  });
});

test('a reply for a choice that has changed meanwhile changes nothing', async () => {
  const tariff = (code: string) =>
    ok({fields: [field(3, 'LV', 'Tariff', 'tariff', {value: `of ${code}`, level: 2})]});
  const replies = {'/more/1/A': {...tariff('A'), delay: 5000}, '/more/1/B': tariff('B')};
  await openForm('merchant', {fields: [dropdown(1, 'Biller', options('A', 'B'), {cta: 'more/'})], replies});
  // The loader doesn't cover a list that is open.
  const {onGoBack} = (navigationRef.getCurrentRoute() as {params: OptionListParams}).params;
  act(() => onGoBack(0));
  await tap('B');
  expect(isLoading()).toBe(true);
  await pass(5000);
  screen.getByText('of B');
  expect(isLoading()).toBe(false);
});
