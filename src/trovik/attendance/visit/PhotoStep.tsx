import type {ReactNode} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {openRoute} from '../../core/navigation/openRoute';
import {CommonConst} from '../../texts/CommonConst';
import type {usePhotos} from './usePhotos';

const singles = [
  {kind: 'Compliance', title: CommonConst.COMPLIANCE_POSTER},
  {kind: 'Marketing', title: CommonConst.MARKET_ACTIVITY},
] as const;

export function PhotoStep({photos}: {photos: ReturnType<typeof usePhotos>}) {
  const {held, missing} = photos;
  return (
    <View>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.heading}>
          {CommonConst.ADD_PHOTOS_TITLE}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={CommonConst.PHOTO_GUIDELINES}
          onPress={() => openRoute('PhotoGuidelines')}
          style={styles.guidelines}
        >
          <Picture name="guidelines" size={18} />
          <Text style={styles.link}> {CommonConst.PHOTO_GUIDELINES}</Text>
        </Pressable>
      </View>
      <View style={styles.box}>
        {singles.map(({kind, title}) => (
          <Kind key={kind} title={title} isMissing={missing[kind]}>
            <Tile
              name={title}
              photo={held[kind].photo}
              onAdd={() => photos.take(kind)}
              onRemove={() => photos.remove(kind)}
            />
          </Kind>
        ))}
        <Kind title={CommonConst.SHOP_BRANDING} isMissing={missing.Branding}>
          <Tile
            name={CommonConst.INSIDE_SHOP_BRANDING}
            isLabelled
            photo={held.Branding.inside}
            onAdd={photos.takeInside}
            onReplace={photos.takeInside}
            onRemove={photos.forgetInside}
          />
          <Tile
            name={CommonConst.OUTSIDE_SHOP_BRANDING}
            isLabelled
            photo={held.Branding.photo}
            onAdd={photos.takeOutside}
            onRemove={() => photos.remove('Branding')}
          />
        </Kind>
      </View>
    </View>
  );
}

const Kind = (props: {title: string; isMissing?: boolean; children: ReactNode}) => (
  <View style={styles.kind}>
    <Text style={styles.title}>{props.title}</Text>
    {props.isMissing && <Text style={styles.missing}>{CommonConst.ALL_IMAGES_MENDATORY}</Text>}
    <View style={styles.tiles}>{props.children}</View>
  </View>
);

interface TileProps {
  name: string;
  isLabelled?: boolean;
  photo?: string;
  onAdd: () => void;
  /** For a photo that can be taken anew over the old one. */
  onReplace?: () => void;
  onRemove: () => void;
}

const Tile = ({name, isLabelled, photo, onAdd, onReplace, onRemove}: TileProps) => (
  <View style={styles.tile}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Photo: ${name}`}
      disabled={!!photo && !onReplace}
      onPress={photo ? onReplace : onAdd}
      style={({pressed}) => [styles.target, pressed && styles.pressed]}
    >
      {photo ? <Image source={{uri: photo}} style={styles.photo} /> : <Picture name="addPhoto" size={32} />}
      {isLabelled && <Text style={styles.label}>{name}</Text>}
    </Pressable>
    {photo && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Remove photo: ${name}`}
        hitSlop={10}
        onPress={onRemove}
        style={styles.cross}
      >
        <Picture name="close" size={16} color={COLORS.white} />
      </Pressable>
    )}
  </View>
);

const PHOTO = 56;

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8},
  heading: {flexShrink: 1, fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 16, color: COLORS.color_292C31},
  guidelines: {flexDirection: 'row', alignItems: 'center', minHeight: 44},
  link: {
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: 12,
    textTransform: 'uppercase',
    color: COLORS.color_075EE8,
  },
  box: {
    gap: 16,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: COLORS.color_DADFE7,
    backgroundColor: COLORS.white,
  },
  kind: {gap: 6},
  title: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_292C31},
  missing: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, color: COLORS.red},
  tiles: {flexDirection: 'row', gap: 12},
  tile: {flex: 1},
  target: {
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 8,
    borderRadius: 10,
    backgroundColor: COLORS.color_F4F5FF,
  },
  pressed: {opacity: 0.6},
  photo: {width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2},
  label: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, color: COLORS.color_696B6F},
  cross: {
    position: 'absolute',
    top: 8,
    left: '50%',
    width: 24,
    height: 24,
    marginLeft: PHOTO / 2 - 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: COLORS.color_292C31,
  },
});
