import {StyleSheet} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {Star, Txt} from '@/shared/ui/Txt';
import {CameraTile, OVERHANG, PhotoTile} from './PhotoTiles';

interface Props {
  /** The title, and the camera button's name for a screen reader. */
  label: string;
  required?: boolean;
  photos: readonly string[];
  onTake: () => void;
  onRemove: (path: string) => void;
}

/** A camera button and the photos taken with it. */
export const PhotoStrip = ({label, required, photos, onTake, onRemove}: Props) => (
  <Column gap={0}>
    <Txt size={12} tone="muted">
      {label}
      {required && <Star />}
    </Txt>
    <Row wrap gap={0} align="flex-end" style={styles.tiles}>
      <CameraTile label={label} onPress={onTake} />
      {photos.map((uri, index) => (
        <PhotoTile key={uri} label={`Photo ${index + 1}`} uri={uri} onRemove={() => onRemove(uri)} />
      ))}
    </Row>
  </Column>
);

// Each tile has room for a cross above it. Without this margin that room would keep the photos too far from the label.
const styles = StyleSheet.create({tiles: {marginTop: -OVERHANG / 2}});
