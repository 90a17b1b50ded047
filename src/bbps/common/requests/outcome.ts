// How the end of a request becomes data or a message.
import type {BridgeError, BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import {texts} from '../texts';

export type Outcome<Data> = {data: Partial<Data>; message?: undefined} | {data?: undefined; message: string};

/** The first that is a text, else the default one. */
export const firstText = (...candidates: unknown[]): string =>
  candidates.find((text): text is string => typeof text === 'string' && text !== '') ?? texts.defaultError;

/** The reply, or the host's error record. */
export const bodyOf = (result: BridgeResult): ResponseEnvelope & BridgeError =>
  (result.isSuccess ? result.response : result.error) ?? {};

export const messageOf = (result: BridgeResult) =>
  firstText(result.isSuccess ? result.response?.meta?.description : result.error?.messageText);

/** For the services that have their text in either place, however the request ended. */
export const anyMessageOf = (result: BridgeResult) =>
  firstText(bodyOf(result).meta?.description, bodyOf(result).messageText);

/** Status 0 is success; for some services also as a text. */
export function outcomeOf<Data>(
  result: BridgeResult<ResponseEnvelope<Data>>,
  {statusMayBeText = false} = {},
): Outcome<Data> {
  const reply = result.isSuccess ? result.response : undefined;
  const status = reply?.meta?.status;
  const isSuccess = status === 0 || (statusMayBeText && status === '0');
  return isSuccess ? {data: reply?.data ?? {}} : {message: messageOf(result)};
}
