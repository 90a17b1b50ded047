import {Image, StyleSheet} from 'react-native';
import {IconButton} from '@/shared/ui/Touch';
import {starred, Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {RetailerNote} from '../RetailerNote';
import {ShopScreen} from './ShopScreen';
import {shopPhotoTexts} from './shopPhotoTexts';
import {useOldShopDetails} from './useOldShopDetails';

/** The shop step if photos are not checked automatically: the address and one photo. */
export function OldShopDetails() {
  const {form, photo, isPhotoOpen, openPhoto, capture, submitPhoto, proceed} = useOldShopDetails();
  return (
    <ShopScreen
      form={form}
      onProceed={proceed}
      preview={isPhotoOpen ? {...photo, onCapture: capture, onSubmit: submitPhoto} : undefined}
    >
      <Txt weight="medium">{starred(shopPhotoTexts.uploadShopPhotos)}</Txt>
      <IconButton label={shopPhotoTexts.uploadShopPhotos} onPress={openPhoto} style={styles.frame}>
        {photo.path ? (
          <Image source={{uri: photo.path}} style={StyleSheet.absoluteFill} />
        ) : (
          <Picture name="camera" size={28} color={COLORS.blue} />
        )}
      </IconButton>
      <RetailerNote text={text.SHOP_PHOTO_CONDITION} />
    </ShopScreen>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: 72,
    height: 72,
    overflow: 'hidden',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.blue,
    borderRadius: RADIUS.card,
  },
});
