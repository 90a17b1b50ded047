import {Image, StyleSheet} from 'react-native';
import {CloseButton} from '@/shared/ui/CloseButton';
import {TARGET} from '@/shared/ui/tokens';
import {Window} from '@/shared/ui/Window';
import {COLORS} from '@/trovik/core/look/colors';
import {dispatch, useAppState} from '@/trovik/core/state/store';

const close = () => dispatch.showImagePreview('');

/** One whole photo, above everything. Other screens put its address into the state. */
export function ImagePreview() {
  const uri = useAppState('imagePreview');
  if (!uri) return null;
  return (
    <Window label="Photo preview" onBack={close} style={styles.frame}>
      <Image accessibilityLabel="Photo" source={{uri}} resizeMode="contain" style={styles.image} />
      <CloseButton onPress={close} color={COLORS.white} />
    </Window>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    alignSelf: 'stretch',
    paddingHorizontal: 16,
    paddingVertical: TARGET,
    backgroundColor: COLORS.black,
  },
  image: {flex: 1},
});
