import {useState} from 'react';
import {useEntries} from '../hooks/useEntries';
import type {ScreenProps} from '../routeTypes';
import {amountRulesOf} from './amountRules';
import {sendMoney} from './transferRequests';

export function useTransfer({navigation, route: {params: payee}}: ScreenProps<'EnterAmount'>) {
  const {values, field, check} = useEntries({amount: ''});
  const [asksPasscode, setAsksPasscode] = useState(false);
  const [failureText, setFailureText] = useState<string>();

  async function handleClick(passcode: string) {
    const {refusal, fault, receipt} = await sendMoney(payee, values.amount, passcode);
    setFailureText(fault);
    // Replaces this screen, where the passcode is still typed in: the holder can't go back to it.
    if (receipt) navigation.replace('FinalScreen', {payee, ...receipt});
    return refusal;
  }

  function leave() {
    setFailureText(undefined);
    navigation.popTo('Dashboard');
  }

  const proceed = () => setAsksPasscode(check({amount: amountRulesOf(payee)}));

  return {amount: field('amount'), asksPasscode, failureText, proceed, handleClick, leave};
}
