import {Button, type ButtonProps} from '@/shared/ui/Button';
import {buttonStyles} from '@/trovik/core/widgets/buttonStyles';

/** The step's button at the foot of the screen. */
export const MainButton = (props: Pick<ButtonProps, 'title' | 'onPress' | 'disabled'>) => (
  <Button {...props} {...buttonStyles.blackButton} />
);
