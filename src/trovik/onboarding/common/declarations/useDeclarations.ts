import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {type ConsentCheck, type ConsentRules, useConsents} from '../consents/useConsents';
import {useStepWork} from '../steps/useStepWork';

/** What a flow gives to either of its declaration steps. */
export interface DeclarationsFlow extends Pick<ConsentRules, 'read' | 'write'> {
  /** Opens the next step. */
  onSaved: () => void;
}

/** No is an answer too. */
export const everyAnswered: ConsentCheck = [
  ({consentValue}) => consentValue == null,
  OnboardingConst.PROVIDE_CONSENT,
];

interface Declarations extends ConsentRules, DeclarationsFlow {
  /** Asked after the rows have passed; if not, it tells the user. */
  mayProceed?: () => boolean;
}

/** A step that is only declarations: read when it opens, checked and saved by "Proceed". */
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
