import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {type Mood, useSkin} from './skin';
import {Txt} from './Txt';
import {RADIUS} from './tokens';

interface Props {
  text?: string | number | null;
  mood?: Mood;
  /** Can also set colours that belong to no mood. */
  style?: StyleProp<TextStyle>;
}

/** A status or a count, in the colours of its mood. */
export function Badge({text, mood = 'info', style}: Props) {
  const {fill, ink} = useSkin().moods[mood];
  return (
    <Txt
      size={12}
      weight="medium"
      align="center"
      color={ink}
      style={[styles.badge, {backgroundColor: fill}, style]}
    >
      {text}
    </Txt>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: RADIUS.control,
    overflow: 'hidden',
  },
});
