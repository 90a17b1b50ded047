// The screens after the review, in the order in which they open.
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {ConsentAuthentication} from '@/trovik/onboarding/common/authentication/ConsentAuthentication';
import {CompletionStep} from '@/trovik/onboarding/common/completion/CompletionStep';
import {DueDiligenceStep} from '@/trovik/onboarding/common/declarations/DueDiligenceStep';
import {FatcaStep} from '@/trovik/onboarding/common/declarations/FatcaStep';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {isRekyc} from '../application';
import {declarationRequests, getApplicantName, saveAUABiometricData} from './declarationRequests';

export const FatcaDeclaration = () => (
  <FatcaStep
    {...declarationRequests}
    groups={{crs: text.CONSENT_TYPE_FATCA_CRS, customer: text.CONSENT_TYPE_FATCA_CUSTOMER_DECLARATION}}
    getApplicantName={getApplicantName}
    onSaved={() => openRoute('DistributorAuthentication', {fromScreen: 'FatcaDeclaration'})}
  />
);

export const DistributorAuthentications = () => (
  <ConsentAuthentication
    {...declarationRequests}
    group={text.DISTT_AUTHENTICATION}
    agreesWithAll
    authenticate={capture => saveAUABiometricData(capture, text.DST)}
    onDone={() => openRoute('DueDiligenceOfBC', {fromScreen: 'DistributorAuthentication'})}
  />
);

export const DueDiligenceOfBC = () => (
  <DueDiligenceStep
    {...declarationRequests}
    group={text.CONSENT_TYPE_DUE_DILIGENCE}
    onSaved={() => openRoute('TrovikAuthentication', {fromScreen: 'DueDiligenceOfBC'})}
  />
);

/** The authentication of the agent, not of the distributor. */
export const TrovikAuthentication = () => (
  <ConsentAuthentication
    {...declarationRequests}
    group={text.CONSENT_TYPE_TROVIK_AUTH}
    authenticate={capture => saveAUABiometricData(capture, text.PRM)}
    onDone={() => openRoute('Congratulations', {fromScreen: 'TrovikAuthentication'})}
  />
);

export function Congratulation() {
  const application = useAppState('distonBoardData');
  return (
    <CompletionStep
      message={isRekyc(application) ? text.CONGRATULATIONS : text.CONGRATULATIONS_ONB}
      customerId={application?.customerId}
      appId={application?.appId}
      fromScreen="Congratulations"
    />
  );
}
