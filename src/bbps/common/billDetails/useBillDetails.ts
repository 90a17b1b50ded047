// A fetched bill: its form, the choice among several bills, and the way to another amount.
import {useScreenState} from '@/shared/hooks/useScreenState';
import type {Form} from '../form/createForm';
import {type BillChoice, billsOf, type FieldDescriptor, FieldType} from '../form/FieldDescriptor';
import type {FormRules} from '../form/FormRules';
import {useForm} from '../form/useForm';
import {usePaymentLock} from '../payment/usePaymentLock';
import type {AmountEntryParams, BillDetailsParams} from '../routeTypes';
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
  /** The chooser opens with the bill at this position selected. Missing: it is closed. */
  const [{chooserAt}, change, latest] = useScreenState({chooserAt: list && index});
  const {lock, isHeld, takesPress, mayPay} = usePaymentLock(shared, status, chooserAt !== undefined);

  function onOpenDialog() {
    if (takesPress()) change({chooserAt: form.state.get().index});
  }

  function closeDialog(chosen?: number) {
    // Pressed again before it has disappeared.
    if (latest().chooserAt === undefined) return;
    change({chooserAt: undefined});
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
