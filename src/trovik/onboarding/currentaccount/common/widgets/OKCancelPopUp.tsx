import {ButtonRow} from '@/shared/ui/Button';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Cont} from '../tables/Cont';
import {Popup, type PopupLines} from './Popup';

interface Props extends PopupLines {
  btn1Text?: string;
  btn2Text?: string;
  firstBtnFn: () => void;
  secondBtnFn: () => void;
}

export const OKCancelPopUp = ({btn1Text, btn2Text, firstBtnFn, secondBtnFn, ...lines}: Props) => (
  <Popup
    {...lines}
    buttons={
      <ButtonRow>
        <MyButtonPaper title={btn1Text || Cont.BTN_CANCEL} onPress={firstBtnFn} />
        <MyButtonPaper title={btn2Text || Cont.PROCEED_BUTTON} onPress={secondBtnFn} />
      </ButtonRow>
    }
  />
);
