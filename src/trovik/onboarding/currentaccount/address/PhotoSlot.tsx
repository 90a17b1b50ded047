import {Column} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {CameraTile, PhotoTile} from '@/trovik/onboarding/common/documents/PhotoTiles';

interface Props {
  label: string;
  path: string;
  isLocked: boolean;
  onTake: () => void;
  onRemove: () => void;
}

/** One photo, or the camera button until it is taken. */
export const PhotoSlot = ({label, path, onTake, ...photo}: Props) => (
  <Column gap={4} align="flex-start" fill>
    {path ? (
      <PhotoTile {...photo} label={`${label} photo`} uri={path} />
    ) : (
      <CameraTile label={label} onPress={onTake} />
    )}
    <Txt>{label}</Txt>
  </Column>
);
