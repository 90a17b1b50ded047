import {Picture} from '../../../assets/pictures';
import {Cont} from '../tables/Cont';
import {Popup} from '../widgets/Popup';
import {PaymentReceived} from './PaymentReceived';

/** Has no way out: it goes when its screen moves on. */
export const SuccessStatusPopUp = () => (
  <Popup head={<Picture name="tick" size={56} />} title={Cont.success_status}>
    <PaymentReceived />
  </Popup>
);
