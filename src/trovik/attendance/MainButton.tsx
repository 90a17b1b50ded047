import {Button, type ButtonProps} from '@/shared/ui/Button';
import {buttonStyles} from '@/trovik/core/widgets/buttonStyles';

/** The main button at the foot of a step. */
export const MainButton = (props: Pick<ButtonProps, 'title' | 'onPress' | 'disabled' | 'ref'>) => (
  <Button {...props} {...buttonStyles.blackButton} />
);
