import {BillChooserDialog} from '@/bbps/common/billDetails/BillChooserDialog';
import {useBillDetails} from '@/bbps/common/billDetails/useBillDetails';
import type {FormPayload} from '@/bbps/common/form/createPayload';
import type {BillChoice} from '@/bbps/common/form/FieldDescriptor';
import {withBbpsMarks} from '@/bbps/common/payment/paymentPayload';
import {BillPage} from '@/bbps/common/shell/BillPage';
import {useHostRecord} from '@/bbps/common/shell/useHostRecord';
import {texts} from '@/bbps/common/texts';
import {getbankUtilitiesParams} from '@/host/RNVTMUtilityBridge';
import {readFigure} from '@/shared/readFigure';
import {formRules} from '../form/formRules';
import {MerchantForm} from '../form/MerchantForm';
import type {MerchantScreenProps} from '../routeTypes';
import {payBill} from './payBill';

/** If there are several bills, the form gives the whole record of the chosen one, not only its amount. */
const isBill = (amount: unknown): amount is BillChoice => typeof amount === 'object' && amount !== null;

/** The details of a fetched bill, and its payment. */
export function FetchBillComponent({route, navigation}: MerchantScreenProps<'FetchBillComponent'>) {
  const hostRecord = useHostRecord(getbankUtilitiesParams);
  const {status, lock, isHeld, chooser, formProps} = useBillDetails(route.params, {
    rules: formRules,
    startsOn: 'first',
    enterAmount: entry => navigation.navigate('EnterAmountComponent', entry),
  });

  function handlePayload(filled: FormPayload) {
    let totalAmount = filled.billAmount;
    if (isBill(totalAmount)) {
      totalAmount = totalAmount.billAmount;
      if (Number.isNaN(readFigure(totalAmount))) return status.showError(texts.defaultError);
    }
    void payBill({...hostRecord, ...withBbpsMarks(filled), totalAmount}, lock, status);
  }

  return (
    <>
      <BillPage status={status} isLocked={isHeld}>
        <MerchantForm {...formProps} handlePayload={handlePayload} />
      </BillPage>
      {chooser && <BillChooserDialog {...chooser} />}
    </>
  );
}
