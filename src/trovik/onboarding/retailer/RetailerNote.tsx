import {Note} from '@/trovik/onboarding/common/widgets/Note';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

export const RetailerNote = ({text}: {text: string}) => (
  <Note title={OnboardingConst.NOTE_TITLE} text={text} />
);
