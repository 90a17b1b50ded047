import type {FormPayload} from '@/bbps/common/form/createPayload';
import {useForm} from '@/bbps/common/form/useForm';
import {AmountCard} from '@/bbps/common/payment/AmountCard';
import {amountEntryPayload, bbpsMarks} from '@/bbps/common/payment/paymentPayload';
import {usePaymentLock} from '@/bbps/common/payment/usePaymentLock';
import {BillPage} from '@/bbps/common/shell/BillPage';
import {useHostRecord} from '@/bbps/common/shell/useHostRecord';
import {useStatus} from '@/bbps/common/shell/useStatus';
import {showToast} from '@/device/toast';
import {getbankUtilitiesParams} from '@/host/RNVTMUtilityBridge';
import {formRules} from '../form/formRules';
import {MerchantForm} from '../form/MerchantForm';
import type {MerchantScreenProps} from '../routeTypes';
import {payBill} from './payBill';

/** Pays an amount that the merchant enters. Failures are shown as toasts. */
export function EnterAmountComponent({route: {params}}: MerchantScreenProps<'EnterAmountComponent'>) {
  const status = {...useStatus(), showError: showToast};
  const host = useHostRecord(getbankUtilitiesParams);
  const form = useForm({rules: formRules, status, fieldList: params.enterAmountList});
  const {lock, isHeld, mayPay} = usePaymentLock(params.lock, status);

  const handlePayload = (filled: FormPayload) => {
    const layers = {host, filled: {...filled, ...bbpsMarks}, opener: params.payload};
    return payBill(amountEntryPayload(layers, 'totalAmount'), lock, status);
  };

  return (
    <BillPage status={status} isLocked={isHeld}>
      <AmountCard>
        <MerchantForm form={form} mayProceed={mayPay} handlePayload={handlePayload} />
      </AmountCard>
    </BillPage>
  );
}
