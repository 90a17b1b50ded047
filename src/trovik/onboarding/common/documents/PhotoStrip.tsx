import {StyleSheet} from 'react-native';
import {Column, Row} from '@/shared/ui/layout';
import {Star, Txt} from '@/shared/ui/Txt';
import {CameraTile, OVERHANG, PhotoTile} from './PhotoTiles';

interface Props {
  /** Also the name of the camera button. */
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

// A tile's cross is smaller than its room, which would part the label from its photos.
const styles = StyleSheet.create({tiles: {marginTop: -OVERHANG / 2}});
