import {Pressable, StyleSheet} from 'react-native';
import {useBackKey} from '../../shared/hooks/useBackKey';
import {Picture} from '../assets/pictures';

interface Props {
  onPress: () => void;
  color?: string;
}

/**
 * The arrow of a header, and the phone's back key with it. A screen that listens to the key itself is asked first,
 * since the header is drawn before it.
 */
export function BackButton({onPress, color}: Props) {
  useBackKey(true, () => {
    onPress();
    return true;
  });

  return (
    <Pressable accessibilityRole="button" accessibilityLabel="Back" onPress={onPress} style={styles.target}>
      <Picture name="backbutton" size={27} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  target: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
});
