import {track} from '../../shared/track';
import {openRoute} from '../core/navigation/openRoute';
import {dispatch, useAppState} from '../core/state/store';
import {Notice} from '../core/widgets/Notice';
import {CommonConst} from '../texts/CommonConst';
import {EventConst} from '../texts/EventConst';

function confirm(): void {
  dispatch.showFseLocationFailurePopup(false);
  openRoute('Dashboard');
  track(EventConst.CLICK_FSE_LOCATION_FAILURE_MODAL_OK_BTN);
}

/** The agent is not at the distributor's office, where alone an FSE can be registered. */
export function LocationFailureModal() {
  if (!useAppState('fseLocationFailurePopup')) return null;
  return <Notice text={CommonConst.FSE_LOCATION_FAILURE_MSG} onOk={confirm} />;
}
