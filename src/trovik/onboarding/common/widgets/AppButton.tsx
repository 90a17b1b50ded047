import {Button, type ButtonProps} from '@/shared/ui/Button';
import {buttonStyles} from '@/trovik/core/widgets/buttonStyles';

type Props = Pick<ButtonProps, 'title' | 'onPress' | 'disabled' | 'ref'>;

export const AppButton = (props: Props) => <Button {...buttonStyles.blueButton} {...props} />;

export const AppButtonGray = (props: Props) => <Button {...buttonStyles.greyButton} {...props} />;
