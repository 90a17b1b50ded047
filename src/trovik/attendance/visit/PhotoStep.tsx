import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {FieldError} from '@/shared/ui/FieldError';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {usePhotos} from './usePhotos';

const singles = [
  {kind: 'Compliance', title: CommonConst.COMPLIANCE_POSTER},
  {kind: 'Marketing', title: CommonConst.MARKET_ACTIVITY},
] as const;

export function PhotoStep({photos}: {photos: ReturnType<typeof usePhotos>}) {
  const {photosByKind, missing} = photos;
  return (
    <View>
      <Row wrap gap={0} justify="space-between">
        <Heading weight="bold">{CommonConst.ADD_PHOTOS_TITLE}</Heading>
        <Link
          accessibilityRole="button"
          accessibilityLabel={CommonConst.PHOTO_GUIDELINES}
          title={CommonConst.PHOTO_GUIDELINES.toUpperCase()}
          size={12}
          icon={<Picture name="guidelines" size={18} />}
          onPress={() => openRoute('PhotoGuidelines')}
        />
      </Row>
      <Card gap={16}>
        {singles.map(({kind, title}) => (
          <Kind key={kind} title={title} isMissing={missing[kind]}>
            <Tile
              name={title}
              photo={photosByKind[kind].photo}
              onAdd={() => photos.take(kind)}
              onRemove={() => photos.remove(kind)}
            />
          </Kind>
        ))}
        <Kind title={CommonConst.SHOP_BRANDING} isMissing={missing.Branding}>
          <Tile
            name={CommonConst.INSIDE_SHOP_BRANDING}
            isLabelled
            photo={photosByKind.Branding.inside}
            onAdd={photos.takeInside}
            onReplace={photos.takeInside}
            onRemove={photos.forgetInside}
          />
          <Tile
            name={CommonConst.OUTSIDE_SHOP_BRANDING}
            isLabelled
            photo={photosByKind.Branding.photo}
            onAdd={photos.takeOutside}
            onRemove={() => photos.remove('Branding')}
          />
        </Kind>
      </Card>
    </View>
  );
}

const Kind = (props: {title: string; isMissing?: boolean; children: ReactNode}) => (
  <Column gap={4}>
    <Txt weight="semiBold">{props.title}</Txt>
    <FieldError text={props.isMissing && CommonConst.ALL_IMAGES_MENDATORY} />
    <Row gap={12} align="stretch">
      {props.children}
    </Row>
  </Column>
);

interface TileProps {
  name: string;
  isLabelled?: boolean;
  photo?: string;
  onAdd: () => void;
  /** Only if the photo can be replaced without being removed first. */
  onReplace?: () => void;
  onRemove: () => void;
}

const Tile = ({name, isLabelled, photo, onAdd, onReplace, onRemove}: TileProps) => (
  <Column fill>
    <IconButton
      label={`Photo: ${name}`}
      disabled={!!photo && !onReplace}
      onPress={photo ? onReplace : onAdd}
      style={styles.tile}
    >
      {photo ? <Image source={{uri: photo}} style={styles.photo} /> : <Picture name="addPhoto" size={32} />}
      {isLabelled && (
        <Txt size={12} tone="muted" align="center">
          {name}
        </Txt>
      )}
    </IconButton>
    {photo && (
      <IconButton label={`Remove photo: ${name}`} onPress={onRemove} style={styles.remove}>
        <Picture name="close" size={16} color={COLORS.white} style={styles.cross} />
      </IconButton>
    )}
  </Column>
);

const PHOTO = 56;

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    minHeight: 88,
    gap: 4,
    padding: 8,
    borderRadius: RADIUS.card,
    backgroundColor: COLORS.color_F4F5FF,
  },
  photo: {width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2},
  remove: {position: 'absolute', top: 0, left: '50%', marginLeft: 8},
  cross: {width: 24, height: 24, borderRadius: 12, backgroundColor: COLORS.color_292C31},
});
