import {View} from 'react-native';
import {FieldError} from '@/shared/ui/FieldError';
import {Star, Txt} from '@/shared/ui/Txt';
import {PhotoStrip} from '@/trovik/onboarding/common/documents/PhotoStrip';
import type {Side} from '@/trovik/onboarding/common/documents/shopPhotos';
import {UploadRow} from '@/trovik/onboarding/common/documents/UploadRow';
import {useError, useValue} from '@/trovik/onboarding/common/form/form';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import type {ShopStep} from './useShopForm';

/** The photos from inside and outside the shop, and the status of their upload. */
export function ShopPhotos({step}: {step: ShopStep}) {
  const fileRequestId = useValue(step.form, 'fileRequestId');
  const reason = useValue(step.form, 'rejectReason');
  return (
    <>
      <Txt weight="medium">
        {text.UPLOAD_SHOP_PHOTOS} <Star />
      </Txt>
      <PhotoRow step={step} side="inside" label={text.INSIDE_SHOP_PHOTO} />
      <PhotoRow step={step} side="outside" label={text.OUTSIDE_SHOP_PHOTO} />
      <UploadRow isUploaded={!!fileRequestId} reason={reason} onUpload={step.upload} />
    </>
  );
}

function PhotoRow({
  step: {form, photos, takePhoto},
  side,
  label,
}: {
  step: ShopStep;
  side: Side;
  label: string;
}) {
  const ownError = useError(form, side);
  const errorOfBoth = useError(form, 'photos');
  return (
    <View>
      <PhotoStrip
        label={label}
        photos={photos.photosOf(side)}
        onTake={() => takePhoto(side)}
        onRemove={path => photos.remove(side, path)}
      />
      <FieldError text={ownError ?? errorOfBoth} />
    </View>
  );
}
