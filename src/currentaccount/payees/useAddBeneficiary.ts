import {useState} from 'react';
import {Cont} from '../constants/Cont';
import {Err} from '../constants/Err';
import {refusalOfPayees} from '../passcode/passcodeRefusals';
import {byCode, type CaServiceResponse, isDone, isRefused} from '../requests/replies';
import type {ScreenProps} from '../routeTypes';
import {storedCustomerId} from '../state/store';
import {failure, type ModalDetails, success} from '../widgets/PopUpModal';
import {addBeneficiary} from './payeeRequests';
import {rulesForSaving} from './payeeRules';
import {usePayeeForm} from './usePayeeForm';

const refusals = {
  [Err.P2B113]: Cont.account_not_valid,
  [Err.P2B108]: Cont.This_beneficiary_is_already_added,
  [Err.P2B109]: Cont.invalidIfscMsg,
};

function resultOf(body?: CaServiceResponse): ModalDetails {
  if (isDone(body)) return success(Cont.bene_added_succes);
  if (body && !isRefused(body)) return failure(Cont.Cannot_process_request);
  return failure(byCode(refusals, body) ?? Cont.beneficiary_addition_failed);
}

export function useAddBeneficiary({navigation, route}: ScreenProps<'AddBeneficiary'>) {
  const form = usePayeeForm(route.params?.isWithinBank !== false);
  const [asksPasscode, setAsksPasscode] = useState(false);
  const [result, setResult] = useState<ModalDetails>();
  const {isWithinBank} = form;

  async function handleClick(passcode: string) {
    const body = await addBeneficiary(form.values, isWithinBank, passcode);
    const refusal = refusalOfPayees(body);
    if (!refusal) setResult(resultOf(body));
    return refusal;
  }

  function leave() {
    setResult(undefined);
    // The list that is already open doesn't load the new payee, so a new list is opened.
    if (result?.modalType === 'success') navigation.replace('ManageBeneficiary', {isWithinBank});
    else navigation.popTo('ManageBeneficiary', {isWithinBank});
  }

  const handleProceed = () => setAsksPasscode(form.validateData(rulesForSaving(storedCustomerId())));

  return {form, asksPasscode, result, handleProceed, handleClick, leave};
}
