import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useAppState} from '@/trovik/core/state/store';
import {useSavedAnswers} from '../common/consents/savedAnswers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {afterEdit} from '../common/details/afterEdit';
import {useDetailStep} from '../common/details/useDetailStep';
import {useStepFoot} from '../common/details/useStepFoot';
import type {Exit} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {FCont} from '../common/tables/FCont';
import {type BusinessRules, useBusinessForm} from './useBusinessForm';

const rules: BusinessRules = {
  firmNameLength: 25,
  firmNameError: Cont.ENTER_VALID_DETAILS,
  consentEvents: {
    start: FCont.CA_EDIT_BUSINESS_SCREEN_SAVE_CONSENT_START,
    success: FCont.CA_EDIT_BUSINESS_SCREEN_SAVE_CONSENT_END,
  },
};

export function useEditBusinessDetails() {
  const {run, perform, isBusy} = useDetailStep();
  const foot = useStepFoot(useConsentGroup(Cont.BusinessScreen), useSavedAnswers('business'));
  const business = useBusinessForm(rules, foot, useAppState('businessDetails') ?? undefined);

  const load = () => run(() => business.loadLists());
  useOnFirstShow(() => business.kyc && load());

  async function save(stay: AbortSignal): Promise<Exit | undefined> {
    return (await business.saveBusinessDetails(stay)) ? afterEdit('NomineeDetails') : undefined;
  }

  function onProceedClickHandler() {
    if (business.validateData()) void perform(save);
    else if (business.lacksLists) void load();
  }

  return {business, isBusy, onProceedClickHandler};
}
