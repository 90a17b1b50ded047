import {Image, StyleSheet, View} from 'react-native';
import {IconButton} from '@/shared/ui/Touch';
import {RADIUS, TARGET} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {dispatch} from '@/trovik/core/state/store';

export const CameraTile = ({label, onPress}: {label: string; onPress: () => void}) => (
  <IconButton label={label} onPress={onPress} style={[styles.tile, styles.camera]}>
    <Picture name="camera" size={28} color={COLORS.blue} />
  </IconButton>
);

interface Props {
  label: string;
  uri: string;
  /** The photo can't be pressed, and has no cross. */
  isLocked?: boolean;
  onRemove: () => void;
}

/** A photo with a cross that removes it. A press on the photo shows it in full size. */
export const PhotoTile = ({label, uri, isLocked, onRemove}: Props) => (
  <View>
    <IconButton
      label={label}
      disabled={isLocked}
      onPress={() => dispatch.showImagePreview(uri)}
      style={styles.tile}
    >
      <Image source={{uri}} style={styles.photo} />
    </IconButton>
    {!isLocked && (
      <IconButton label={`Remove ${label.toLowerCase()}`} onPress={onRemove} style={styles.remove}>
        <View style={styles.cross}>
          <Picture name="close" size={14} color={COLORS.white} />
        </View>
      </IconButton>
    )}
  </View>
);

const TILE = 72;
/** Room for the cross, which overlaps the photo's corner: Android ignores presses outside a view's parent. */
export const OVERHANG = TARGET / 2;

const styles = StyleSheet.create({
  tile: {width: TILE, height: TILE, marginTop: OVERHANG, marginRight: OVERHANG},
  camera: {borderWidth: 1, borderStyle: 'dashed', borderColor: COLORS.blue, borderRadius: RADIUS.card},
  photo: {width: TILE, height: TILE, borderRadius: RADIUS.card, backgroundColor: COLORS.disabled_color},
  remove: {position: 'absolute', top: 0, right: 0},
  cross: {padding: 4, borderRadius: 11, backgroundColor: COLORS.color_292C31},
});
