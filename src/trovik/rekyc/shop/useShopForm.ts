import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {useAppState} from '@/trovik/core/state/store';
import {type FillResult, fillFromPosition} from '@/trovik/onboarding/common/address/fillAddress';
import {getAddressFromPincode} from '@/trovik/onboarding/common/address/pincodeRequests';
import {type Side, shopPhotos} from '@/trovik/onboarding/common/documents/shopPhotos';
import {usePhotoDocument} from '@/trovik/onboarding/common/documents/usePhotoDocument';
import {type Check, type Form, useForm} from '@/trovik/onboarding/common/form/form';
import {showSomethingWentWrong} from '@/trovik/onboarding/common/service/runRequest';
import {type Need, useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {blankShop, checksOf, type Shop, type ShopField, type ShopLists} from './shopFields';
import {type SavedShop, uploadDocumentFile} from './shopRequests';

/** What a flow loads when the step opens. Only a re-KYC has a saved shop, and checks whether the agent is there. */
interface ShopData extends Required<ShopLists> {
  isAtShop: true;
  saved: SavedShop;
  place: FillResult;
}

export interface ShopRules {
  load: (
    need: Need<ShopData>,
    shop: {form: Form<Shop>; findPlace: (stay: AbortSignal) => Promise<Partial<ShopData> | undefined>},
  ) => Promise<unknown>;
  fields: ShopField[];
  /** Made after the fields' checks. An error is shown under the photos of its `Side`; one of "photos" under both. */
  photoChecks: (hasPhoto: (side: Side) => boolean) => Check<Shop>[];
  /** The length to which the address of the position is cut. */
  longestAddress?: number;
  save: (shop: Shop) => Promise<boolean>;
  onSaved: () => void;
}

export type ShopStep = ReturnType<typeof useShopForm>;

/** The shop step of both flows. */
export function useShopForm({load, fields, photoChecks, longestAddress, save, onSaved}: ShopRules) {
  const work = useStepWork();
  const form = useForm(blankShop);
  const photos = usePhotoDocument({
    ...shopPhotos,
    customerId: useAppState('retailerRekycData')?.customerId ?? '',
    fileNameMiddle: text.SHOP_PHOTO,
    upload: uploadDocumentFile,
  });

  async function findPlace(stay: AbortSignal): Promise<Partial<ShopData> | undefined> {
    const place = await fillFromPosition(form, {
      lookUp: getAddressFromPincode,
      toFields: ({address, pin, city, state}) => ({
        addressLine2: address.slice(0, longestAddress),
        pinCode: pin,
        city,
        state,
      }),
      signal: stay,
    });
    if (place === 'noPin') showSomethingWentWrong();
    if (form.errorAt('addressLine2') && form.values().addressLine2) form.clearError();
    // The address can't be typed: without a position or a PIN code the place stays missing, and is looked up again.
    return place === 'filled' || place === 'refused' ? {place} : undefined;
  }

  const {data, loadMissing} = useStepData<ShopData>(need => load(need, {form, findPlace}));

  /** Loads what is missing, and looks the place up again even if it is known. */
  const retry = useSingleRun(async () => {
    const wasKnown = !!data.place;
    await loadMissing();
    if (wasKnown) await work(findPlace);
  });

  async function takePhoto(side: Side) {
    if (await photos.take(side)) form.clearError();
  }

  async function upload() {
    const sent = await photos.upload();
    if (sent)
      form.edit({fileRequestId: sent.fileRequestId, fileName: `${sent.fileName}.pdf`, rejectReason: ''});
  }

  const proceed = useSingleRun(async () => {
    if (await loadMissing()) return;
    if (!form.passes([...checksOf(fields), ...photoChecks(side => photos.photosOf(side).length > 0)])) {
      if (form.errorAt('addressLine2')) await work(findPlace);
      return;
    }
    if (!form.values().fileRequestId) return onErrorHandler({message2: text.UPLOAD_OFFICE_PHOTO});
    if (await work(() => save(form.values()))) onSaved();
  });

  return {form, fields, lists: data, retry, photos, takePhoto, upload, proceed};
}
