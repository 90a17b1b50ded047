import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';

interface Props {
  left?: ReactNode;
  /** The middle. */
  children: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The frame of every header: its sides are equally wide, so that the title stands in the middle. */
export const Bar = ({left, children, right, style}: Props) => (
  <View style={[styles.bar, style]}>
    <View style={styles.side}>{left}</View>
    <View style={styles.middle}>{children}</View>
    <View style={[styles.side, styles.end]}>{right}</View>
  </View>
);

interface TitleProps {
  children: string;
  /** How many lines it may take. */
  lines?: number;
  style?: StyleProp<TextStyle>;
}

export const Title = ({children, lines = 2, style}: TitleProps) => (
  <Text accessibilityRole="header" numberOfLines={lines} style={[styles.title, style]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center', minHeight: 60, backgroundColor: COLORS.white},
  side: {width: 56, alignItems: 'flex-start'},
  end: {alignItems: 'flex-end'},
  middle: {flex: 1, alignItems: 'center'},
  title: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 20, textAlign: 'center', color: COLORS.black},
});
