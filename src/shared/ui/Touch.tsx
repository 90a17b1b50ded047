import {NavigationContext} from '@react-navigation/native';
import {createContext, type ReactNode, type Ref, use} from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import {TARGET} from './tokens';

export interface TouchProps extends Omit<PressableProps, 'style' | 'onPress'> {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** Within a dialog or a sheet: it takes presses, whatever screen is in front beneath it. */
export const InWindow = createContext(false);

/**
 * A press as it counts. It is deaf once its screen is no longer in front: a press while that slides away would send
 * again what has led on, or leave the next screen, too.
 */
export function usePress(onPress?: () => void) {
  const screen = use(NavigationContext);
  const isInWindow = use(InWindow);
  return () => {
    if (isInWindow || !screen || screen.isFocused()) onPress?.();
  };
}

/** Whatever takes a press: a button unless it says otherwise, large enough for a thumb, dimmed while it is held. */
export function Touch({onPress, style, accessibilityLabel: label, ...pressable}: TouchProps) {
  const press = usePress(onPress);
  return (
    <Pressable
      accessibilityRole="button"
      {...pressable}
      // Replies name some of them, and may have a number for it: at that Android would end the app.
      accessibilityLabel={label == null ? undefined : String(label)}
      onPress={press}
      style={({pressed}) => [styles.target, style, pressed && styles.pressed]}
    />
  );
}

interface IconButtonProps extends TouchProps {
  /** What a screen reader says. */
  label: string;
  children: ReactNode;
}

export const IconButton = ({label, style, ...touch}: IconButtonProps) => (
  <Touch accessibilityLabel={label} {...touch} style={[styles.icon, style]} />
);

const styles = StyleSheet.create({
  target: {minWidth: TARGET, minHeight: TARGET, justifyContent: 'center'},
  pressed: {opacity: 0.6},
  icon: {alignItems: 'center'},
});
