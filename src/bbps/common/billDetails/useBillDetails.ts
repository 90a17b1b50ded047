// A fetched bill: its form, the choice among several bills, and the way to another amount.
import {useRef, useState} from 'react';
import type {Form} from '../form/createForm';
import {type BillChoice, billsOf, type FieldDescriptor, FieldType} from '../form/FieldDescriptor';
import type {FormRules} from '../form/FormRules';
import {useForm} from '../form/useForm';
import {usePaymentLock} from '../payment/usePaymentLock';
import type {AmountEntryParams, BillDetailsParams} from '../routes';
import {type Status, useStatus} from '../shell/useStatus';
import {otherAmountOf} from './otherAmountOf';

export interface ConfirmedBill {
  bill: BillChoice;
  /** The field that lists the bills. */
  list: FieldDescriptor;
  form: Form;
  status: Status;
}

interface Edition {
  rules: FormRules;
  /** Which of several bills is chosen at first. */
  startsOn: 'first' | 'last';
  onConfirmed?(confirmed: ConfirmedBill): void;
  enterAmount(entry: AmountEntryParams): void;
}

export function useBillDetails({fieldList, lock: shared}: BillDetailsParams, edition: Edition) {
  const list = fieldList.findLast(field => field.type === FieldType.radioButton);
  const bills = list ? billsOf(list) : [];
  const index = edition.startsOn === 'last' ? Math.max(bills.length - 1, 0) : 0;

  const status = useStatus();
  const form = useForm({rules: edition.rules, status, fieldList, index});
  /** The position of the bill that is selected when the chooser opens. Missing: the chooser is closed. */
  const [chooserAt, setChooserAt] = useState(list && index);
  const {lock, isHeld, takesPress, mayPay} = usePaymentLock(shared, status, chooserAt !== undefined);
  const isAnswered = useRef(false);

  function onOpenDialog() {
    if (!takesPress()) return;
    isAnswered.current = false;
    setChooserAt(form.state.get().index);
  }

  function closeDialog(chosen?: number) {
    if (isAnswered.current) return;
    isAnswered.current = true;
    setChooserAt(undefined);
    if (chosen === undefined || !list || !bills[chosen]) return;
    form.chooseBill(chosen);
    edition.onConfirmed?.({bill: bills[chosen], list, form, status});
  }

  function showPartialPayView() {
    if (takesPress()) edition.enterAmount({...otherAmountOf(form.state.get()), lock});
  }

  return {
    status,
    lock,
    isHeld,
    chooser: chooserAt === undefined ? undefined : {bills, index: chooserAt, closeDialog},
    formProps: {form, mayProceed: mayPay, onOpenDialog, showPartialPayView},
  };
}
