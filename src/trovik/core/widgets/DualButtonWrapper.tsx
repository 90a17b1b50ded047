import type {ReactNode} from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

interface HalfButton {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  icon?: ReactNode;
}

interface Props {
  leftButton: Omit<HalfButton, 'icon'>;
  rightButton: HalfButton;
}

/** Two equal buttons in a row, such as Cancel and Apply; their looks are the caller's. */
export const DualButtonWrapper = ({leftButton, rightButton}: Props) => (
  <View style={styles.row}>
    <Half {...leftButton} />
    <Half {...rightButton} />
  </View>
);

const Half = ({label, onPress, disabled, style, textStyle, icon}: HalfButton) => (
  <View style={styles.half}>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, style]}
    >
      {icon}
      <Text style={[styles.label, textStyle]}>{label}</Text>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', width: '100%'},
  half: {flex: 1, alignItems: 'center'},
  button: {
    flexDirection: 'row',
    gap: 5,
    alignItems: 'center',
    justifyContent: 'center',
    width: '92%',
    minHeight: 44,
    paddingHorizontal: 8,
  },
  label: {flexShrink: 1, textAlign: 'center'},
});
