import {track} from '@/shared/track';
import {ImagePickerHandler} from '@/trovik/core/phone/ImagePickerHandler';
import {EventConst} from '@/trovik/texts/EventConst';

/** The photo's path, or nothing. */
export async function takeShopPhoto(): Promise<string | undefined> {
  const {end, path} = await ImagePickerHandler();
  if (end === 'cancelled') track(EventConst.RKYC_RET_SHOP_PHOTO_ERROR);
  return path;
}
