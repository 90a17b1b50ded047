import {OnboardingConst} from '../../texts/OnboardingConst';
import {Note} from '../common/widgets/Note';

export const RetailerNote = ({text}: {text: string}) => (
  <Note title={OnboardingConst.NOTE_TITLE} text={text} />
);
