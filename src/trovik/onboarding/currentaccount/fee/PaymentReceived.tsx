/*
 * Confirms the received fee by putting the customer's number between two fixed texts; without a
 * login it is left out.
 */
import {Txt} from '@/shared/ui/Txt';
import {useAppState} from '@/trovik/core/state/store';
import {Cont} from '../common/tables/Cont';

export function PaymentReceived() {
  const login = useAppState('caLogin');
  return (
    <Txt size={16} align="center">
      {Cont.success_status_details}
      {login?.merchantNumber}
      {Cont.success_status_mobile_details}
    </Txt>
  );
}
