import {useState} from 'react';
import {useSingleRun} from '../../../shared/hooks/useSingleRun';
import {onErrorHandler} from '../../core/overlays/onErrorHandler';
import {useAppState} from '../../core/state/store';
import {fillFromPosition} from '../../onboarding/common/address/fillAddress';
import {getAddressFromPincode} from '../../onboarding/common/address/pincodeRequests';
import {type Side, shopPhotos} from '../../onboarding/common/documents/shopPhotos';
import {usePhotoDocument} from '../../onboarding/common/documents/usePhotoDocument';
import {type Check, useForm} from '../../onboarding/common/form/form';
import {showSomethingWentWrong} from '../../onboarding/common/service/runRequest';
import {useStepWork} from '../../onboarding/common/steps/useStepWork';
import {OnboardingConst as text} from '../../texts/OnboardingConst';
import {blankShop, checksOf, type Shop, type ShopField, type ShopLists} from './shopFields';
import {uploadDocumentFile} from './shopRequests';

export interface ShopRules {
  fields: ShopField[];
  /** Follow those of the fields. An error shows under the photos of its `Side`, or as "photos" under both. */
  photoChecks: (hasPhoto: (side: Side) => boolean) => Check<Shop>[];
  /** The address of the position is cut to it. */
  longestAddress?: number;
  save: (shop: Shop) => Promise<boolean>;
  onSaved: () => void;
}

export type ShopStep = ReturnType<typeof useShopForm>;

/** What the shop step of both flows does once it is open. How it opens is each flow's own. */
export function useShopForm({fields, photoChecks, longestAddress, save, onSaved}: ShopRules) {
  const work = useStepWork();
  const form = useForm(blankShop);
  const [lists, setLists] = useState<ShopLists>({});
  const photos = usePhotoDocument({
    ...shopPhotos,
    customerId: useAppState('retailerRekycData')?.customerId ?? '',
    middle: text.SHOP_PHOTO,
    upload: uploadDocumentFile,
  });

  async function fillAddress(life: AbortSignal) {
    const end = await fillFromPosition(form, {
      lookUp: getAddressFromPincode,
      writes: ({address, pin, city, state}) => ({
        addressLine2: address.slice(0, longestAddress),
        pinCode: pin,
        city,
        state,
      }),
      life,
    });
    if (end === 'noPin') showSomethingWentWrong();
  }

  async function takePhoto(side: Side) {
    if (await photos.take(side)) form.clearError();
  }

  async function upload() {
    const sent = await photos.upload();
    if (sent)
      form.edit({fileRequestId: sent.fileRequestId, fileName: `${sent.fileName}.pdf`, rejectReason: ''});
  }

  const proceed = useSingleRun(async () => {
    if (!form.passes([...checksOf(fields), ...photoChecks(side => photos.photosOf(side).length > 0)])) return;
    if (!form.values().fileRequestId) return onErrorHandler({message2: text.UPLOAD_OFFICE_PHOTO});
    if (await work(() => save(form.values()))) onSaved();
  });

  return {form, fields, lists, setLists, fillAddress, photos, takePhoto, upload, proceed};
}
