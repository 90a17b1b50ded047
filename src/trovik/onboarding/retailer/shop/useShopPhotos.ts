import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {useAppState} from '@/trovik/core/state/store';
import {getPdfFileSizeInMB} from '@/trovik/core/utilities';
import {type Side, shopPhotos} from '@/trovik/onboarding/common/documents/shopPhotos';
import {uploadShopDocumentFile} from '@/trovik/onboarding/common/documents/uploadRequests';
import {usePhotoDocument} from '@/trovik/onboarding/common/documents/usePhotoDocument';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {takeShopPhoto} from './takeShopPhoto';

export type ShopPhotos = ReturnType<typeof useShopPhotos>;

/** One photo inside the shop and one outside, each shown for approval first, and their upload as one PDF. */
export function useShopPhotos() {
  const {onboardingMobileNo = '', appId = ''} = useAppState('onBoardData') ?? {};
  const mode = useAppState('verificationMode');
  const [photoToApprove, setPhotoToApprove] = useState<{side: Side; path: string}>();
  const [size, setSize] = useState<string | null>(null);
  const document = usePhotoDocument({
    ...shopPhotos,
    removalClears: true,
    customerId: onboardingMobileNo,
    fileNameMiddle: CommonConst.SHOP_PHOTO_LABEL,
    async upload(file) {
      setSize(await getPdfFileSizeInMB(file.path));
      return uploadShopDocumentFile(file, appId, mode);
    },
  });

  const take = useSingleRun(async (side: Side) => {
    const path = document.hasRoom(side) ? await takeShopPhoto() : undefined;
    if (path) setPhotoToApprove({side, path});
  });

  const accept = useSingleRun(async () => {
    if (!photoToApprove) return;
    track(EventConst.RKYC_RET_SHOP_UPLOAD_SHOP_PHOTO);
    document.add(photoToApprove.side, photoToApprove.path);
    setPhotoToApprove(undefined);
  });

  function remove(side: Side, path: string) {
    document.remove(side, path);
    setSize(null);
  }

  function clear() {
    document.clear();
    setSize(null);
  }

  const {photosOf, upload, sent} = document;
  return {photosOf, photoToApprove, take, accept, remove, clear, size, upload, sent};
}
