import {Picture} from '@/trovik/assets/pictures';
import {Cont} from '../common/tables/Cont';
import {Popup} from '../common/widgets/Popup';
import {PaymentReceived} from './PaymentReceived';

/** The user can't close this popup. It goes when its screen moves on. */
export const SuccessStatusPopUp = () => (
  <Popup head={<Picture name="tick" size={56} />} title={Cont.success_status}>
    <PaymentReceived />
  </Popup>
);
