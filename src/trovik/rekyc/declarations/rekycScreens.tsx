// The screens after the review of a re-KYC, in the order in which they open.
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {ConsentAuthentication} from '@/trovik/onboarding/common/authentication/ConsentAuthentication';
import {CompletionStep} from '@/trovik/onboarding/common/completion/CompletionStep';
import {DueDiligenceStep} from '@/trovik/onboarding/common/declarations/DueDiligenceStep';
import {FatcaStep} from '@/trovik/onboarding/common/declarations/FatcaStep';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {rekycRequests} from '../requestTables';
import {getSummaryDetails} from '../summary/summaryRequests';
import {authenticationOf, consentsOf} from './declarationRequests';

const consents = consentsOf(rekycRequests);

export const RetRekycFatcaDeclaration = () => (
  <FatcaStep
    {...consents}
    groups={{crs: text.CONSENT_TYPE_FATCA_CRS, customer: text.CONSENT_TYPE_FATCA_CUSTOMER_DECLARATION}}
    getApplicantName={async stay => (await getSummaryDetails(stay))?.profileDetails?.fullName}
    onSaved={() => openRoute('RetailerRekycAuthentications', {fromScreen: 'RetRekycFatcaDeclaration'})}
  />
);

export const RetailerRekycAuthentications = () => (
  <ConsentAuthentication
    {...consents}
    group={text.CONSENT_TYPE_REKYC_RETAILER_AUTH}
    agreesWithAll
    authenticate={authenticationOf(rekycRequests, text.RET)}
    onDone={() => openRoute('RetDueDiligenceOfBC', {fromScreen: 'RetailerRekycAuthentications'})}
  />
);

export const RetDueDiligenceOfBC = () => (
  <DueDiligenceStep
    {...consents}
    group={text.CONSENT_TYPE_RET_DUE_DILIGENCE}
    onSaved={() => openRoute('RetTrovikAuthentication', {fromScreen: 'RetDueDiligenceOfBC'})}
  />
);

export const RetTrovikAuthentication = () => (
  <ConsentAuthentication
    {...consents}
    group={text.CONSENT_TYPE_REKYC_TROVIK_AUTH}
    authenticate={authenticationOf(rekycRequests, text.PRM)}
    onDone={() => openRoute('RetCongratulation', {fromScreen: 'RetTrovikAuthentication'})}
  />
);

export function RetCongratulation() {
  const retailer = useAppState('retailerRekycData');
  return (
    <CompletionStep
      message={text.CONGRATULATIONS_REKYC}
      customerId={retailer?.customerId}
      appId={retailer?.appId}
      fromScreen="RetCongratulation"
    />
  );
}
