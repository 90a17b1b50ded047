import {StyleSheet, View} from 'react-native';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '../look/colors';

interface Props {
  height?: number;
  /** For a dark background. */
  inverse?: boolean;
}

/** The app's sign and name. It uses plain views only, since the first screen must be rendered fast. */
export function Logo({height = 35, inverse = false}: Props) {
  const ground = inverse ? COLORS.white : COLORS.color_075EE8;
  const ink = inverse ? COLORS.color_075EE8 : COLORS.white;
  const bar = (left: number, top: number, width: number, tall: number, color = ink) => ({
    position: 'absolute' as const,
    left: height * left,
    top: height * top,
    width: height * width,
    height: height * tall,
    borderRadius: height,
    backgroundColor: color,
  });
  return (
    <View accessible accessibilityRole="image" accessibilityLabel="trovik" style={styles.row}>
      <View style={{width: height, height, borderRadius: height * 0.28, backgroundColor: ground}}>
        <View style={bar(0.38, 0.18, 0.14, 0.64)} />
        <View style={bar(0.22, 0.36, 0.46, 0.14)} />
        <View style={bar(0.38, 0.68, 0.32, 0.14)} />
        <View style={bar(0.68, 0.18, 0.14, 0.14, COLORS.yellow)} />
      </View>
      <Txt
        size={height * 0.8}
        weight="bold"
        color={inverse ? COLORS.white : COLORS.color_013165}
        allowFontScaling={false}
        style={[styles.name, {lineHeight: height}]}
      >
        trovik
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 10},
  name: {letterSpacing: -0.5},
});
