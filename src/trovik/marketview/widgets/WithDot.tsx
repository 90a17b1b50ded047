import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {COLORS} from '@/trovik/core/look/colors';
import {outletIcon} from '@/trovik/core/look/icons';

const DOT = 25;

/** The picture of an outlet or a village, with the dot of its status at the top right. */
export const WithDot = ({color, children}: {color?: string | null; children: ReactNode}) => (
  <View style={styles.picture}>
    {children}
    <View style={styles.dot}>{outletIcon(color ?? COLORS.transparent, DOT, DOT)}</View>
  </View>
);

const styles = StyleSheet.create({
  picture: {paddingTop: 5, paddingHorizontal: 2},
  dot: {position: 'absolute', top: 0, right: 0},
});
