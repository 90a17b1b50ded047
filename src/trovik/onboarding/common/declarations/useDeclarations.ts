import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {type ConsentCheck, type ConsentRules, useConsents} from '../consents/useConsents';
import {useStepWork} from '../steps/useStepWork';

/** What a flow passes to `FatcaStep` and `DueDiligenceStep`. */
export interface DeclarationsFlow extends Pick<ConsentRules, 'read' | 'write'> {
  /** Opens the next step. */
  onSaved: () => void;
}

/** Every row must be answered. "No" counts as an answer. */
export const everyAnswered: ConsentCheck = [
  ({consentValue}) => consentValue == null,
  OnboardingConst.PROVIDE_CONSENT,
];

interface Declarations extends ConsentRules, DeclarationsFlow {
  /** Asked after the rows have passed their checks. If it returns false, it has told the user why. */
  mayProceed?: () => boolean;
}

/** A step that has only declarations. They are read when it opens; "Proceed" checks and saves them. */
export function useDeclarations({onSaved, mayProceed, ...rules}: Declarations) {
  const work = useStepWork();
  const consents = useConsents(rules);

  useOnFirstShow(() => work(consents.load));

  const proceed = useSingleRun(async () => {
    if (!consents.passes() || mayProceed?.() === false) return;
    if (await work(consents.save)) onSaved();
  });

  return {consents, proceed};
}
