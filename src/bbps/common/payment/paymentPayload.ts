// What the payments of both editions have in common.
import type {BridgeResult, Payload, ResponseEnvelope} from '@/host/bankRequest';
import {outcomeOf} from '../requests/outcome';
import {texts} from '../texts';

export const bbpsMarks = {isBBPS: true, isBBPSLogo: true, bbpsStatus: false};

/** Adds `bbpsMarks`, unless the bill's own fields have them. */
export const withBbpsMarks = (filled: Payload): Payload =>
  filled.isBBPS ? filled : {...filled, ...bbpsMarks};

/**
 * The payload of an amount entry. `opener` has the values from the screen before, which win over the form's. But every
 * amount is the one on the screen. `amountKey` is the name under which the edition must send it.
 */
export function amountEntryPayload(
  layers: {host: Payload; filled: Payload; opener: Payload},
  amountKey: 'totalAmount' | 'paymentAmt',
): Payload {
  const {host, filled, opener} = layers;
  const amount = 'billAmount' in filled ? filled.billAmount : opener.billAmount;
  const merged: Payload = {...host, ...filled, ...opener, [amountKey]: amount};
  for (const key of ['billAmount', 'totalAmount', 'paymentAmt']) if (key in merged) merged[key] = amount;
  return merged;
}

export type InitiationReply = ResponseEnvelope<{redirectionUrl: string}>;

/** The address of the bank's payment page, or a message that tells why there is none. */
export function paymentPageIn(result: BridgeResult<InitiationReply>) {
  const {data, message = texts.defaultError} = outcomeOf(result, {statusMayBeText: true});
  const address = data?.redirectionUrl;
  return typeof address === 'string' && address !== '' ? {address} : {message};
}
