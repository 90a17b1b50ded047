import {ScrollToEdge} from '../../../../shared/ui/ScrollToEdge';
import {CardContainer} from '../../common/widgets/CardContainer';
import {DetailRow} from '../details/DetailRow';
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
        <DetailRow details={{[Cont.CITY]: city, [Cont.STATE]: state, [Cont.PIN_CODE]: pinCode}} />
      </ProfileFields>
      {/* The consents to close the old account have joined the others, at the foot of the form. */}
      {isHolder && <ScrollToEdge edge="bottom" />}
      {isWaiting && <MsgPopup msg1={Cont.bgCheckWaitMsg} />}
    </CardContainer>
  );
}
