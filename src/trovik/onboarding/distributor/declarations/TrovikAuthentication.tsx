import {openRoute} from '@/trovik/core/navigation/openRoute';
import {ConsentAuthentication} from '@/trovik/onboarding/common/authentication/ConsentAuthentication';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {declarationRequests, saveAUABiometricData} from './declarationRequests';

/** The authentication of the agent, not of the distributor. */
export const TrovikAuthentication = () => (
  <ConsentAuthentication
    {...declarationRequests}
    group={text.CONSENT_TYPE_TROVIK_AUTH}
    authenticate={capture => saveAUABiometricData(capture, text.PRM)}
    onDone={() => openRoute('Congratulations', {fromScreen: 'TrovikAuthentication'})}
  />
);
