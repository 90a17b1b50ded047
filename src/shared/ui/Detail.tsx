import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Txt} from './Txt';

interface Props {
  label: string;
  value?: string | number | null;
  /** Puts the value at the right of the label, not below it. */
  inline?: boolean;
  align?: 'center' | 'right';
  style?: StyleProp<ViewStyle>;
}

/** One detail of a record: what it is, and its value. */
export const Detail = ({label, value, inline, align, style}: Props) => (
  <View style={[inline && styles.row, style]}>
    <Txt size={inline ? 14 : 12} tone="muted" align={align} style={inline && styles.label}>
      {label}
    </Txt>
    <Txt weight="medium" fill={inline} align={inline ? 'right' : align}>
      {value}
    </Txt>
  </View>
);

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: 12}, label: {maxWidth: '50%'}});
