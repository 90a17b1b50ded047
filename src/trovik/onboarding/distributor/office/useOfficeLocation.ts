import {useState} from 'react';
import {useOnFirstShow} from '../../../../shared/hooks/useOnShow';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {openRoute} from '../../../core/navigation/openRoute';
import type {FromScreen} from '../../../core/navigation/routeTypes';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {useAppState} from '../../../core/state/store';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {fillFromPosition} from '../../common/address/fillAddress';
import {getAddressFromPincode} from '../../common/address/pincodeRequests';
import {uploadDocumentFile} from '../../common/documents/uploadRequests';
import {usePhotoDocument} from '../../common/documents/usePhotoDocument';
import {fromSaved, useForm} from '../../common/form/form';
import {showSomethingWentWrong} from '../../common/service/runRequest';
import {useStepWork} from '../../common/steps/useStepWork';
import {FieldLengthLimits} from '../../common/widgets/FieldLengthLimits';
import {saveDocumentStore} from '../stepRequests';
import {stepAfter, summaryOr} from '../stepRouting';
import {blankOffice, officeChecks} from './officeForm';
import {getShopDetails, saveDistOfficeLocationDetails} from './officeRequests';

export function useOfficeLocation(params: FromScreen) {
  const work = useStepWork();
  const form = useForm(blankOffice);
  /** How the photos of an earlier visit stand. */
  const [stored, setStored] = useState({isUploaded: false, reason: ''});
  const photos = usePhotoDocument({
    lists: {office: {fewest: 2, most: 4, tooMany: text.YOU_CAN_ADD_ONLY_THREE_IMAGE}},
    tooFew: text.PLEASE_UPLOAD_ATLEAST_1_PIC,
    customerId: useAppState('distonBoardData')?.customerId ?? '',
    middle: text.SHOP_PHOTO,
    upload: uploadDocumentFile,
    register: ({fileRequestId, fileName}) =>
      saveDocumentStore({docType: 'SHOP_PHOTO', fileRequestId, fileName}),
  });
  const document = photos.sent ? {isUploaded: true, reason: ''} : stored;

  async function load(life: AbortSignal) {
    const saved = await getShopDetails();
    if (!saved) return;
    if (saved.distOfficeData) {
      form.fill(fromSaved(blankOffice, saved.distOfficeData));
      setStored({isUploaded: !!saved.docId, reason: saved.reason ?? ''});
    }
    if (form.values().city && form.values().pincode) return;

    const end = await fillFromPosition(form, {
      lookUp: getAddressFromPincode,
      writes: ({pin, address, city, state}, {officeAddress2}) => ({
        pincode: pin,
        city,
        state,
        officeAddress2: officeAddress2 || address.slice(0, FieldLengthLimits.MAX_125),
      }),
      life,
    });
    if (end === 'noPin') showSomethingWentWrong();
  }

  useOnFirstShow(() => work(load));

  async function takePhoto() {
    if (await photos.take('office')) form.clearError();
  }

  const proceed = useSingleRun(async () => {
    if (!form.passes(officeChecks)) return;
    if (!document.isUploaded) return onErrorHandler({message2: text.UPLOAD_OFFICE_PHOTO});
    if (await work(() => saveDistOfficeLocationDetails(form.values()))) {
      openRoute(summaryOr(stepAfter('office') ?? 'SettlementAccountDetails', params), {
        fromScreen: 'DistributorOfficeLocation',
      });
    }
  });

  return {form, photos, document, takePhoto, proceed};
}
