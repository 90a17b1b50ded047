import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {ConsentList} from '../consents/ConsentList';
import {isNotAccepted} from '../consents/consents';
import {AppButton} from '../widgets/AppButton';
import {type DeclarationsFlow, everyAnswered, useDeclarations} from './useDeclarations';

/** The agent's checklist. Every item must be accepted. */
export function DueDiligenceStep({group, ...flow}: DeclarationsFlow & {group: string}) {
  const {consents, proceed} = useDeclarations({
    ...flow,
    groups: [group],
    numberedKinds: ['radioBtn'],
    checks: [everyAnswered, [isNotAccepted, text.CONSENT_SHOULD_NOT_BE_FALSE]],
  });
  return (
    <CardContainer footer={<AppButton title={text.PROCEED} onPress={proceed} />}>
      <ConsentList consents={consents} group={group} />
    </CardContainer>
  );
}
