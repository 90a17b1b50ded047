/*
 * Shows the re-KYC disclaimer, which the OTP screens of both flows pass as their note.
 */
import {DisclaimerView} from '../../onboarding/common/widgets/DisclaimerView';
import {OnboardingConst} from '../../texts/OnboardingConst';

export const LocationDisclaimer = () => (
  <DisclaimerView title={OnboardingConst.DISCLAIMER} message={OnboardingConst.REKYC_DISCLAIMER} />
);
