import Check from 'lucide-react-native/icons/check';
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {asText} from '../asSent';
import {hintOf} from './FieldFrame';
import {useScaleFont} from './scaling';
import {useSkin} from './skin';
import {Touch} from './Touch';
import {Span, Star, Txt} from './Txt';

/** Words of a label that can be pressed by themselves. */
export interface LinkedWords {
  words: string;
  /** Their position in the label. If it is missing, they are searched for, and may be found within another word. */
  at?: number;
  onPress: () => void;
}

interface Props {
  kind?: 'checkbox' | 'radio';
  /** May be missing beside children: a screen reader then says their texts. */
  label?: string;
  /** What a screen reader says after the label, such as the question that it answers. */
  hint?: string;
  checked: boolean;
  onPress: () => void;
  /** In the order of the label. A screen reader offers them as actions of the row. */
  links?: LinkedWords[];
  /** Renders a star behind the label, or before it. */
  required?: boolean | 'star first';
  disabled?: boolean;
  /** Colour of the mark, instead of the skin's. */
  color?: string;
  /** Rendered instead of the label. A screen reader still says the label. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A tick box or a radio button with its label; the whole row takes the press. */
export function Choice({
  kind = 'checkbox',
  label,
  hint,
  checked,
  links = [],
  required,
  color,
  children,
  style,
  ...touch
}: Props) {
  const {colors, field} = useSkin();
  const scaleFont = useScaleFont();
  const ink = checked && !touch.disabled ? (color ?? field.accent) : colors.muted;
  return (
    <Touch
      {...touch}
      accessibilityRole={kind}
      accessibilityLabel={label}
      accessibilityHint={hint ?? hintOf({required: !!required})}
      aria-checked={checked}
      accessibilityActions={links.map(({words}, index) => ({name: `link ${index}`, label: words}))}
      onAccessibilityAction={({nativeEvent}) =>
        links.find((_, index) => nativeEvent.actionName === `link ${index}`)?.onPress()
      }
      style={style}
    >
      {/* The mark stands beside the first line of a long label. */}
      <View style={[styles.row, !!children && styles.centred]}>
        <View
          style={[
            styles.mark,
            // Keeps the mark level with the first line when the system's text is enlarged.
            !children && {marginTop: (scaleFont(MARK) - MARK) / 2},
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
            {required === 'star first' && <Star />}
            {withLinks(asText(label), links)}
            {required === true && <Star />}
          </Txt>
        )}
      </View>
    </Touch>
  );
}

function withLinks(text: string, [link, ...others]: LinkedWords[], from = 0): ReactNode {
  if (!link) return text.slice(from);
  const start = link.at ?? text.indexOf(link.words, from);
  // The bank may have changed the text, so that it lacks these words.
  if (start < 0) return withLinks(text, others, from);
  return (
    <>
      {text.slice(from, start)}
      <Span tone="link" weight="semiBold" onPress={link.onPress} style={styles.link}>
        {link.words}
      </Span>
      {withLinks(text, others, start + link.words.length)}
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
  link: {textDecorationLine: 'underline'},
});
