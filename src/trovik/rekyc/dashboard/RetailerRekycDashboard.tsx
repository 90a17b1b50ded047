import {ButtonRow} from '@/shared/ui/Button';
import {StepDashboard, type StepMarks} from '@/trovik/onboarding/common/steps/StepDashboard';
import {AppStates} from '@/trovik/onboarding/common/steps/steps';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {showWhereToEdit} from '../showWhereToEdit';
import {rekycSteps} from './rekycSteps';
import {useRekycDashboard} from './useRekycDashboard';

const marks = {
  [AppStates.PENDING]: {label: text.TITLE_TODO, end: 'stepOpen', spoken: 'Open'},
  [AppStates.PENDING_CRM]: {label: text.TITLE_PENDING, end: 'stepLocked', spoken: 'Locked'},
  [AppStates.COMPLETED]: {after: 'tick', end: 'stepOpen', spoken: 'Completed'},
  [AppStates.COMPLETED_LOCKED]: {end: 'stepDoneLocked', spoken: 'Completed, locked'},
  other: {end: 'stepLocked', spoken: 'Locked'},
} satisfies Record<string, StepMarks>;

export function RetailerRekycDashboard() {
  const {states, isFinished, resume} = useRekycDashboard();
  const buttons = (
    <ButtonRow>
      <AppButton title={text.EDIT_DETAILS} onPress={showWhereToEdit} />
      <AppButton title={text.RET_RESUME_APPLICATION} onPress={resume} />
    </ButtonRow>
  );
  return (
    <StepDashboard
      steps={rekycSteps}
      states={states}
      marks={marks}
      fromScreen="RetailerRekycDashboard"
      footer={!isFinished && buttons}
    />
  );
}
