/*
 * Draws what `usePaymentStatus` decides and passes the retry press back to it. The waiting card
 * stays in place beneath either popup.
 */
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {Cont} from '../common/tables/Cont';
import {WaitingCard} from '../common/waiting/WaitingCard';
import {PaymentFailPopup} from './PaymentFailPopup';
import {SuccessStatusPopUp} from './SuccessStatusPopUp';
import {usePaymentStatus} from './usePaymentStatus';

/** Asks the bank again whether the fee has arrived, after its QR code has disappeared. */
export function PaymentScreen(props: ScreenProps<'PaymentScreen'>) {
  // One outcome sets either the success or the failure, so the two popups don't appear together.
  const {ring, isSuccessShown, failure, handleModal} = usePaymentStatus(props);
  return (
    <>
      <WaitingCard {...ring} title={Cont.payment_Confirm_Text} text={Cont.payment_InProgress} />
      {isSuccessShown && <SuccessStatusPopUp />}
      {failure && <PaymentFailPopup msgObj={failure} onModalBtnClick={handleModal} />}
    </>
  );
}
