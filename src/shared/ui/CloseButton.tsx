import X from 'lucide-react-native/icons/x';
import {StyleSheet} from 'react-native';
import {useSkin} from './skin';
import {IconButton} from './Touch';

/** The cross in the top right corner of what it closes. */
export function CloseButton({onPress, color}: {onPress: () => void; color?: string}) {
  const {colors} = useSkin();
  return (
    <IconButton label="Close" onPress={onPress} style={styles.corner}>
      <X color={color ?? colors.text} />
    </IconButton>
  );
}

const styles = StyleSheet.create({corner: {position: 'absolute', top: 0, right: 4}});
