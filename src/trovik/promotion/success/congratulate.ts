import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {EventConst} from '@/trovik/texts/EventConst';

/** Opens the success screen when the registration has just been completed. */
export function congratulate(): void {
  openRoute('FseOnboardingSuccess');
  track(EventConst.VIEW_FSE_CONGRATULATIONS_SCREEN);
}
