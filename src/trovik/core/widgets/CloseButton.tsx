import {Pressable, StyleSheet} from 'react-native';
import {Picture} from '../../assets/pictures';

/** The cross in the top right corner of what it closes. */
export const CloseButton = ({onPress, color}: {onPress: () => void; color?: string}) => (
  <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={onPress} style={styles.corner}>
    <Picture name="close" color={color} />
  </Pressable>
);

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
