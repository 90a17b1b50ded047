/*
 * Shows why a fee payment failed, above a single button that leaves the next step to the parent.
 * It keeps no state, so the parent decides when it appears and goes.
 */
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {Cont} from '../common/tables/Cont';
import {Popup} from '../common/widgets/Popup';

/** Title, detail and the hint to pay again. */
export interface FailureTexts {
  msg?: string;
  /**
   * An absent or empty text renders nothing. The failure for a wrong payer sets only this one.
   */
  msg1?: string;
  msg2?: string;
}

interface Props {
  msgObj: FailureTexts;
  onModalBtnClick: () => void;
}

export const PaymentFailPopup = ({msgObj: {msg, msg1, msg2}, onModalBtnClick}: Props) => (
  <Popup
    head={<Picture name="warning" size={56} />}
    title={msg}
    buttons={<MyButtonPaper title={Cont.RETRY_PAYMENT_BTN} onPress={onModalBtnClick} />}
  >
    {!!msg1 && <Txt align="center">{msg1}</Txt>}
    {!!msg2 && (
      <Txt weight="medium" align="center">
        {msg2}
      </Txt>
    )}
  </Popup>
);
