// The parts of a feature's reply table.
import type {ScanResult} from '@/host/GeoLocation';
import type {BankRequest} from './request';
import type {Session} from './session';

/** A `body` that isn't a text is sent as JSON. `delay` is in milliseconds. */
export interface Reply {
  body: unknown;
  status?: number;
  type?: string;
  delay?: number;
}

/**
 * The replies of one feature, each under the end of its path in production, such as '/v1/orders/{orderId}'. If several
 * fit, the longest is used. 'GET /v1/orders' is used for that method only.
 */
export type Replies = Record<string, Reply | ((request: BankRequest, session: Session) => Reply)>;

/**
 * The cases of a feature, as the preview lists them: a number, code or amount to enter, and what happens then. A case
 * with an `event` isn't typed. Its event is what the host's scanner reports, or an address that tells the bank.
 */
export type Cases = [enter: string, about: string, event?: ScanResult | string][];

export const ok = (data?: unknown, meta: object = {}): Reply => ({body: {meta: {status: 0, ...meta}, data}});

export const refuse = (description: string, meta: object = {}): Reply => ({
  body: {meta: {status: 1, description, ...meta}},
});

/** A failed check, as it appears in an application's state. */
export const failedCheck = (message: string) => ({status: 'FAILED', message});

export const isRightOtp = (otp: unknown) => otp === '123456';

export const wrongOtp = refuse('The OTP is not correct. Please try again.');
