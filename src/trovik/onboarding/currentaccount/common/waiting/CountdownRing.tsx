import {StyleSheet, View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';
import {useCountdown} from '@/shared/hooks/useCountdown';
import {scaleSize, useScaleFont} from '@/shared/ui/scaling';
import {useSkin} from '@/shared/ui/skin';
import {Txt} from '@/shared/ui/Txt';
import {Cont} from '../tables/Cont';

const ORANGE = '#FF9300';
const RADIUS = 46;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const circle = {cx: 50, cy: 50, r: RADIUS, fill: 'none', strokeWidth: 8};

export interface Countdown {
  seconds: number;
  isRunning: boolean;
  onEnd: () => void;
}

export interface RingProps extends Countdown {
  /** With 2, nine seconds read "09". */
  digits?: number;
}

export function CountdownRing({digits = 1, seconds, ...countdown}: RingProps) {
  const {colors} = useSkin();
  const {left} = useCountdown(seconds, {...countdown, restsWithApp: true});
  const size = useScaleFont()(scaleSize(140));
  return (
    <View accessible accessibilityRole="timer" style={[styles.ring, {width: size, height: size}]}>
      <Svg width={size} height={size} viewBox="0 0 100 100" style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke={colors.line} />
        <Circle
          {...circle}
          stroke={ORANGE}
          strokeDasharray={[CIRCUMFERENCE, CIRCUMFERENCE]}
          strokeDashoffset={CIRCUMFERENCE * (1 - left / seconds)}
          transform="rotate(-90 50 50)"
        />
      </Svg>
      <Txt size={36} weight="bold" color={ORANGE}>
        {String(left).padStart(digits, '0')}
      </Txt>
      <Txt size={12} tone="muted">
        {left < Cont.number_2 ? Cont.second : Cont.seconds}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({ring: {alignItems: 'center', justifyContent: 'center'}});
