import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {EventConst} from '@/trovik/texts/EventConst';

/** The registration has just become final. */
export function congratulate(): void {
  openRoute('FseOnboardingSuccess');
  track(EventConst.VIEW_FSE_CONGRATULATIONS_SCREEN);
}
