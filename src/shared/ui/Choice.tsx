import Check from 'lucide-react-native/icons/check';
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSkin} from './skin';
import {Touch} from './Touch';
import {Span, Star, Txt} from './Txt';

interface Props {
  kind?: 'checkbox' | 'radio';
  label: string;
  checked: boolean;
  onPress: () => void;
  /** Words of the label that take a press of their own; a screen reader offers them as an action of the row. */
  link?: {words: string; onPress: () => void};
  /** The label as it is drawn, where parts of it look different. */
  text?: ReactNode;
  /** Draws a star behind the label. */
  required?: boolean;
  disabled?: boolean;
  /** Of the mark, in place of the skin's. */
  color?: string;
  /** Drawn in place of the label, which still names the row. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A tick box or a radio button with its label; the whole row takes the press. */
export function Choice({
  kind = 'checkbox',
  label,
  checked,
  link,
  text,
  required,
  color,
  children,
  style,
  ...touch
}: Props) {
  const {colors} = useSkin();
  const ink = checked && !touch.disabled ? (color ?? colors.link) : colors.muted;
  return (
    <Touch
      {...touch}
      accessibilityRole={kind}
      accessibilityLabel={label}
      aria-checked={checked}
      accessibilityActions={link && [{name: 'link', label: link.words}]}
      onAccessibilityAction={link?.onPress}
      style={style}
    >
      {/* The mark stands beside the first line of a long label. */}
      <View style={[styles.row, !!children && styles.centred]}>
        <View
          style={[
            styles.mark,
            styles[kind],
            {borderColor: ink},
            checked && kind === 'checkbox' && {backgroundColor: ink},
          ]}
        >
          {checked && kind === 'checkbox' && <Check size={16} strokeWidth={3} color={colors.inverse} />}
          {checked && kind === 'radio' && <View style={[styles.dot, {backgroundColor: ink}]} />}
        </View>
        {children ?? (
          <Txt tone={touch.disabled ? 'muted' : 'text'} style={styles.label}>
            {text ?? (link ? withLink(label, link) : label)}
            {required && <Star />}
          </Txt>
        )}
      </View>
    </Touch>
  );
}

function withLink(label: string, {words, onPress}: NonNullable<Props['link']>) {
  const start = label.indexOf(words);
  return (
    <>
      {label.slice(0, start)}
      <Span tone="link" weight="semiBold" onPress={onPress}>
        {words}
      </Span>
      {label.slice(start + words.length)}
    </>
  );
}

const MARK = 20;

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12, paddingVertical: 8},
  centred: {alignItems: 'center'},
  mark: {width: MARK, height: MARK, alignItems: 'center', justifyContent: 'center', borderWidth: 2},
  checkbox: {borderRadius: 4},
  radio: {borderRadius: MARK / 2},
  dot: {width: MARK / 2, height: MARK / 2, borderRadius: MARK / 4},
  label: {flexShrink: 1},
});
