import {track} from '@/shared/track';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {onErrorHandler} from '../overlays/onErrorHandler';

/** Shows the technical error after something has thrown, usually over an odd reply. Only developers see why. */
export function showUnreadable(failure: unknown): void {
  if (__DEV__) console.warn(failure);
  track(EventConst.Trovik_APP_TECHNICAL_ERROR);
  onErrorHandler({message2: MessageConst.API_TECHNICAL_ERROR});
}
