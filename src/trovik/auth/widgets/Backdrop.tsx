import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {COLORS} from '@/trovik/core/look/colors';

/** The app's background at the top of the signed-out screens. */
export const Backdrop = ({height, children}: {height: number; children?: ReactNode}) => (
  <View style={[styles.box, {height}]}>
    <View style={[styles.circle, styles.upper]} />
    <View style={[styles.circle, styles.lower]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: {width: '100%', justifyContent: 'center', overflow: 'hidden', backgroundColor: COLORS.color_013165},
  circle: {
    position: 'absolute',
    width: 320,
    height: 320,
    borderRadius: 160,
    backgroundColor: COLORS.color_075EE8,
  },
  upper: {top: -200, right: -100, opacity: 0.55},
  lower: {bottom: -250, left: -120, opacity: 0.3},
});
