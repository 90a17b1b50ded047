import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Cont} from '../tables/Cont';

export const ProceedButton = (button: {disabled?: boolean; onPress: () => void}) => (
  <MyButtonPaper title={Cont.PROCEED_BUTTON} {...button} />
);
