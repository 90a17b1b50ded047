import {track} from '../../shared/track';
import {openRoute} from '../core/navigation/openRoute';
import {dispatch, useAppState} from '../core/state/store';
import {TextModal} from '../core/widgets/TextModal';
import {CommonConst as text} from '../texts/CommonConst';
import {EventConst} from '../texts/EventConst';

const close = () => dispatch.showFseLocationWarningPopup(false);

/** Where the registration as a field sales executive begins. */
export function LocationWarningModal() {
  if (!useAppState('fseLocationWarningPopup')) return null;
  const stay = () => {
    close();
    track(EventConst.CLICK_FSE_LOCATION_WARNING_MODAL_NO_BTN);
  };
  const goOn = () => {
    close();
    track(EventConst.CLICK_FSE_LOCATION_WARNING_MODAL_YES_BTN);
    openRoute('FseProfileDetails');
  };
  return (
    <TextModal
      msg1={text.FSE_LOCATION_WARNING_MSG1}
      msg2={text.FSE_LOCATION_WARNING_MSG2}
      left={{label: 'No', onPress: stay}}
      right={{label: 'Yes', onPress: goOn}}
    />
  );
}
