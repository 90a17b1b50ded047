// Retailer onboarding and onboarding status.
import {key} from '../key';

export const retailer = {
  retChargeAmount: key('saveRetChargeAmount', 'RET_CHARGE_AMOUNT', null as number | null),
  RetincomeData: key('saveRetIncomeData', 'SAVE_INCOME_DATA', null as unknown),
  circleState: key('saveCircleState', 'SAVE_CIRCLE_STATE', ''),
  retailerName: key('getRetailerName', 'RETAILER_NAME', ''),
  promotorName: key('getPromoterName', 'PROMOTER_NAME', ''),
  verificationMode: key('saveVerificationMode', 'VERIFICATION_MODE', ''),
  prevStepDataRetOnboarding: key(
    'getPrevStepRetOnboardingData',
    'PREV_STEP_DATA_RET_ONBOARDING',
    undefined as unknown,
  ),
};
