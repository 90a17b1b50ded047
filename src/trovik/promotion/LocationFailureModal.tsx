import {Text, View} from 'react-native';
import {ModalFrame} from '../../shared/ModalFrame';
import {openRoute} from '../core/navigation';
import {actions} from '../core/state';
import {store} from '../core/store';
import {track} from '../core/track';
import {MyButtonPaper} from '../core/widgets/MyButtonPaper';
import {popupStyles} from '../core/widgets/popupStyles';
import {CommonConst} from '../texts/CommonConst';
import {EventConst} from '../texts/EventConst';

function confirm(): void {
  store.dispatch(actions.showFseLocationFailurePopup(false));
  openRoute('Dashboard');
  track(EventConst.CLICK_FSE_LOCATION_FAILURE_MODAL_OK_BTN);
}

/** The agent is not at the distributor's office, where alone an FSE can be registered. */
export const LocationFailureModal = () => (
  <ModalFrame>
    <View style={popupStyles.box}>
      <View style={popupStyles.texts}>
        <Text style={popupStyles.body}>{CommonConst.FSE_LOCATION_FAILURE_MSG}</Text>
      </View>
      <MyButtonPaper title="OK" onPress={confirm} />
    </View>
  </ModalFrame>
);
