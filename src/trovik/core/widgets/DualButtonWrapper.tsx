import {Button, type ButtonProps, ButtonRow} from '@/shared/ui/Button';

interface HalfButton extends Pick<ButtonProps, 'onPress' | 'disabled' | 'kind' | 'color' | 'icon' | 'style'> {
  label: string;
  textStyle?: ButtonProps['labelStyle'];
}

interface Props {
  leftButton: Omit<HalfButton, 'icon'>;
  rightButton: HalfButton;
}

/** Two buttons of equal width, such as Cancel and Apply. By default the left one is outlined, the right one filled. */
export const DualButtonWrapper = ({leftButton, rightButton}: Props) => (
  <ButtonRow>
    <Half kind="outlined" {...leftButton} />
    <Half {...rightButton} />
  </ButtonRow>
);

const Half = ({label, textStyle, ...button}: HalfButton) => (
  <Button {...button} title={label} labelStyle={textStyle} />
);
