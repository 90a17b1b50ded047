import {openRoute} from '../../../core/navigation/openRoute';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {FatcaStep} from '../../common/declarations/FatcaStep';
import {declarationRequests, getApplicantName} from './declarationRequests';

export const FatcaDeclaration = () => (
  <FatcaStep
    {...declarationRequests}
    groups={{crs: text.CONSENT_TYPE_FATCA_CRS, customer: text.CONSENT_TYPE_FATCA_CUSTOMER_DECLARATION}}
    getApplicantName={getApplicantName}
    onSaved={() => openRoute('DistributorAuthentication', {fromScreen: 'FatcaDeclaration'})}
  />
);
