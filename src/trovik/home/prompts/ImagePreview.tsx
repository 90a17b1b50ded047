import {Image, StyleSheet, View} from 'react-native';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {COLORS} from '../../core/look/colors';
import {dispatch, useAppState} from '../../core/state/store';
import {CloseButton} from '../../core/widgets/CloseButton';

const close = () => dispatch.showImagePreview('');

/** One photo, whole, over everything. Other screens put its address into the state. */
export function ImagePreview() {
  const uri = useAppState('imagePreview');
  if (!uri) return null;
  return (
    <ModalFrame onBack={close}>
      <View style={styles.frame}>
        <Image accessibilityLabel="Photo" source={{uri}} resizeMode="contain" style={styles.image} />
        <CloseButton onPress={close} color={COLORS.white} />
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  frame: {flex: 1, paddingHorizontal: 16, paddingVertical: 48, backgroundColor: COLORS.black},
  image: {flex: 1},
});
