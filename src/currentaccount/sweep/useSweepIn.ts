import {useState} from 'react';
import {readFigure} from '@/shared/readFigure';
import {AMOUNT} from '../amounts';
import {Cont} from '../constants/Cont';
import {type Rule, useEntries} from '../hooks/useEntries';
import type {ScreenProps} from '../routeTypes';
import {currentAccountOf, type Figure} from '../state/customerProfile';
import {useHolder} from '../state/store';
import {sweepIn} from './sweepRequests';

const {invalid_amount_zero, insufficent_sweepIn_balance} = Cont.SweepInConstants;

const amountRules = (balance?: Figure): Rule[] => [
  [amount => AMOUNT.test(amount) && Number(amount) > 0, invalid_amount_zero],
  [amount => Number(amount) <= readFigure(balance), insufficent_sweepIn_balance],
];

export function useSweepIn({navigation}: ScreenProps<'SweepIn'>) {
  const profile = useHolder('customerProfile');
  const sweepBalance = useHolder('doriBalance')?.balance;
  const {values, field, check} = useEntries({amount: ''});
  const [asksPasscode, setAsksPasscode] = useState(false);

  async function handleClick(passcode: string) {
    const {amount} = values;
    const {refusal, receipt} = await sweepIn(amount, passcode);
    if (refusal) return refusal;
    // Without a reply no message is needed: it is the holder's own money, and an excess moves back at the day's end.
    if (!receipt) setAsksPasscode(false);
    else
      navigation.replace('SweepResult', {
        transactionDetails: {...receipt, amount, name: profile?.name?.fullName},
      });
    return undefined;
  }

  return {
    currentBalance: currentAccountOf(profile)?.balance?.availableBalance,
    sweepBalance,
    amount: field('amount'),
    asksPasscode,
    proceed: () => setAsksPasscode(check({amount: amountRules(sweepBalance)})),
    handleClick,
  };
}
