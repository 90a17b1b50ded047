import {Button, type ButtonProps} from '@/shared/ui/Button';
import {Color} from '@/trovik/onboarding/common/widgets/theme';

/** The one button of the opening's steps and popups. */
export const MyButtonPaper = (props: Pick<ButtonProps, 'title' | 'onPress' | 'disabled'>) => (
  <Button {...props} color={Color.COLOR_01A3FF} />
);
