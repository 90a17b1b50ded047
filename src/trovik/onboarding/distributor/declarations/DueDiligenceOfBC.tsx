import {openRoute} from '../../../core/navigation/openRoute';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {DueDiligenceStep} from '../../common/declarations/DueDiligenceStep';
import {declarationRequests} from './declarationRequests';

export const DueDiligenceOfBC = () => (
  <DueDiligenceStep
    {...declarationRequests}
    group={text.CONSENT_TYPE_DUE_DILIGENCE}
    onSaved={() => openRoute('TrovikAuthentication', {fromScreen: 'DueDiligenceOfBC'})}
  />
);
