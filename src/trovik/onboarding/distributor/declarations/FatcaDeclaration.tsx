import {openRoute} from '@/trovik/core/navigation/openRoute';
import {FatcaStep} from '@/trovik/onboarding/common/declarations/FatcaStep';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {declarationRequests, getApplicantName} from './declarationRequests';

export const FatcaDeclaration = () => (
  <FatcaStep
    {...declarationRequests}
    groups={{crs: text.CONSENT_TYPE_FATCA_CRS, customer: text.CONSENT_TYPE_FATCA_CUSTOMER_DECLARATION}}
    getApplicantName={getApplicantName}
    onSaved={() => openRoute('DistributorAuthentication', {fromScreen: 'FatcaDeclaration'})}
  />
);
