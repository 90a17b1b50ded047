import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import {type ReactNode, useRef} from 'react';
import {Dialog} from '@/shared/ui/Dialog';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {scaleSize} from '@/shared/ui/scaling';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {Color} from '../look/theme';

export interface ModalDetails {
  modalType: 'success' | 'failure' | 'confirm';
  modalText: string;
}

interface Props {
  modalDetails: ModalDetails;
  /** Called by the button. */
  onModalClose: () => void;
  /** Called by the back key, to answer a question with no. Without it only the button closes the dialog. */
  onBack?: () => void;
  /** Rendered under the message. */
  children?: ReactNode;
}

export const failure = (modalText: string): ModalDetails => ({modalType: 'failure', modalText});

export const success = (modalText: string): ModalDetails => ({modalType: 'success', modalText});

export function PopUpModal({modalDetails: {modalType, modalText}, onModalClose, onBack, children}: Props) {
  const isClosed = useRef(false);
  /** Only the first press counts, be it on the button or on the back key. */
  const once = (way?: () => void) => () => {
    if (!way || isClosed.current) return;
    isClosed.current = true;
    way();
  };
  const [Icon, color] =
    modalType === 'success' ? [CircleCheck, Color.COLOR_228b22] : [CircleX, Color.COLOR_D50000];
  return (
    <Dialog
      head={<Icon size={scaleSize(40)} color={color} />}
      buttons={<MyButtonPaper title={Cont.OK} onPress={once(onModalClose)} />}
      onBack={once(onBack)}
    >
      <Txt size={16} weight="bold" align="center">
        {modalText}
      </Txt>
      {children}
    </Dialog>
  );
}
