import {fireEvent, screen} from '@testing-library/react-native';
import {ScrollView} from 'react-native';
import {categoryResponseList} from '~sandbox/bank/replies/billPayment';
import {ok, refuse} from '~sandbox/bank/reply';
import {
  currentRoute,
  customer,
  type Edition,
  hostCalls,
  openBills,
  openPaying,
  sentTo,
} from '~sandbox/testing/bills';
import {pressTwice, settle, tap} from '~sandbox/testing/user';
import {billCardTexts, type MyBillItem} from './billCardTexts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a retailer's tile opens the form of the category in its link, and a second tile does nothing", async () => {
  const categories = [
    {title: 'Light', subCategory: 'POWER', androidDeepLink: 'app://bills?of=GAS=1'},
    {title: 'Water', subCategory: 'WATER', androidDeepLink: 'app://bills?of=WATER'},
  ];
  await openBills('retailer_app', {'/categories': ok({categories}, {status: '0'})});
  const other = screen.getByRole('button', {name: 'Water'});
  await tap('Light');
  fireEvent.press(other);
  expect(hostCalls('logEvent')).toEqual([
    ['CATEGORY_GRID_LANDING', {}],
    ['POWER', {catName: 'Light'}],
  ]);
  expect(sentTo('/fields/1/GAS/1')).toHaveLength(1);
});

test("a double tap on a merchant's tile hands its link to the host once", async () => {
  await openBills('pay_bill');
  await pressTwice('Gas');
  expect(hostCalls('trackFirebaseEvents')).toEqual([['BBPS_Category', {categoryName: 'Gas'}]]);
  expect(hostCalls('openUrlWith')).toEqual([['vantor://bills?subCategory=GAS']]);
});

test.each([
  ['retailer_app', 'logEvent', ['7', {catName: 'Odd'}]],
  ['pay_bill', 'openUrlWith', ['42']],
])(
  'a category of %s works if the bank sends numbers as its link and name',
  async (screenName, method, told) => {
    const categories = [{title: 'Odd', subCategory: 7, androidDeepLink: 42}];
    await openBills(screenName, {'/categories': ok({categories})});
    await tap('Odd');
    expect(hostCalls(method)).toContainEqual(told);
    expect(currentRoute()).toBe(
      screenName === 'pay_bill' ? 'VTMUtilityComponent' : 'VTMPayBillHomeComponent',
    );
  },
);

test('the name of a category has room for two lines', async () => {
  await openBills('pay_bill');
  expect(screen.getByText('Landline Postpaid')).toHaveProp('numberOfLines', 2);
});

test('the user is told when the categories fail to load', async () => {
  await openBills('pay_bill', {'/categories': refuse('Closed today')});
  screen.getByText('Closed today');
});

test.each([
  [0, null, 2],
  ['1', '3', 4],
  [1.5, -1, 2],
])('ten categories in %j rows and %j columns make %i pages', async (rowCount, columnCount, pages) => {
  await openBills('pay_bill', {'/categories': ok({...categoryResponseList, rowCount, columnCount})});
  screen.getByLabelText(`Page 1 of ${pages}`);
});

test.each([
  [328.4, 0],
  [340, 1],
])('an offset of %d on the last page scrolls back %i times', async (x, times) => {
  await openBills('pay_bill');
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  const nativeEvent = {contentOffset: {x}, contentSize: {width: 656}, layoutMeasurement: {width: 328}};
  fireEvent.scroll(screen.getByTestId('carousel'), {nativeEvent});
  screen.getByLabelText('Page 2 of 2');
  expect(scrollTo).toHaveBeenCalledTimes(times);
});

const now = new Date(2024, 2, 7, 12).getTime();
const inDays = (days: number) => String(now + days * 86_400_000);
const paymentDate = inDays(-6);

