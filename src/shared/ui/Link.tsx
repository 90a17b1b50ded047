import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Touch, type TouchProps} from './Touch';
import {Txt} from './Txt';

interface Props extends Omit<TouchProps, 'children'> {
  title: string;
  size?: number;
  /** Instead of the skin's colour. */
  color?: string;
  /** Rendered before the title. */
  icon?: ReactNode;
  /** The link's `alignSelf`. */
  align?: 'flex-start' | 'center' | 'flex-end';
  /** For a link at the end of a line: words narrower than the touch area stand at its right edge. */
  atEnd?: boolean;
}

/** A few words that can be pressed, in a place of their own. Within a sentence they would be too small to hit. */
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
