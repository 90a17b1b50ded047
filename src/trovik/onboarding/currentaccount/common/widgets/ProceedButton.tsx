import {Cont} from '../tables/Cont';
import {MyButtonPaper} from './MyButtonPaper';

export const ProceedButton = (button: {disabled?: boolean; onPress: () => void}) => (
  <MyButtonPaper title={Cont.PROCEED_BUTTON} {...button} />
);
