import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type Mood, useSkin} from './skin';
import {Txt} from './Txt';
import {RADIUS} from './tokens';

interface Props {
  mood?: Mood;
  icon?: ReactNode;
  /** A line above the text, in the mood's colour. */
  title?: string;
  /** Font size of title and text. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** The text. */
  children: ReactNode;
}

/** A notice within a screen. */
export function Banner({mood = 'info', icon, title, size, style, children}: Props) {
  const {fill, line, ink} = useSkin().moods[mood];
  return (
    <View style={[styles.banner, {backgroundColor: fill, borderColor: line}, style]}>
      {icon}
      <View style={styles.texts}>
        {!!title && (
          <Txt size={size} weight="semiBold" color={ink}>
            {title}
          </Txt>
        )}
        <Txt size={size}>{children}</Txt>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: RADIUS.control,
  },
  texts: {flex: 1},
});
