import {Screen} from '@/shared/ui/Screen';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch} from '@/trovik/core/state/store';
import type {OnboardingAppState} from '@/trovik/onboarding/common/application/applicationState';
import {BioMetricVerification} from '@/trovik/onboarding/common/identity/BioMetricVerification';
import {EventConst} from '@/trovik/texts/EventConst';

const events = {
  number: EventConst.RKYC_RET_KUA_ENTER_AADHAAR,
  finger: EventConst.RKYC_RET_KUA_GIVE_BIOMETRIC,
};

function openIncome({documents}: OnboardingAppState) {
  const aadhaar = documents?.findLast(document => document?.docType === 'AADHAAR');
  dispatch.consentInitiated(false);
  openRoute('PanGstRetailerDetails', {
    fromScreen: 'PanGstRetailerDetails',
    isPanMandatory: !!aadhaar?.docAuxiliaryInfo?.PAN_MANDATORY,
  });
}

/** The identity check as a step of a retailer's application. */
export const RetailerDetails = () => (
  <Screen ground="card">
    <BioMetricVerification
      appType="RET"
      events={events}
      onVerified={openIncome}
      onBlacklisted={() => openRoute('Dashboard')}
    />
  </Screen>
);
