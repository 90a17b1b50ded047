// Turns the end of a request into data or a message.
import type {BridgeError, BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import {texts} from '../texts';

export type Outcome<Data> = {data: Partial<Data>; message?: undefined} | {data?: undefined; message: string};

/** The first candidate that is a text, or the default error text. */
export const firstText = (...candidates: unknown[]): string =>
  candidates.find((text): text is string => typeof text === 'string' && text !== '') ?? texts.defaultError;

/** The reply, or the host's error record. */
export const bodyOf = (result: BridgeResult): ResponseEnvelope & BridgeError =>
  (result.isSuccess ? result.response : result.error) ?? {};

export const messageOf = (result: BridgeResult) =>
  firstText(result.isSuccess ? result.response?.meta?.description : result.error?.messageText);

/** For services that put their message in either of two places, however the request ended. */
export const anyMessageOf = (result: BridgeResult) =>
  firstText(bodyOf(result).meta?.description, bodyOf(result).messageText);

/** Status 0 means success; with `statusMayBeText` also "0", which some services send. */
export function outcomeOf<Data>(
  result: BridgeResult<ResponseEnvelope<Data>>,
  {statusMayBeText = false} = {},
): Outcome<Data> {
  const reply = result.isSuccess ? result.response : undefined;
  const status = reply?.meta?.status;
  const isSuccess = status === 0 || (statusMayBeText && status === '0');
  return isSuccess ? {data: reply?.data ?? {}} : {message: messageOf(result)};
}
