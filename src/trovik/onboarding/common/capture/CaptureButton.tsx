import {StyleSheet} from 'react-native';
import {useSkin} from '@/shared/ui/skin';
import {IconButton} from '@/shared/ui/Touch';
import {SHADOW} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {SuccessTick} from '@/trovik/assets/SuccessTick';

interface Props {
  picture: 'face' | 'fingerprint';
  /** What a screen reader says. */
  label: string;
  /** The capture was accepted: a tick takes the button's place. */
  isDone: boolean;
  /** The tick can be pressed too, for another capture. */
  staysPressable?: boolean;
  onPress: () => void;
}

/** Has the colour of a main button, as many screens have no other button. */
export function CaptureButton({picture, label, isDone, staysPressable, onPress}: Props) {
  const {button} = useSkin();
  return (
    <IconButton label={label} disabled={isDone && !staysPressable} onPress={onPress} style={styles.button}>
      {isDone ? (
        <SuccessTick size={SIZE} />
      ) : (
        <Picture name={picture} size={SIZE} color={button.fill} style={styles.raised} />
      )}
    </IconButton>
  );
}

const SIZE = 100;

const styles = StyleSheet.create({button: {alignSelf: 'center'}, raised: {boxShadow: SHADOW}});
