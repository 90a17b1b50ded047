import {Button, type ButtonProps} from '@/shared/ui/Button';

type Props = Pick<ButtonProps, 'title' | 'onPress' | 'disabled' | 'style' | 'ref'>;

/** The main button of a screen. */
export const MyButtonPaper = (props: Props) => <Button {...props} />;
