import {track} from '../../../shared/track';
import {openRoute} from '../../core/navigation/openRoute';
import {dispatch} from '../../core/state/store';
import {BioMetricVerification} from '../../onboarding/common/identity/BioMetricVerification';
import {EventConst} from '../../texts/EventConst';
import {showStep} from './roads';

const events = {
  number: EventConst.TrovikOnboarding_Pg4AadhaarVerification_EnterAadhaarNumber,
  finger: EventConst.TrovikOnboarding_Pg4AadhaarVerification_Biometric,
};

function showDetails() {
  track(EventConst.TrovikOnboarding_Pg4AadhaarDetails_Verify_Screen);
  showStep('SCREEN-AADHAR_DETAILS');
}

/** The identity check as a step of an agent's sign-up. */
export const AgentIdentityCheck = () => (
  <BioMetricVerification
    appType="PRM"
    events={events}
    onCustomerSaved={({customerId}) => customerId && dispatch.saveCustomerId(customerId)}
    onVerified={showDetails}
    onBlacklisted={() => openRoute('login')}
  />
);
