import {Dialog} from '@/shared/ui/Dialog';
import {Txt} from '@/shared/ui/Txt';
import {DualButtonWrapper} from '@/trovik/core/widgets/DualButtonWrapper';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

interface Props {
  onYes: () => void;
  onNo: () => void;
}

export const ExitApplicationPopup = ({onYes, onNo}: Props) => (
  <Dialog
    onBack={onNo}
    buttons={
      <DualButtonWrapper
        leftButton={{label: text.YES, onPress: onYes}}
        rightButton={{label: text.NO, onPress: onNo}}
      />
    }
  >
    <Txt size={16} weight="medium" align="center">
      {text.CANCEL_APP_POPUP_MESSAGE}
    </Txt>
    <Txt tone="muted" align="center">
      {text.CANCEL_APP_POPUP_MESSAGE_HINDI}
    </Txt>
  </Dialog>
);
