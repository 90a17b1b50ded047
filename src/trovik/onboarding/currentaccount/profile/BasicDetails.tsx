import {StyleSheet} from 'react-native';
import {Detail} from '../../../../shared/ui/Detail';
import {Row} from '../../../../shared/ui/layout';
import {ScrollToEdge} from '../../../../shared/ui/ScrollToEdge';
import {CardContainer} from '../../common/widgets/CardContainer';
import {Cont} from '../tables/Cont';
import {MsgPopup} from '../widgets/MsgPopup';
import {ProceedButton} from '../widgets/ProceedButton';
import {ProfileFields} from './ProfileFields';
import {useBasicDetails} from './useBasicDetails';

export function BasicDetails() {
  const {profile, isBusy, isWaiting, isHolder, onProceedClickHandler} = useBasicDetails();
  const {city, state, pinCode} = profile.kyc;
  return (
    <CardContainer footer={<ProceedButton disabled={isBusy} onPress={onProceedClickHandler} />}>
      <ProfileFields profile={profile}>
        <Row align="flex-start">
          <Detail label={Cont.CITY} value={city} style={styles.third} />
          <Detail label={Cont.STATE} value={state} style={styles.third} />
          <Detail label={Cont.PIN_CODE} value={pinCode} style={styles.third} />
        </Row>
      </ProfileFields>
      {/* The consents to close the old account have joined the others, at the foot of the form. */}
      {isHolder && <ScrollToEdge edge="bottom" />}
      {isWaiting && <MsgPopup msg1={Cont.bgCheckWaitMsg} />}
    </CardContainer>
  );
}

const styles = StyleSheet.create({third: {flex: 1}});
