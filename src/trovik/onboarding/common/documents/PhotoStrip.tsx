import {Image, StyleSheet, View} from 'react-native';
import {Column, Row} from '../../../../shared/ui/layout';
import {IconButton} from '../../../../shared/ui/Touch';
import {Star, Txt} from '../../../../shared/ui/Txt';
import {RADIUS, TARGET} from '../../../../shared/ui/tokens';
import {Picture} from '../../../assets/pictures';
import {COLORS} from '../../../core/look/colors';
import {dispatch} from '../../../core/state/store';

interface Props {
  /** Also the name of the camera button. */
  label: string;
  required?: boolean;
  photos: readonly string[];
  onTake: () => void;
  onRemove: (path: string) => void;
}

/** A camera button and the photos taken with it. A press on one shows it whole. */
export const PhotoStrip = ({label, required, photos, onTake, onRemove}: Props) => (
  <Column gap={0}>
    <Txt size={12} tone="muted">
      {label}
      {required && <Star />}
    </Txt>
    <Row wrap gap={0} align="flex-end">
      <IconButton label={label} onPress={onTake} style={[styles.tile, styles.camera]}>
        <Picture name="camera" size={28} color={COLORS.blue} />
      </IconButton>
      {photos.map((uri, index) => (
        <View key={uri}>
          <IconButton
            label={`Photo ${index + 1}`}
            onPress={() => dispatch.showImagePreview(uri)}
            style={styles.tile}
          >
            <Image source={{uri}} style={styles.photo} />
          </IconButton>
          <IconButton label={`Remove photo ${index + 1}`} onPress={() => onRemove(uri)} style={styles.remove}>
            <View style={styles.cross}>
              <Picture name="close" size={14} color={COLORS.white} />
            </View>
          </IconButton>
        </View>
      ))}
    </Row>
  </Column>
);

const TILE = 72;
/** Room for the cross, which stands on a photo's corner: Android takes no press outside a view's parent. */
const OVERHANG = TARGET / 2;

const styles = StyleSheet.create({
  tile: {width: TILE, height: TILE, marginTop: OVERHANG, marginRight: OVERHANG},
  camera: {borderWidth: 1, borderStyle: 'dashed', borderColor: COLORS.blue, borderRadius: RADIUS.card},
  photo: {width: TILE, height: TILE, borderRadius: RADIUS.card, backgroundColor: COLORS.disabled_color},
  remove: {position: 'absolute', top: 0, right: 0},
  cross: {padding: 4, borderRadius: 11, backgroundColor: COLORS.color_292C31},
});
