/*
 * Draws the profile form from what useBasicDetails returns, with the city, state and PIN code
 * under the permanent address, and disables the button while a request runs. A press may leave the
 * customer here: either isWaiting shows the wait popup between two tries, or hasOldAccount turns
 * true and the page moves down to the new consents.
 */
import {ScrollToEdge} from '@/shared/ui/ScrollToEdge';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {ShortDetails} from '../common/details/ShortDetails';
import {Cont} from '../common/tables/Cont';
import {MsgPopup} from '../common/widgets/MsgPopup';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {ProfileFields} from './ProfileFields';
import {useBasicDetails} from './useBasicDetails';

export function BasicDetails() {
  const {profile, isBusy, isWaiting, hasOldAccount, onProceedClickHandler} = useBasicDetails();
  const {city, state, pinCode} = profile.kyc;
  return (
    <CardContainer footer={<ProceedButton disabled={isBusy} onPress={onProceedClickHandler} />}>
      <ProfileFields profile={profile}>
        <ShortDetails details={{[Cont.CITY]: city, [Cont.STATE]: state, [Cont.PIN_CODE]: pinCode}} />
      </ProfileFields>
      {/* The consents to close the old account have just been added at the end of the form. */}
      {hasOldAccount && <ScrollToEdge edge="bottom" />}
      {isWaiting && <MsgPopup msg1={Cont.bgCheckWaitMsg} />}
    </CardContainer>
  );
}
