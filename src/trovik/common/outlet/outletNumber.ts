import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {isTenDigits} from '@/trovik/core/validators';
import {MessageConst} from '@/trovik/texts/MessageConst';

/** Whether an outlet's number can be sent. If not, the user is told why and the event for it is logged. */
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