// biome-ignore format: one case a line
test.each<[string, MyBillItem, {line?: string; status?: string; button?: string}]>([
  ['due next week', {billDueDate: inDays(7.5), billAmount: 80}, {line: 'Due on Mar 15', status: '8 days left #62C744', button: '₹80'}],
  ['due this week', {billDueDate: inDays(4)}, {line: 'Due on Mar 11', status: '4 days left #FFBB00', button: 'Pay Now'}],
  ['due on a day that is spelled out', {billDueDate: '11-MAR-2024'}, {line: 'Due on Mar 11', status: '4 days left #FFBB00', button: 'Pay Now'}],
  ['due in two hours', {billDueDate: inDays(0.1)}, {line: 'Due on Mar 7', status: 'Due Tomorrow #FF0000', button: 'Pay Now'}],
  ['due some hours ago', {billDueDate: inDays(-0.9)}, {line: 'Due on Mar 6', status: 'Due Today #FF0000', button: 'Pay Now'}],
  ['due a day ago', {billDueDate: inDays(-1), billAmount: 80}, {line: 'Due on Mar 6', status: 'Overdue #FF0000', button: 'Pay Now'}],
  ['with an unreliable due date', {isExpired: true, isGarbageDueDate: true, paymentDate}, {line: 'Last paid on Mar 1', status: 'Payment Due #FFBB00', button: 'Pay Now'}],
  ['that has expired and was never paid', {isExpired: true, billDueDate: inDays(1), paymentDate: '0'}, {}],
  ['that must be fetched', {buttonAction: 'F', billDueDate: inDays(1)}, {button: 'Check Bill'}],
  ['that is paid without being fetched', {buttonAction: 'DP', paymentDate: '0', billAmount: 80}, {button: 'Pay Now'}],
  ['that is paid', {buttonAction: 'P', paymentDate}, {line: 'Last paid on Mar 1'}],
  ['for a booking', {buttonAction: 'FPWDD', billDueDate: inDays(-1), paymentDate}, {button: 'Book Now'}],
])('the card of a bill %s', (_, bill, said) => {
  const {paymentLine, action} = billCardTexts({buttonAction: 'FP', ...bill}, true, now);
  expect({
    line: paymentLine,
    status: action?.status && `${action.status.text} ${action.status.color}`,
    button: action?.button,
  }).toEqual(said);
});

const saved = {subCategory: 'GAS', biller: 'CITY', customerMobileNo: customer.customerMobileNo};

async function pressSaved(edition: Edition, bill: MyBillItem) {
  await openPaying(edition, 'VTMMyBillsComponent', {bills: [{...saved, ...bill}]});
  const card = screen.getByRole('button', {name: /Gas Bill/});
  await pressTwice(/Gas Bill/);
  await settle();
  // The next screen may still be sliding in.
  fireEvent.press(card);
  await settle();
}

test.each<[Edition, string, number, number, MyBillItem]>([
  ['retailer', 'that is paid without being fetched', 1, 0, {buttonAction: 'DP', isNewFlow: 1}],
  ['retailer', 'for a booking', 0, 1, {buttonAction: 'FPWDD'}],
  ['merchant', 'for a booking', 0, 0, {buttonAction: 'FPWDD'}],
  ['merchant', 'of the old flow', 0, 1, {buttonAction: 'P', isNewFlow: '0'}],
])(
  "a %s's saved bill %s opens %i amount screens and %i fetches of the host",
  async (edition, _, amounts, fetches, bill) => {
    await pressSaved(edition, bill);
    expect([hostCalls('goToAmountScreen').length, hostCalls('fetchBillNative').length]).toEqual([
      amounts,
      fetches,
    ]);
  },
);

test.each<Edition>(['retailer', 'merchant'])(
  "a %s's saved bill of the new flow is fetched once",
  async edition => {
    await pressSaved(edition, {buttonAction: 'F', isNewFlow: 1});
    expect(sentTo(`/${edition}/fetchBill/1/GAS`)).toMatchObject([
      {...saved, customerId: customer.customerMobileNo},
    ]);
    expect(currentRoute()).toBe('FetchBillComponent');
  },
);
