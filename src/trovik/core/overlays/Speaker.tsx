import {useEffect, useEffectEvent, useState} from 'react';
import {ActivityIndicator, Animated, StyleSheet} from 'react-native';
import {onSpeech, stopSpeak, translateText} from '@/host/TextToSpeech';
import {settings} from '@/settings';
import {useTimeout} from '@/shared/hooks/useTimeout';
import {track} from '@/shared/track';
import {IconButton} from '@/shared/ui/Touch';
import {TARGET} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {COLORS} from '../look/colors';
import {dispatch, store} from '../state/store';

/** Lets the host read a text aloud, in the language of the user's Indian state. */
export function Speaker({text}: {text: string}) {
  const [speaking, setSpeaking] = useState(false);
  const [waiting, setWaiting] = useState(false);
  const [available, setAvailable] = useState(true);
  const [shaking] = useState(() => store.getState().isFirstTimeSpeak);
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!shaking) return;
    const step = (toValue: number) => Animated.timing(offset, {toValue, duration: 50, useNativeDriver: true});
    const shake = Animated.loop(Animated.sequence([step(-5), step(1), Animated.delay(50)]), {iterations: 5});
    shake.start();
    return () => shake.stop();
  }, [shaking, offset]);

  useEffect(
    () =>
      onSpeech(progress => {
        const failed = progress === CommonConst.TTS_Error;
        if (failed) setAvailable(false);
        if (failed || progress === CommonConst.TTS_Done) setSpeaking(false);
        if (failed || progress === CommonConst.TTS_Done || progress === CommonConst.TTS_Stop)
          setWaiting(false);
      }),
    [],
  );

  const endWithPopup = useEffectEvent(() => {
    if (speaking) stopSpeak();
  });
  useEffect(() => () => endWithPopup(), []);

  // The speech may still begin, so the button changes to "Stop reading".
  useTimeout(() => setWaiting(false), settings.limits.hostCall, waiting);

  const playTTS = () => {
    dispatch.isFirstTimeSpeak(false);
    setSpeaking(!speaking);
    setWaiting(!speaking);
    if (speaking) {
      track(EventConst.CLICK_ERROR_VOICEAUDIOMESSAGE_STOP);
      stopSpeak();
    } else {
      track(EventConst.CLICK_ERROR_VOICEAUDIOMESSAGE_PLAY);
      translateText(CommonConst.DEFAULT_TTS_LANG_SOURCE, store.getState().userState, text);
    }
  };

  if (!available) return null;
  return (
    <Animated.View style={[styles.place, {transform: [{translateX: offset}]}]}>
      {waiting ? (
        <ActivityIndicator accessibilityLabel="Preparing to read aloud" color={COLORS.blue} size={32} />
      ) : (
        <IconButton label={speaking ? 'Stop reading' : 'Read aloud'} onPress={playTTS}>
          <Picture name={speaking ? 'volume-off' : 'volume-up'} size={32} />
        </IconButton>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {alignSelf: 'flex-end', width: TARGET, height: TARGET, justifyContent: 'center'},
});
