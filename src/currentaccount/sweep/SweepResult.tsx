import {groupedFigure} from '../amounts';
import {Cont} from '../constants/Cont';
import type {PaymentStatus, ScreenProps} from '../routeTypes';
import {Receipt} from '../widgets/Receipt';

const texts: Record<PaymentStatus, {banner: string; message?: string}> = {
  success: {banner: Cont.sweepSuccess},
  pending: {banner: Cont.sweepPending, message: Cont.sweepTimeOutMsg},
  failure: {banner: Cont.sweepFail, message: Cont.sweepFailMsg},
};

export function SweepResult({navigation, route}: ScreenProps<'SweepResult'>) {
  const {tranStatus, name, amount, txnId} = route.params.transactionDetails;
  return (
    <Receipt
      status={tranStatus}
      {...texts[tranStatus]}
      heading={Cont.RequestDetals}
      rows={[
        [Cont.Name, name],
        [Cont.transaction_amount, `${Cont.inr} ${groupedFigure(amount)}`],
        [Cont.Transaction_Id, txnId],
      ]}
      onDone={() => navigation.replace('Dashboard')}
    />
  );
}
