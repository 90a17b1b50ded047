/*
 * Runs the edit of a stored business profile: it starts from the saved values, loads the lists
 * when first shown, and leaves by `afterEdit` once all is saved. Unlike the step, it doesn't read
 * the application's state or pause for a risky nature.
 */
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useAppState} from '@/trovik/core/state/store';
import {afterEdit} from '../common/details/afterEdit';
import {useDetailStep} from '../common/details/useDetailStep';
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
  const business = useBusinessForm(rules, useAppState('businessDetails'));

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
