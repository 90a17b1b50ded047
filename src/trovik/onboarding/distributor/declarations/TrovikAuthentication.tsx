import {openRoute} from '../../../core/navigation/openRoute';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {ConsentAuthentication} from '../../common/authentication/ConsentAuthentication';
import {declarationRequests, saveAUABiometricData} from './declarationRequests';

/** The agent's own fingerprint. */
export const TrovikAuthentication = () => (
  <ConsentAuthentication
    {...declarationRequests}
    group={text.CONSENT_TYPE_TROVIK_AUTH}
    authenticate={capture => saveAUABiometricData(capture, text.PRM)}
    onDone={() => openRoute('Congratulations', {fromScreen: 'TrovikAuthentication'})}
  />
);
