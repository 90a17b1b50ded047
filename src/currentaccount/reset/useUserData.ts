import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {Cont} from '../constants/Cont';
import {type Rules, useEntries} from '../hooks/useEntries';
import {useTask} from '../hooks/useTask';
import type {Navigation} from '../routeTypes';
import {callResetMpin} from './resetRequests';

type Name = 'firstName' | 'lastName' | 'dob';

const {EnterFnameMsg, EnterLnameMsg, EnterDobMsg} = Cont.ResetPasscodeConstants;

const trimmed = (form: RegExp) => (text: string) => form.test(text.trim());

const rules: Rules<Name> = {
  firstName: [[trimmed(/^[a-z][a-z .,'-]{1,29}$/i), EnterFnameMsg]],
  lastName: [[trimmed(/^[a-z .,'-]{0,30}$/i), EnterLnameMsg]],
  dob: [[/./, EnterDobMsg]],
};

export function useUserData() {
  const navigation = useNavigation<Navigation>();
  const {isBusy, takesPress, start} = useTask();
  const {values, field, change, check} = useEntries<Name>({firstName: '', lastName: '', dob: ''});
  const [message, setMessage] = useState<string>();

  const clearMessage = () => setMessage(undefined);

  function next() {
    if (!takesPress() || !check(rules)) return;
    start(async () => {
      const {fault, resetId} = await callResetMpin({
        firstName: values.firstName.trim(),
        lastName: values.lastName.trim(),
        dob: values.dob,
      });
      setMessage(fault);
      if (!fault && navigation.isFocused()) navigation.navigate('OtpValidationScreen', {resetId});
    });
  }

  return {
    isBusy,
    message,
    next,
    clearMessage,
    /** Typing also removes the bank's message about the earlier entries. */
    field: (name: Name) => ({
      ...field(name),
      onChange(text: string) {
        change(name, text);
        clearMessage();
      },
    }),
  };
}
