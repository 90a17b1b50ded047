import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Touch, type TouchProps} from './Touch';
import {Txt} from './Txt';

interface Props extends Omit<TouchProps, 'children'> {
  title: string;
  size?: number;
  /** In place of the skin's. */
  color?: string;
  /** Drawn before the title. */
  icon?: ReactNode;
  /** Its place across what it stands in. */
  align?: 'flex-start' | 'center' | 'flex-end';
  /** For the end of a line, where a word that is narrower than its target keeps to the edge. */
  atEnd?: boolean;
}

/** A few words that take a press. They stand by themselves: inside a sentence they would be too small to hit. */
export const Link = ({title, size, color, icon, align, atEnd, style, ...touch}: Props) => (
  <Touch
    accessibilityRole="link"
    accessibilityLabel={title}
    {...touch}
    style={[styles.link, atEnd && styles.atEnd, {alignSelf: align}, style]}
  >
    {icon}
    <Txt
      size={size}
      weight={touch.disabled ? 'regular' : 'semiBold'}
      tone={touch.disabled ? 'muted' : 'link'}
      color={touch.disabled ? undefined : color}
      align={atEnd ? 'right' : undefined}
      style={styles.title}
    >
      {title}
    </Txt>
  </Touch>
);

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: 4},
  atEnd: {justifyContent: 'flex-end'},
  title: {flexShrink: 1},
});
