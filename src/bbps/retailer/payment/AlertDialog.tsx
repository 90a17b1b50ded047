/*
 * Puts a message with two buttons before the agent and reports which was pressed. It keeps no
 * state and doesn't close itself; the payment screens draw it for as long as their hook supplies a
 * question.
 */
import Info from 'lucide-react-native/icons/info';
import {DynamicButton} from '@/bbps/common/form/DynamicButton';
import {Colors} from '@/bbps/common/shell/tokens';
import {texts} from '@/bbps/common/texts';
import {ButtonRow} from '@/shared/ui/Button';
import {Dialog} from '@/shared/ui/Dialog';
import {Txt} from '@/shared/ui/Txt';
import {Constants} from '../Constants';

interface Props {
  message: string;
  /**
   * True for Proceed, false for Cancel.
   */
  onAnswer: (proceeds: boolean) => void;
}

/** Asks whether to go on. */
export const AlertDialog = ({message, onAnswer}: Props) => (
  <Dialog
    head={<Info size={40} color={Colors.COLOR_027bfc} />}
    buttons={
      <ButtonRow>
        <DynamicButton label={Constants.Proceed} buttonClicked={() => onAnswer(true)} />
        <DynamicButton label={texts.Cancel} buttonClicked={() => onAnswer(false)} />
      </ButtonRow>
    }
  >
    <Txt size={16} align="center">
      {message}
    </Txt>
  </Dialog>
);
