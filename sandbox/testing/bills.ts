// For tests of bill payment, on a fake clock: the ways to its screens, and what host and bank were told.

import {act} from '@testing-library/react-native';
import type {FieldDescriptor} from '@/bbps/common/form/FieldDescriptor';
import {navigationRef} from '@/currentaccount/navigationRef';
import {ok, type Replies} from '../bank/reply';
import type {Session} from '../bank/session';
import {calls} from '../host/answers';
import {merchantHost} from '../host/modules/merchantHost';
import {openRoot} from './openRoot';
import {pass, press, settle, tap, type} from './user';

export type Edition = 'retailer' | 'merchant';

export const editions: Edition[] = ['retailer', 'merchant'];

/** The ends of the paths by which each edition pays. */
export const paymentPath = {retailer: '/payUtilityBillCouponRet.action', merchant: '/initiatepayment'};

export const DEFAULT_TEXT = 'Something went wrong. Please try after sometime.';

/** The merchant whose app is the host. */
export const MERCHANT = merchantHost['RNVTMUtilityBridge.getbankUtilitiesParams'].merchantMsisdn;

/** Whose bill is paid. */
export const customer = {consumerNo: 'K1024', customerMobileNo: '9876543210'};

let session: Session;

interface Opening {
  /** The form's fields, in place of the bank's. */
  fields?: FieldDescriptor[];
  replies?: Replies;
  /** The category that a retailer chooses. */
  category?: string;
  /** What a merchant's host hands over. */
  screenData?: string;
}

export async function openForm(edition: Edition, {fields, replies, category, screenData}: Opening = {}) {
  const all = fields
    ? Object.assign(replies ?? {}, {'/fields/{version}/{category}/1': ok({fields})})
    : replies;
  const screenName = edition === 'retailer' ? 'retailer_app' : undefined;
  session = await openRoot({screenName, screenData, replies: all});
  await settle();
  if (edition === 'retailer') await tap(category ?? 'Electricity');
}

export async function fillInCustomer(): Promise<void> {
  await type('Consumer Number', customer.consumerNo);
  await type('Customer Mobile Number', customer.customerMobileNo);
}

/** Opens a biller in Delhi, fills in its form and submits it. */
export async function openBiller(edition: Edition, biller: string | RegExp, replies?: Replies) {
  await openForm(edition, {replies});
  await tap('Delhi', biller);
  await fillInCustomer();
  await tap('Proceed');
}

/** Opens a paying screen with parameters of the test's own. */
export async function openPaying(edition: Edition, route: string, params: object, replies?: Replies) {
  await openBills(edition === 'retailer' ? 'retailer_app' : 'pay_bill', replies);
  act(() => navigationRef.navigate(route, params));
  await settle();
}

/** Presses the form's button, and waits until the host would have opened its own screen. */
export async function pay(): Promise<void> {
  await press(/^(Pay Now|Proceed)$/);
  await pass(1000);
}

export const requestsTo = (part: string) => session.requests.filter(({path}) => path.includes(part));

export const sentTo = (part: string) => requestsTo(part).map(({body}) => body);

/** The arguments of each call of a host's method, whichever module has it. */
export const hostCalls = (method: string) =>
  calls.filter(({name}) => name.endsWith(`.${method}`)).map(({args}) => args);

export const currentRoute = () => navigationRef.getCurrentRoute()?.name;

/** Starts the root as the host does with this screen name, and lets it load. */
export async function openBills(screenName: string, replies?: Replies) {
  session = await openRoot({screenName, replies});
  await settle();
}
