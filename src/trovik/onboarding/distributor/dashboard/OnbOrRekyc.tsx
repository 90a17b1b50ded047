import {ButtonRow} from '@/shared/ui/Button';
import {StepDashboard, type StepMarks} from '@/trovik/onboarding/common/steps/StepDashboard';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {FROM_DASHBOARD, useStepDashboard} from './useStepDashboard';

const marks = {
  PENDING: {before: 'stepPending', end: 'stepOpen', spoken: 'Pending'},
  COMPLETED: {before: 'tick', end: 'stepOpen', spoken: 'Completed'},
  COMPLETED_LOCKED: {before: 'tick', end: 'stepDoneLocked', spoken: 'Completed, locked'},
  other: {before: 'stepPending', end: 'stepLocked', spoken: 'Pending, locked'},
} satisfies Record<string, StepMarks>;

/** The steps of a distributor's onboarding or re-KYC. */
export function OnbOrRekyc() {
  const {steps, states, hasStarted, isFinished, resume, askToCancel} = useStepDashboard();
  const buttons = (
    <ButtonRow>
      <AppButton title={hasStarted ? text.RESUME_APPLICATION : text.START_APPLICATION} onPress={resume} />
      <AppButton title={text.CANCEL_APPLICATION} onPress={askToCancel} />
    </ButtonRow>
  );
  return (
    <StepDashboard
      steps={steps}
      states={states}
      marks={marks}
      fromScreen={FROM_DASHBOARD}
      footer={!isFinished && buttons}
    />
  );
}
