import {useState} from 'react';
import {Cont} from '../constants/Cont';
import {type Rules, useEntries} from '../hooks/useEntries';
import {useTask} from '../hooks/useTask';
import {FOUR_DIGITS, passcodeRules} from '../passcode/passcodeRules';
import type {SelfServiceRoutes} from '../routeTypes';
import {resetPasscode} from './resetRequests';

const rules: Rules<'passcode' | 'confirmation'> = {
  passcode: passcodeRules(Cont.MpinScreenConstants),
  confirmation: [
    [FOUR_DIGITS, Cont.MpinScreenConstants.MpinDigitsLessThanFour],
    [(text, {passcode}) => text === passcode, Cont.ResetPasscodeConstants.confirmPasscode],
  ],
};

export function useNewPasscode({otpCode, resetId}: SelfServiceRoutes['ResetPasscode']) {
  const {isBusy, takesPress, start} = useTask();
  const {values, field, check} = useEntries({passcode: '', confirmation: ''});
  const [message, setMessage] = useState<string>();
  const [isChanged, setChanged] = useState(false);

  function submit() {
    // The success dialog opens a moment after it is rendered. A press before that would send the one-time code again,
    // and the bank accepts it only once.
    if (isChanged || !takesPress()) return;
    setMessage(undefined);
    if (!check(rules)) return;
    start(async () => {
      const {fault} = await resetPasscode(values.passcode, otpCode, resetId);
      setMessage(fault);
      setChanged(!fault);
    });
  }

  return {isBusy, message, isChanged, field, submit, dismiss: () => setChanged(false)};
}
