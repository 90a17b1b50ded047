/*
 * Shows the photo whose address is in the state as `imagePreview`, and nothing while that is
 * empty. Going back and the button share one way out, which empties the address.
 */
import {Image, Pressable, StyleSheet, View} from 'react-native';
import {ModalFrame} from '../../shared/ModalFrame';
import {Picture} from '../assets/pictures';
import {COLORS} from '../core/colors';
import {actions} from '../core/state';
import {store, useAppState} from '../core/store';

const close = () => store.dispatch(actions.showImagePreview(''));

/** One photo, whole, over everything. Other screens put its address into the state. */
export function ImagePreview() {
  const uri = useAppState('imagePreview');
  if (!uri) return null;
  return (
    <ModalFrame onBack={close}>
      <View style={styles.frame}>
        <Image accessibilityLabel="Photo" source={{uri}} resizeMode="contain" style={styles.image} />
        <Pressable accessibilityRole="button" accessibilityLabel="Close" onPress={close} style={styles.close}>
          <Picture name="close" color={COLORS.white} />
        </Pressable>
      </View>
    </ModalFrame>
  );
}

/**
 * `flex: 1` gives the image its height, as it has no size of its own. The vertical padding leaves
 * room for the button, which is positioned absolutely.
 */
const styles = StyleSheet.create({
  frame: {flex: 1, paddingHorizontal: 16, paddingVertical: 48, backgroundColor: COLORS.black},
  image: {flex: 1},
  close: {position: 'absolute', top: 4, right: 4, padding: 12},
});
