// What a feature's reply table is made of.
import type {ScanResult} from '@/host/GeoLocation';
import type {BankRequest} from './request';
import type {Session} from './session';

/** A `body` that is no text is sent as JSON. `delay` is in milliseconds. */
export interface Reply {
  body: unknown;
  status?: number;
  type?: string;
  delay?: number;
}

/**
 * The replies of one feature, by the end of the path as in production: '/v1/orders/{orderId}'. Of several that fit,
 * the longest answers. 'GET /v1/orders' answers that method only.
 */
export type Replies = Record<string, Reply | ((request: BankRequest, session: Session) => Reply)>;

/**
 * What plays a feature's cases: a number, code or amount to enter, and a few words. The preview lists them. One with
 * an `event` isn't typed: it is what the host's scanner reports, or an address at which the bank learns of something.
 */
export type Cases = [enter: string, about: string, event?: ScanResult | string][];

export const ok = (data?: unknown, meta: object = {}): Reply => ({body: {meta: {status: 0, ...meta}, data}});

export const refuse = (description: string, meta: object = {}): Reply => ({
  body: {meta: {status: 1, description, ...meta}},
});

/** One of an application's checks, as its state tells it. */
export const failedCheck = (message: string) => ({status: 'FAILED', message});

export const isRightOtp = (otp: unknown) => otp === '123456';

export const wrongOtp = refuse('The OTP is not correct. Please try again.');
