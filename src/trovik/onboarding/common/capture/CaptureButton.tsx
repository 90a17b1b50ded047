import {Pressable, StyleSheet} from 'react-native';
import {SuccessTick} from '../../../assets/animations';
import {Picture} from '../../../assets/pictures';

interface Props {
  picture: 'face' | 'fingerprint';
  /** What a screen reader says. */
  label: string;
  /** The capture was accepted: a tick takes the button's place. */
  isDone: boolean;
  onPress: () => void;
}

export const CaptureButton = ({picture, label, isDone, onPress}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={isDone}
    onPress={onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
  >
    {isDone ? <SuccessTick size={100} /> : <Picture name={picture} size={100} />}
  </Pressable>
);

const styles = StyleSheet.create({button: {alignSelf: 'center'}, pressed: {opacity: 0.6}});
