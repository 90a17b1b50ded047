import {openRoute} from '@/trovik/core/navigation/openRoute';
import {ConsentAuthentication} from '@/trovik/onboarding/common/authentication/ConsentAuthentication';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {declarationRequests, saveAUABiometricData} from './declarationRequests';

export const DistributorAuthentications = () => (
  <ConsentAuthentication
    {...declarationRequests}
    group={text.DISTT_AUTHENTICATION}
    agreesWithAll
    authenticate={capture => saveAUABiometricData(capture, text.DST)}
    onDone={() => openRoute('DueDiligenceOfBC', {fromScreen: 'DistributorAuthentication'})}
  />
);
