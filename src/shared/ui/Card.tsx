import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSkin} from './skin';
import {Touch} from './Touch';
import {RADIUS, SHADOW} from './tokens';

interface Props {
  /** The children stand side by side. */
  row?: boolean;
  gap?: number;
  /** Called when any part of the card is pressed. */
  onPress?: () => void;
  /** What a screen reader calls a card that can be pressed. Missing: it reads the content. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function Card({row, gap = row ? 12 : 8, onPress, label, style, children}: Props) {
  const {colors} = useSkin();
  const look = [styles.card, row && styles.row, {gap, backgroundColor: colors.surface}, style];
  return onPress ? (
    <Touch accessibilityLabel={label} onPress={onPress} style={look}>
      {children}
    </Touch>
  ) : (
    <View style={look}>{children}</View>
  );
}

const styles = StyleSheet.create({
  card: {padding: 12, borderRadius: RADIUS.card, boxShadow: SHADOW},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start'},
});
