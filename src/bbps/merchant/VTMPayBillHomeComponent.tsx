import {BillerForm} from '@/bbps/common/biller/BillerForm';
import {MerchantForm} from './form/MerchantForm';
import type {MerchantScreenProps} from './routeTypes';
import {useMerchantBillerForm} from './useMerchantBillerForm';

/** The biller form of the category that the host names. */
export function VTMPayBillHomeComponent(screen: MerchantScreenProps<'VTMPayBillHomeComponent'>) {
  const {status, page, form, handlePayload} = useMerchantBillerForm(screen);
  return (
    <BillerForm status={status} page={page}>
      <MerchantForm form={form} handlePayload={handlePayload} />
    </BillerForm>
  );
}
