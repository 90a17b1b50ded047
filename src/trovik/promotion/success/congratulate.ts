import {track} from '../../../shared/track';
import {openRoute} from '../../core/navigation/openRoute';
import {EventConst} from '../../texts/EventConst';

/** The registration has just become final. */
export function congratulate(): void {
  openRoute('FseOnboardingSuccess');
  track(EventConst.VIEW_FSE_CONGRATULATIONS_SCREEN);
}
