import {StyleSheet} from 'react-native';
import {IconButton} from '../../../../shared/ui/Touch';
import {SuccessTick} from '../../../assets/animations';
import {Picture} from '../../../assets/pictures';

interface Props {
  picture: 'face' | 'fingerprint';
  /** What a screen reader says. */
  label: string;
  /** The capture was accepted: a tick takes the button's place. */
  isDone: boolean;
  /** The tick takes presses too. */
  staysPressable?: boolean;
  onPress: () => void;
}

export const CaptureButton = ({picture, label, isDone, staysPressable, onPress}: Props) => (
  <IconButton label={label} disabled={isDone && !staysPressable} onPress={onPress} style={styles.button}>
    {isDone ? <SuccessTick size={100} /> : <Picture name={picture} size={100} />}
  </IconButton>
);

const styles = StyleSheet.create({button: {alignSelf: 'center'}});
