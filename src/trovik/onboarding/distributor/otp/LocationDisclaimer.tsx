import {OnboardingConst} from '../../../texts/OnboardingConst';
import {DisclaimerView} from '../../common/widgets/DisclaimerView';

export const LocationDisclaimer = () => (
  <DisclaimerView title={OnboardingConst.DISCLAIMER} message={OnboardingConst.DISCLAIMER_TEXT} />
);
