// The retailer's amount entry. It pays at once, or, for a biller with fees, fetches these and leaves the payment to the
// bill details.
import type {FormPayload} from '@/bbps/common/form/createPayload';
import {isAmount} from '@/bbps/common/form/FieldDescriptor';
import {useForm} from '@/bbps/common/form/useForm';
import {hold, usePaymentLock} from '@/bbps/common/payment/usePaymentLock';
import {useHostRecord} from '@/bbps/common/shell/useHostRecord';
import {useStatus} from '@/bbps/common/shell/useStatus';
import {texts} from '@/bbps/common/texts';
import {getBankUtilitiesAdditionParameter} from '@/host/RNVTMUtilityBridgeRetailer';
import {useOnEveryShow} from '@/shared/hooks/useOnShow';
import {readFigure} from '@/shared/readFigure';
import {formRules} from '../form/formRules';
import {fetchCcf} from '../requests/billRequests';
import type {RetailerScreenProps} from '../routeTypes';
import {ccfDataOf, feeRows, feesIn, overLimit, toEntryField, toSummaryField} from './fees';
import {amountPayment} from './payments';
import {usePayment} from './usePayment';

export function useEnterAmount({route: {params}, navigation}: RetailerScreenProps<'EnterAmountComponent'>) {
  const {enterAmountList, payload: opener, ccfValue, paymentChannel} = params;
  const status = useStatus();
  const host = useHostRecord(getBankUtilitiesAdditionParameter);
  const fieldList = ccfValue ? enterAmountList.map(toEntryField) : enterAmountList;
  const form = useForm({rules: formRules, status, fieldList});
  const {lock, isHeld, mayPay} = usePaymentLock(params.lock, status);
  const {pan, panQuestion, pay, onErrorRead} = usePayment({status, lock, paymentChannel});

  useOnEveryShow(() => ccfValue && form.edit(fields => fields.map(toEntryField)));

  async function callNewCcf(filled: FormPayload) {
    const amount = Math.trunc(readFigure(filled.billAmount));
    if (Number.isNaN(amount)) return status.showError(texts.defaultError);
    const {data, message} = await status.underLoader(
      fetchCcf({
        ...filled,
        paymentAmt: filled.billAmount,
        customerId: host.customerId,
        subCategory: enterAmountList[0]?.subCategory,
        feSessionId: filled.feSessionId || opener.feSessionId || host.feSessionId,
        biller: filled.biller || opener.biller,
      }),
    );
    if (status.life.aborted) return;
    if (!data) return status.showError(message);
    const fees = feesIn(data);
    const refusal = overLimit(enterAmountList, amount, fees);
    if (refusal) return status.showError(refusal);

    form.edit(fields => fields.map(field => toSummaryField(field, amount, fees)));
    const {fields} = form.state.get();
    navigation.navigate('FetchBillComponent', {
      fieldList: [...fields, ...feeRows(fees, fields.find(isAmount))],
      ccfValue: true,
      ccfData: ccfDataOf(fees),
      paymentChannel,
      lock,
    });
  }

  const handlePayload = (filled: FormPayload, mpin: string) =>
    Number(ccfValue)
      ? hold(lock, () => callNewCcf(filled))
      : pay(amountPayment({host, filled, mpin}, opener));

  return {
    page: {status, isLocked: isHeld, onErrorRead},
    form: {form, pan, mayProceed: mayPay, handlePayload},
    panQuestion,
  };
}
