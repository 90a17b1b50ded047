import {openRoute} from '@/trovik/core/navigation/openRoute';
import {DueDiligenceStep} from '@/trovik/onboarding/common/declarations/DueDiligenceStep';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {declarationRequests} from './declarationRequests';

export const DueDiligenceOfBC = () => (
  <DueDiligenceStep
    {...declarationRequests}
    group={text.CONSENT_TYPE_DUE_DILIGENCE}
    onSaved={() => openRoute('TrovikAuthentication', {fromScreen: 'DueDiligenceOfBC'})}
  />
);
