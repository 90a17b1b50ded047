import {Screen} from '../../../../shared/ui/Screen';
import {openRoute} from '../../../core/navigation/openRoute';
import {dispatch} from '../../../core/state/store';
import {EventConst} from '../../../texts/EventConst';
import type {OnboardingAppState} from '../../common/application/applicationState';
import {BioMetricVerification} from '../../common/identity/BioMetricVerification';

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
