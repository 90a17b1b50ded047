import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {useSavedAnswers} from '../common/consents/savedAnswers';
import {afterEdit} from '../common/details/afterEdit';
import {generalFailure} from '../common/details/generalFailure';
import {useDetailStep} from '../common/details/useDetailStep';
import {useStepFoot} from '../common/details/useStepFoot';
import type {Exit} from '../common/steps/exits';
import {FCont} from '../common/tables/FCont';
import {acceptedCustomerId, editRefusals, holdsAccount} from './customerCodes';
import {saveCustomer} from './profileRequests';
import {useProfileForm} from './useProfileForm';

const consents = {
  start: FCont.CA_EDIT_BASIC_SCREEN_SAVE_CONSENT_START,
  success: FCont.CA_EDIT_BASIC_SCREEN_SAVE_CONSENT_END,
};

export function useEditBasicDetails() {
  const {run, perform, isBusy} = useDetailStep();
  const saved = useAppState('basicsDetails');
  const foot = useStepFoot(useAppState('basicDetailsConsentData'), useSavedAnswers('profile'));
  const profile = useProfileForm(foot, saved?.saveCustomerDetailsReduxBody);

  // If the lists don't come, the saved choices are still shown and sent.
  const load = () => run(profile.loadLists);
  useOnFirstShow(load);

  async function save(stay: AbortSignal): Promise<Exit | undefined> {
    foot.hideRequestError();
    const reply = await saveCustomer(profile.kyc, profile.pan);
    if (stay.aborted) return undefined;
    const customerId = acceptedCustomerId(reply);
    if (!customerId) {
      const exit = editRefusals[String(reply.meta?.code)]?.(reply);
      if (!exit) foot.showRefusal(reply, generalFailure());
      return exit;
    }
    if (holdsAccount(reply)) dispatch.caCustomerId(customerId);
    return (await profile.saveAnswers(customerId, stay, {consents}))
      ? afterEdit('BusinessDetails')
      : undefined;
  }

  function onProceedClickHandler() {
    if (profile.validateData()) void perform(save);
    else if (profile.lacksLists) void load();
  }

  return {profile, isBusy, onProceedClickHandler};
}
