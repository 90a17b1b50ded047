// What a paying screen needs for the day's limit: the question for the PAN, its fields, and the end if it is barred.
import {useState} from 'react';
import {useOpening} from '@/bbps/common/shell/OpeningContext';
import {Constants} from '../Constants';
import type {Payment} from '../requests/paymentRequests';
import {type PayingScreen, payBill} from './payBill';
import {usePanEntry} from './usePanEntry';

export function usePayment(screen: Omit<PayingScreen, 'pan' | 'askForPan' | 'onPanChecked'>) {
  const {close} = useOpening();
  const entry = usePanEntry();
  const [question, askForPan] = useState('');
  const [showPanField, setShowPanField] = useState(false);
  const [panCode, onPanChecked] = useState<string>();
  const pan = showPanField ? entry : undefined;

  function onAnswer(givesPan: boolean) {
    askForPan('');
    if (givesPan) setShowPanField(true);
  }

  return {
    pan,
    panQuestion: question ? {message: question, onAnswer} : undefined,
    pay: (payment: Payment) => payBill(payment, {...screen, pan: pan?.values, askForPan, onPanChecked}),
    /** Closes the host's screen if the bank has barred the customer's PAN. */
    onErrorRead: () => {
      if (panCode === Constants.PAN_CODE) close();
    },
  };
}
