import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Cont} from '../tables/Cont';
import {Popup, type PopupLines} from './Popup';

interface Props extends PopupLines {
  btnText?: string;
  onPress: () => void;
}

export const OkPopup = ({btnText, onPress, ...lines}: Props) => (
  <Popup {...lines} buttons={<MyButtonPaper title={btnText || Cont.BTN_TXT_OK} onPress={onPress} />} />
);
