import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {useCountdown} from '@/shared/hooks/useCountdown';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {CaptionedWindow} from './CaptionedWindow';
import {CHECK_SECONDS} from './checkPhotos';

/** Covers the screen while the photos are checked: a ring closes around the seconds that are left. */
export function ProgressLoader() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const closing = Animated.timing(progress, {
      toValue: 1,
      duration: CHECK_SECONDS * 1000,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    closing.start();
    return () => closing.stop();
  }, [progress]);

  // Two half rings turn into view, one after the other. The native side does that alone; a growing line would need
  // JavaScript for each frame.
  const turned = (from: number, angles: string[]) => ({
    transform: [
      {
        rotate: progress.interpolate({
          inputRange: [from, from + 0.5],
          outputRange: angles,
          extrapolate: 'clamp',
        }),
      },
    ],
  });

  return (
    <CaptionedWindow caption="Verifying shop photos, please wait.">
      <View style={styles.disc}>
        <View style={[styles.half, styles.right]}>
          <Animated.View style={[styles.arc, styles.right, turned(0, ['-135deg', '45deg'])]} />
        </View>
        <View style={[styles.half, styles.left]}>
          <Animated.View style={[styles.arc, styles.left, turned(0.5, ['45deg', '225deg'])]} />
        </View>
        <SecondsLeft />
      </View>
    </CaptionedWindow>
  );
}

function SecondsLeft() {
  const {left} = useCountdown(CHECK_SECONDS);
  return (
    <Txt size={38} weight="bold" allowFontScaling={false}>
      {left}
    </Txt>
  );
}

const STROKE = 8;
const OUTER = 60 + STROKE / 2;

const circle = {width: 2 * OUTER, height: 2 * OUTER, borderRadius: OUTER};

const styles = StyleSheet.create({
  disc: {...circle, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.grey89},
  half: {position: 'absolute', width: OUTER, height: 2 * OUTER, overflow: 'hidden'},
  arc: {
    ...circle,
    position: 'absolute',
    borderWidth: STROKE,
    borderColor: COLORS.transparent,
    borderTopColor: COLORS.red,
    borderRightColor: COLORS.red,
  },
  left: {left: 0},
  right: {right: 0},
});
