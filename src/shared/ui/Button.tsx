import {createContext, type ReactNode, type Ref, use, useImperativeHandle, useRef} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, type View, type ViewStyle} from 'react-native';
import {dismissKeyboard} from './dismissKeyboard';
import {Row} from './layout';
import {useSkin} from './skin';
import {Touch, usePress} from './Touch';
import {Txt} from './Txt';

export interface ButtonProps {
  title: string;
  onPress: () => void;
  kind?: 'filled' | 'outlined' | 'text';
  /** A lesser action, with a label of 14. */
  small?: boolean;
  /** In place of the skin's: the fill, or border and label of a button without one. */
  color?: string;
  disabled?: boolean;
  /** Rendered before the label. */
  icon?: ReactNode;
  /** Rendered after the label. */
  endIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  ref?: Ref<ButtonHandle>;
}

export interface ButtonHandle {
  /** For the keyboard's key: does the same as a finger's press, or closes the keyboard while the button is disabled. */
  press: () => void;
  /** Missing in a footer, which its screen keeps in sight. */
  view: View | null;
}

const InRow = createContext(false);

/** Around a screen's footer: called at every press of a button within. */
export const OnSubmit = createContext<(() => void) | undefined>(undefined);

/** A label that doesn't fit wraps, and the button grows. */
export function Button({
  title,
  kind = 'filled',
  small,
  color,
  disabled,
  icon,
  endIcon,
  style,
  labelStyle,
  onPress,
  ref,
}: ButtonProps) {
  const {button, colors} = useSkin();
  const isInRow = use(InRow);
  const onSubmit = use(OnSubmit);
  const submit = () => {
    onSubmit?.();
    onPress();
  };
  const press = usePress(submit);
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    press: disabled ? dismissKeyboard : press,
    view: onSubmit ? null : view.current,
  }));
  const isFilled = kind === 'filled';
  const main = color ?? (kind === 'text' ? colors.link : button.fill);
  const ink = disabled ? button.disabledInk : isFilled ? button.ink : main;
  return (
    <Touch
      ref={view}
      accessibilityLabel={title}
      disabled={disabled}
      onPress={submit}
      style={[
        styles.button,
        {borderRadius: button.radius},
        !small && styles.main,
        isInRow && styles.share,
        isFilled && {backgroundColor: disabled ? button.disabledFill : main},
        isFilled && disabled && styles.rim,
        kind === 'outlined' && {borderWidth: 1, borderColor: ink},
        style,
      ]}
    >
      {icon}
      <Txt
        size={small ? 14 : isInRow || kind === 'text' ? 16 : button.size}
        weight={small ? 'semiBold' : 'bold'}
        color={ink}
        align="center"
        style={[styles.label, labelStyle]}
      >
        {title}
      </Txt>
      {endIcon}
    </Touch>
  );
}

/** Buttons side by side, equally wide and high. */
export const ButtonRow = ({children}: {children: ReactNode}) => (
  <Row gap={12} align="stretch" style={styles.row}>
    <InRow value>{children}</InRow>
  </Row>
);

const styles = StyleSheet.create({
  button: {flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 12, paddingVertical: 8},
  main: {minHeight: 50},
  // The fill of a disabled button is as pale as a page.
  rim: {borderWidth: 1, borderColor: '#00000014'},
  // A small label fits in two lines without making its row higher than others.
  share: {flex: 1, paddingVertical: 3},
  label: {flexShrink: 1},
  row: {alignSelf: 'stretch'},
});
