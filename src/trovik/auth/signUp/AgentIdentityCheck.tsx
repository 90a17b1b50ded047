import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {BioMetricVerification} from '@/trovik/onboarding/common/identity/BioMetricVerification';
import {EventConst} from '@/trovik/texts/EventConst';
import {keepCustomerId} from './customerIds';
import {showDetails} from './wizardFlows';

const events = {
  number: EventConst.TrovikOnboarding_Pg4AadhaarVerification_EnterAadhaarNumber,
  finger: EventConst.TrovikOnboarding_Pg4AadhaarVerification_Biometric,
};

/** The identity check as a step of an agent's sign-up. */
export function AgentIdentityCheck() {
  const mobileNo = useAppState('onBoardData')?.onboardingMobileNo;
  return (
    <BioMetricVerification
      appType="PRM"
      events={events}
      onCustomerSaved={({customerId}) => customerId && keepCustomerId(customerId, mobileNo)}
      onVerified={showDetails}
      onBlacklisted={() => openRoute('login')}
    />
  );
}
