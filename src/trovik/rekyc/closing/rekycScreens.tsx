// What follows a re-KYC's review, in its order.
import {openRoute} from '../../core/navigation/openRoute';
import {useAppState} from '../../core/state/store';
import {ConsentAuthentication} from '../../onboarding/common/authentication/ConsentAuthentication';
import {CompletionStep} from '../../onboarding/common/completion/CompletionStep';
import {DueDiligenceStep} from '../../onboarding/common/declarations/DueDiligenceStep';
import {FatcaStep} from '../../onboarding/common/declarations/FatcaStep';
import {OnboardingConst as text} from '../../texts/OnboardingConst';
import {rekycRequests} from '../requestTables';
import {getSummaryDetails} from '../summary/summaryRequests';
import {authenticationOf, consentsOf} from './closingRequests';

const consents = consentsOf(rekycRequests);

export const RetRekycFatcaDeclaration = () => (
  <FatcaStep
    {...consents}
    groups={{crs: text.CONSENT_TYPE_FATCA_CRS, customer: text.CONSENT_TYPE_FATCA_CUSTOMER_DECLARATION}}
    getApplicantName={async life => (await getSummaryDetails(life))?.profileDetails?.fullName}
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
