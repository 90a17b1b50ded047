import {Button} from '@/shared/ui/Button';
import {Column} from '@/shared/ui/layout';
import {Sheet} from '@/shared/ui/Sheet';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {buttonStyles} from '@/trovik/core/widgets/buttonStyles';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MainButton} from '../MainButton';

interface CheckoutProps {
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks for confirmation before a check-out. */
export const CheckoutPopup = ({onClose, onConfirm}: CheckoutProps) => (
  <Sheet
    height={0.56}
    onClose={onClose}
    onBack={onClose}
    onDrag={onClose}
    buttons={
      <>
        <MainButton title={CommonConst.FILLED_FORM} onPress={onConfirm} />
        <Button {...buttonStyles.blackButton} kind="outlined" title={CommonConst.NO} onPress={onClose} />
      </>
    }
  >
    <Message
      picture="confirmCheckOut"
      title={CommonConst.CONFIRM_CHECK_OUT}
      text={CommonConst.CHECKOUT_DESCRIPTION}
    />
  </Sheet>
);

interface FinalProps {
  /** Closes the sheet; the screen stays. */
  onDrag: () => void;
  onConfirm: () => void;
}

/** Thanks a retail promoter for the visit. */
export const FinalCheckoutPopup = ({onDrag, onConfirm}: FinalProps) => (
  <Sheet
    height={0.45}
    onClose={onConfirm}
    onBack={onDrag}
    onDrag={onDrag}
    buttons={<MainButton title={CommonConst.OK_LABEL} onPress={onConfirm} />}
  >
    <Message picture="tick" title={CommonConst.GREAT_WORK} text={CommonConst.CHECK_IN_COMPLETED} />
  </Sheet>
);

const Message = ({picture, title, text}: {picture: PictureName; title: string; text: string}) => (
  <Column align="center">
    <Picture name={picture} size={56} />
    <Heading size={18} align="center">
      {title}
    </Heading>
    <Txt tone="muted" align="center">
      {text}
    </Txt>
  </Column>
);
