// The onboarding of retailers.
import {key} from '../key';

/** The answers of the income step. Each income is the description of its range. */
interface RetailerIncome {
  isForm60: boolean;
  agrIncome: string;
  otherIncome: string;
}

/** What the server has stored from the earlier steps of a retailer's application. */
export interface PreviousSteps {
  aadharNumber?: string | null;
  isFrom60Opted?: boolean | null;
}

export const retailer = {
  retChargeAmount: key('saveRetChargeAmount', 'RET_CHARGE_AMOUNT', null as number | string | null),
  RetincomeData: key('saveRetIncomeData', 'SAVE_INCOME_DATA', null as RetailerIncome | null),
  circleState: key('saveCircleState', 'SAVE_CIRCLE_STATE', ''),
  retailerName: key('getRetailerName', 'RETAILER_NAME', ''),
  promotorName: key('getPromoterName', 'PROMOTER_NAME', ''),
  verificationMode: key('saveVerificationMode', 'VERIFICATION_MODE', ''),
  prevStepDataRetOnboarding: key(
    'getPrevStepRetOnboardingData',
    'PREV_STEP_DATA_RET_ONBOARDING',
    undefined as PreviousSteps | null | undefined,
  ),
};
