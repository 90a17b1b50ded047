import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {isTenDigits} from '@/trovik/core/validators';
import {MessageConst} from '@/trovik/texts/MessageConst';

/** Checks an outlet's number. If it is wrong, the user is told why, and the matching event is logged. */
export function checkOutletNumber(
  number: string,
  events: {missing?: string; malformed?: string} = {},
): boolean {
  if (isTenDigits(number)) return true;
  const [event, message2] = number
    ? [events.malformed, MessageConst.ENTER_VALID_MOBILE_NUMBER]
    : [events.missing, MessageConst.ENTER_MOBILE_NUMBER];
  if (event) track(event);
  onErrorHandler({message2});
  return false;
}
