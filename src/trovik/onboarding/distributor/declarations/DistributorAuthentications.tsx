import {openRoute} from '../../../core/navigation/openRoute';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {ConsentAuthentication} from '../../common/authentication/ConsentAuthentication';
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
