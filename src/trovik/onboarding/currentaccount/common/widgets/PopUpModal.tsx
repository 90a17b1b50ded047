import type {ReactNode} from 'react';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Cont} from '../tables/Cont';
import {Popup} from './Popup';

interface Props {
  msgHeading?: string;
  /** A centred message. */
  msg?: string;
  /** Lines below the message. */
  children?: ReactNode;
  onModalBtnClick: () => void;
}

/** A popup with a help text. */
export const PopUpModal = ({msgHeading, msg, children, onModalBtnClick}: Props) => (
  <Popup
    title={msgHeading}
    msg2={msg}
    buttons={<MyButtonPaper title={Cont.BTN_TXT_OK} onPress={onModalBtnClick} />}
  >
    {children}
  </Popup>
);
