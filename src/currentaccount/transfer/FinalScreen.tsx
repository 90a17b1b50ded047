import {Cont} from '../constants/Cont';
import type {PaymentStatus, ScreenProps} from '../routeTypes';
import type {DetailRow} from '../widgets/DetailRows';
import {Receipt} from '../widgets/Receipt';
import {nameOf, numberOf} from './payee';

const banners: Record<PaymentStatus, string> = {
  success: Cont.successMsg,
  pending: Cont.pendingMsg,
  failure: Cont.failureMsg,
};

/** The receipt of a transfer. */
export function FinalScreen({navigation, route}: ScreenProps<'FinalScreen'>) {
  const {payee, status, amount, transactionId} = route.params;
  const numbers: DetailRow[] = payee.isWithinBank
    ? [[Cont.mobile_Number, numberOf(payee)]]
    : [
        [Cont.Account_No, numberOf(payee)],
        [Cont.IFSC_code, payee.ifscCode],
      ];
  return (
    <Receipt
      status={status}
      banner={banners[status]}
      heading={Cont.Transaction_detais}
      rows={[
        [Cont.Name, nameOf(payee)],
        ...numbers,
        [Cont.transaction_amount, amount],
        [Cont.Transaction_Id, transactionId],
      ]}
      onDone={() => navigation.reset({index: 0, routes: [{name: 'Dashboard'}]})}
    />
  );
}
