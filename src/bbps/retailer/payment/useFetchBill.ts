// The retailer's bill details: the fees of the chosen bill, and the payment.
import {useRef} from 'react';
import {type ConfirmedBill, useBillDetails} from '@/bbps/common/billDetails/useBillDetails';
import type {FormPayload} from '@/bbps/common/form/createPayload';
import {useHostRecord} from '@/bbps/common/shell/useHostRecord';
import {getBankUtilitiesAdditionParameter} from '@/host/RNVTMUtilityBridgeRetailer';
import {formRules} from '../form/formRules';
import {fetchCcf} from '../requests/billRequests';
import type {RetailerScreenProps} from '../routeTypes';
import {feeRows, feesIn, hasRow, isCharge, withCharge, withoutZeroCharge} from './fees';
import {billPayment} from './payments';
import {usePayment} from './usePayment';

export function useFetchBill({route: {params}, navigation}: RetailerScreenProps<'FetchBillComponent'>) {
  const {biller, paymentChannel, ccfData} = params;
  const host = useHostRecord(getBankUtilitiesAdditionParameter);

  /** The chosen bill, until the request for its fees is answered. */
  const awaitingFees = useRef<ConfirmedBill>(undefined);

  async function showFees(confirmed: ConfirmedBill) {
    const {bill, list, form, status} = confirmed;
    awaitingFees.current = confirmed;
    // First removes the fees of the bill chosen before, as the new ones may never come.
    form.edit(fields => fields.filter(field => !field.isFee).map(field => withCharge(field)));
    const {feSessionId, customerId} = host;
    const {data, message, isLost} = await status.underLoader(
      fetchCcf({feSessionId, biller, customerId, paymentAmt: bill.billAmount, subCategory: list.subCategory}),
    );
    if (!isLost) awaitingFees.current = undefined;
    if (!data) return status.showError(message);
    const fees = feesIn(data);
    form.edit(
      fields => fields.map(field => withCharge(field, hasRow(fees.coupon))),
      feeRows(fees, form.state.get().fields.findLast(isCharge)),
    );
  }

  const {status, lock, isHeld, chooser, formProps} = useBillDetails(
    {fieldList: params.fieldList.map(withoutZeroCharge), lock: params.lock},
    {
      rules: formRules,
      startsOn: 'last',
      onConfirmed: showFees,
      enterAmount: entry => navigation.navigate('EnterAmountComponent', {...entry, paymentChannel}),
    },
  );
  const {pan, panQuestion, pay, onErrorRead} = usePayment({status, lock, paymentChannel, ccfData});

  /** A fee must be shown before it is paid. If the reply was lost, this press asks again, and the next one pays. */
  function mayProceed(): boolean {
    if (!formProps.mayProceed()) return false;
    if (awaitingFees.current) void showFees(awaitingFees.current);
    return !awaitingFees.current;
  }

  function handlePayload(filled: FormPayload, mpin: string) {
    if (pan && !pan.handleValidation()) return;
    void pay(billPayment({host, filled, mpin}, formProps.form.state.get().fields, params.ccfValue));
  }

  return {
    page: {status, isLocked: isHeld, onErrorRead},
    form: {...formProps, pan, mayProceed, handlePayload},
    chooser,
    panQuestion,
  };
}
