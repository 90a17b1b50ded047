import {track} from '@/shared/track';
import {Picture} from '@/trovik/assets/pictures';
import {openAtHome} from '@/trovik/core/navigation/openRoute';
import {dispatch} from '@/trovik/core/state/store';
import {Notice} from '@/trovik/core/widgets/Notice';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {leaveRegistration} from '../application';

function confirm(): void {
  dispatch.showFseLocationFailurePopup(false);
  leaveRegistration();
  openAtHome('Dashboard');
  track(EventConst.CLICK_FSE_LOCATION_FAILURE_MODAL_OK_BTN);
}

/** Says that the agent isn't at the distributor's office. An FSE can be registered only there. */
export const LocationFailureModal = () => (
  <Notice
    head={<Picture name="wrongPlace" size={60} />}
    text={CommonConst.FSE_LOCATION_FAILURE_MSG}
    onOk={confirm}
  />
);
