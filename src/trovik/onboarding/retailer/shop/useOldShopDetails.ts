import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTapGuard} from '@/shared/hooks/useTapGuard';
import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {uploadFiles} from '@/trovik/onboarding/common/application/applicationRequests';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {awaitState} from '../awaitState';
import {waits} from '../waits';
import {takeShopPhoto} from './takeShopPhoto';
import {openSummary, useShopAddress} from './useShopAddress';

const askForPhoto = () => onErrorHandler({message2: OnboardingConst.UPLOAD_STORE_PICTURE});

export function useOldShopDetails() {
  const work = useStepWork();
  const address = useShopAddress();
  // A second tap within three seconds saves nothing, even if the first save has already failed.
  const {mayStart} = useTapGuard<'save'>(3000);
  const [photo, setPhoto] = useState<{path?: string; wasCaptured: boolean}>({wasCaptured: false});
  /** Closes only after the photo was uploaded, so the bank always has the photo that shows on the form. */
  const [isPhotoOpen, setPhotoOpen] = useState(false);

  const capture = useSingleRun(async () => {
    setPhoto({wasCaptured: photo.wasCaptured});
    const path = await takeShopPhoto();
    if (path) setPhoto({path, wasCaptured: true});
  });

  const submitPhoto = useSingleRun(async () => {
    const {path} = photo;
    if (!path) return askForPhoto();
    track(EventConst.RKYC_RET_SHOP_UPLOAD_SHOP_PHOTO);
    if (!(await work(stay => uploadFiles(path, 'RET', MessageConst.DOC_TYPE_PHOTO_VALUE, stay)))) return;
    track(EventConst.RKYC_RET_SHOP_SUBMIT_SHOP_PHOTO);
    setPhotoOpen(false);
  });

  const proceed = useSingleRun(async () => {
    if (!address.passes()) return;
    if (!photo.path) return askForPhoto();
    if (!mayStart('save')) return;
    const isSaved = await work(
      async stay =>
        (await address.save(stay)).end === 'accepted' && (await awaitState(waits.shop, stay)).reached,
    );
    if (isSaved) openSummary();
  });

  return {
    form: address.form,
    photo,
    isPhotoOpen,
    openPhoto: () => setPhotoOpen(true),
    capture,
    submitPhoto,
    proceed,
  };
}
