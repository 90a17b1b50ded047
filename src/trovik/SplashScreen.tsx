// The app's first screen. It must be rendered fast, so it uses plain views only, and loads other libraries afterwards.

import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet, View} from 'react-native';
import {track} from '@/shared/track';
import {COLORS} from '@/trovik/core/look/colors';
import {dispatch} from '@/trovik/core/state/store';
import {Logo} from '@/trovik/core/widgets/Logo';
import {EventConst} from '@/trovik/texts/EventConst';
import {loadSignInLibraries} from './loadSignInLibraries';

const SHOWN_FOR = 4000;
/** The progress bar moves by then. Loading doesn't stop it, as its animation is native. */
const IDLE_AFTER = 50;

export function SplashScreen() {
  const [moving, setMoving] = useState(false);

  useEffect(() => {
    setMoving(true);
    const loading = setTimeout(loadSignInLibraries, IDLE_AFTER);
    const timer = setTimeout(() => {
      track(EventConst.TrovikAPP_LOGIN_SCREEN);
      dispatch.setAppFlow('AUTHENTICATION');
    }, SHOWN_FOR);
    return () => {
      clearTimeout(loading);
      clearTimeout(timer);
    };
  }, []);

  return (
    <View style={styles.screen}>
      <View style={[styles.circle, styles.upper]} />
      <View style={[styles.circle, styles.lower]} />
      <Logo height={64} inverse />
      <View style={styles.track}>{moving && <Progress />}</View>
    </View>
  );
}

function Progress() {
  const [done] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const filling = Animated.timing(done, {
      toValue: 1,
      duration: SHOWN_FOR,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: true,
    });
    filling.start();
    return () => filling.stop();
  }, [done]);
  return <Animated.View style={[styles.progress, {transform: [{scaleX: done}]}]} />;
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: COLORS.color_013165,
  },
  circle: {
    position: 'absolute',
    width: 480,
    height: 480,
    borderRadius: 240,
    backgroundColor: COLORS.color_075EE8,
  },
  upper: {top: -260, right: -220, opacity: 0.55},
  lower: {bottom: -320, left: -240, opacity: 0.3},
  track: {
    width: 160,
    height: 4,
    marginTop: 40,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF33',
  },
  progress: {flex: 1, borderRadius: 2, backgroundColor: COLORS.white, transformOrigin: 'left'},
});
