/*
 * Draws the paper button with the fixed proceed title and passes both props through.
 */
import {Cont} from '../tables/Cont';
import {MyButtonPaper} from '../widgets/MyButtonPaper';

export const ProceedButton = (button: {disabled: boolean; onPress: () => void}) => (
  <MyButtonPaper title={Cont.PROCEED_BUTTON} {...button} />
);
