import {useAppState} from '@/trovik/core/state/store';
import {useForm} from '@/trovik/onboarding/common/form/form';
import {useSavedAnswers} from '../common/consents/savedAnswers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {returnToReview} from '../common/details/afterEdit';
import {useDetailStep} from '../common/details/useDetailStep';
import {useStepFoot} from '../common/details/useStepFoot';
import type {Exit} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {addressChecks, blankAddress, saveDetails} from './addressForm';

export function useEditCorrAddress() {
  const {perform, isBusy} = useDetailStep();
  const form = useForm(useAppState('corrAddressSaved').saveCorrAddressReduxBody ?? blankAddress);
  const foot = useStepFoot(useConsentGroup(Cont.corrAddressScreen), useSavedAnswers('address'));

  async function save(stay: AbortSignal): Promise<Exit | undefined> {
    return (await saveDetails(form.values(), foot, stay)) ? returnToReview : undefined;
  }

  function onProceedClickHandler() {
    const isFilled = form.passesAll(addressChecks);
    if (foot.consents.passes() && isFilled) void perform(save);
  }

  return {form, foot, isBusy, onProceedClickHandler};
}
