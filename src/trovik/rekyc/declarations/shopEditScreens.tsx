// The screens after the summary of a shop update, in the order in which they open.
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {ConsentAuthentication} from '@/trovik/onboarding/common/authentication/ConsentAuthentication';
import {CompletionStep} from '@/trovik/onboarding/common/completion/CompletionStep';
import {DueDiligenceStep} from '@/trovik/onboarding/common/declarations/DueDiligenceStep';
import {FatcaStep} from '@/trovik/onboarding/common/declarations/FatcaStep';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {shopEditRequests} from '../requestTables';
import {getShopDetails} from '../summary/summaryRequests';
import {authenticationOf, consentsOf, updateStatus} from './declarationRequests';

const consents = consentsOf(shopEditRequests);

export const ShopEditFatcaDeclaration = () => (
  <FatcaStep
    {...consents}
    groups={{
      crs: text.CONSENT_TYPE_SHOP_UPDATE_FATCA_CRS,
      customer: text.CONSENT_TYPE_SHOP_UPDATE_FATCA_CUSTOMER_DECLARATION,
    }}
    getApplicantName={async stay => (await getShopDetails(stay))?.actorName}
    asksToSign
    onSaved={() => openRoute('ShopEditRetailerAuthentication', {fromScreen: 'ShopEditFatcaDeclaration'})}
  />
);

export const ShopEditRetailerAuthentication = () => (
  <ConsentAuthentication
    {...consents}
    group={text.CONSENT_TYPE_SHOP_UPDATE_RETAILER_AUTH}
    agreesWithAll
    authenticate={authenticationOf(shopEditRequests, text.RET)}
    onDone={() => openRoute('ShopEditDueDiligence', {fromScreen: 'ShopEditRetailerAuthentication'})}
  />
);

export const ShopEditDueDiligenceOfBC = () => (
  <DueDiligenceStep
    {...consents}
    group={text.CONSENT_TYPE_SHOP_UPDATE_DUE_DILIGENCE}
    onSaved={() => openRoute('ShopEditTrovikAuthentication', {fromScreen: 'ShopEditDueDiligence'})}
  />
);

export const ShopEditTrovikAuthentication = () => (
  <ConsentAuthentication
    {...consents}
    group={text.CONSENT_TYPE_SHOP_UPDATE_TROVIK_AUTH}
    authenticate={authenticationOf(shopEditRequests, text.PRM)}
    complete={updateStatus}
    onDone={() => openRoute('ShopEditCongratulation', {fromScreen: 'ShopEditTrovikAuthentication'})}
  />
);

export function ShopEditCongratulation() {
  const retailer = useAppState('retailerRekycData');
  return (
    <CompletionStep
      message={text.CONGRATULATIONS_SHOP_UPDATE}
      customerId={retailer?.customerId}
      fromScreen="ShopEditCongratulation"
    />
  );
}
