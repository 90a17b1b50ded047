/*
 * Gives both OTP steps the same disclaimer, so its texts are chosen in one place.
 */
import {DisclaimerView} from '@/trovik/onboarding/common/widgets/DisclaimerView';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

export const LocationDisclaimer = () => (
  <DisclaimerView title={OnboardingConst.DISCLAIMER} message={OnboardingConst.DISCLAIMER_TEXT} />
);
