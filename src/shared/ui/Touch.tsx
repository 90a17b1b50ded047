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
import {IsImpatient} from './impatience';
import {TARGET} from './tokens';

export interface TouchProps extends Omit<PressableProps, 'style' | 'onPress'> {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** True within a dialog or a sheet: it takes presses, whichever screen is in front beneath it. */
export const InWindow = createContext(false);

/**
 * Ignores presses once the screen is no longer in front. Otherwise a press while it slides away would send a request
 * twice, or close the next screen too.
 */
export function usePress(onPress?: () => void) {
  const screen = use(NavigationContext);
  const isInWindow = use(InWindow);
  const isImpatient = use(IsImpatient);
  return () => {
    if (isImpatient()) return;
    if (isInWindow || !screen || screen.isFocused()) onPress?.();
  };
}

/** Anything that can be pressed: a button unless it has another role. It fits a thumb, and is dimmed while pressed. */
export function Touch({onPress, style, accessibilityLabel: label, ...pressable}: TouchProps) {
  const press = usePress(onPress);
  return (
    <Pressable
      accessibilityRole="button"
      {...pressable}
      // The bank may have sent a number as the label, which would crash the app on Android.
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
