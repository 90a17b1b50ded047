import {useState} from 'react';
import {ButtonRow} from '@/shared/ui/Button';
import {StepDashboard, type StepMarks} from '@/trovik/onboarding/common/steps/StepDashboard';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {ExitApplicationPopup} from './ExitApplicationPopup';
import {useCancellation} from './useCancellation';
import {FROM_DASHBOARD, useRetailerDashboard} from './useRetailerDashboard';

const marks = {
  TODO: {label: text.TITLE_TODO, end: 'stepOpen', spoken: text.TITLE_TODO},
  COMPLETED: {after: 'tick', end: 'stepOpen', spoken: 'Completed'},
  other: {end: 'stepLocked', spoken: 'Locked'},
} satisfies Record<string, StepMarks>;

export function RetailerOnboardingDashboard() {
  const {steps, states, isUnread, resume} = useRetailerDashboard();
  const cancel = useCancellation();
  const [isAsking, setAsking] = useState(false);

  function confirm() {
    setAsking(false);
    void cancel();
  }

  const buttons = (
    <ButtonRow>
      <AppButton title={text.CANCEL_APP} onPress={() => setAsking(true)} />
      <AppButton title={text.RESUME_APP} onPress={resume} />
    </ButtonRow>
  );
  return (
    <>
      <StepDashboard
        steps={steps}
        states={states}
        marks={marks}
        fromScreen={FROM_DASHBOARD}
        emptyText={isUnread ? text.NO_DATA_FOUND : undefined}
        footer={buttons}
      />
      {isAsking && <ExitApplicationPopup onYes={confirm} onNo={() => setAsking(false)} />}
    </>
  );
}
