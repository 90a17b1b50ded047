import {Button} from '@/shared/ui/Button';
import {Dialog} from '@/shared/ui/Dialog';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {buttonStyles} from '@/trovik/core/widgets/buttonStyles';

interface Props {
  message: string;
  /** The two buttons stand one above the other. This one is on top, in grey. */
  leftBtn: string;
  rightBtn: string;
  /** Called by the cross and the back key. */
  onClose: () => void;
  onLeftBtnClick: () => void;
  onRightBtnClick: () => void;
}

/** Asks the user to confirm a summary. */
export const AppDialog = ({message, leftBtn, rightBtn, onClose, onLeftBtnClick, onRightBtnClick}: Props) => (
  <Dialog
    head={<Picture name="review" size={88} />}
    onClose={onClose}
    onBack={onClose}
    buttons={
      <>
        <Button {...buttonStyles.greyButton} title={leftBtn} onPress={onLeftBtnClick} />
        <Button {...buttonStyles.blueButton} title={rightBtn} onPress={onRightBtnClick} />
      </>
    }
  >
    <Txt size={16} align="center">
      {message}
    </Txt>
  </Dialog>
);
