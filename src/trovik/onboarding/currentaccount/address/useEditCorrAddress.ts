import {useAppState} from '../../../core/state/store';
import {useForm} from '../../common/form/form';
import {useConsentGroup} from '../consents/useConsentGroup';
import {useFiledAnswers} from '../consents/useFiledAnswers';
import {useDetailStep} from '../details/useDetailStep';
import {useStepFoot} from '../details/useStepFoot';
import {returnToReview} from '../review/returnToReview';
import type {Exit} from '../steps/exits';
import {Cont} from '../tables/Cont';
import {addressChecks, blankAddress, saveDetails} from './addressForm';

export function useEditCorrAddress() {
  const {perform, isBusy} = useDetailStep();
  const form = useForm(useAppState('corrAddressSaved').saveCorrAddressReduxBody ?? blankAddress);
  const foot = useStepFoot(useConsentGroup(Cont.corrAddressScreen), useFiledAnswers('address'));

  async function save(stay: AbortSignal): Promise<Exit | undefined> {
    return (await saveDetails(form.values(), foot, stay)) ? returnToReview : undefined;
  }

  function onProceedClickHandler() {
    const isFilled = form.passesAll(addressChecks);
    if (foot.checkConsents() && isFilled) void perform(save);
  }

  return {form, foot, isBusy, onProceedClickHandler};
}
