/*
 * Runs the office step, from restoring a saved office to opening the next route. Loading reads the
 * stored record first and looks for a place second, so a complete stored place makes the lookup
 * needless. Proceeding first loads what is still missing, then checks the fields, then the photos,
 * and only then saves. Photos are uploaded and registered separately, so the office request
 * carries none of them.
 */
import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {FromScreen} from '@/trovik/core/navigation/routeTypes';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {isAnswered} from '@/trovik/core/requests/outcome';
import {useAppState} from '@/trovik/core/state/store';
import {type FillResult, fillFromPosition} from '@/trovik/onboarding/common/address/fillAddress';
import {getAddressFromPincode} from '@/trovik/onboarding/common/address/pincodeRequests';
import {uploadDocumentFile} from '@/trovik/onboarding/common/documents/uploadRequests';
import {usePhotoDocument} from '@/trovik/onboarding/common/documents/usePhotoDocument';
import {fromSaved, type Saved, useForm} from '@/trovik/onboarding/common/form/form';
import {showSomethingWentWrong} from '@/trovik/onboarding/common/service/runRequest';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {FieldLengthLimits} from '@/trovik/onboarding/common/widgets/FieldLengthLimits';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {saveDocumentStore} from '../stepRequests';
import {stepAfter, summaryOr} from '../stepRouting';
import {blankOffice, type Office, officeChecks} from './officeForm';
import {getShopDetails, saveDistOfficeLocationDetails} from './officeRequests';

export function useOfficeLocation(params: FromScreen) {
  const work = useStepWork();
  const form = useForm(blankOffice);
  /** Whether photos were uploaded earlier, and why the bank rejected them. */
  const [stored, setStored] = useState({isUploaded: false, reason: ''});
  const photos = usePhotoDocument({
    lists: {office: {fewest: 2, most: 4, tooMany: text.YOU_CAN_ADD_ONLY_THREE_IMAGE}},
    tooFew: text.PLEASE_UPLOAD_ATLEAST_1_PIC,
    customerId: useAppState('distonBoardData')?.customerId ?? '',
    fileNameMiddle: text.SHOP_PHOTO,
    upload: uploadDocumentFile,
    // Runs after the file itself is uploaded, as it needs the `fileRequestId` to record the photos
    // as the application's document.
    register: ({fileRequestId, fileName}) =>
      saveDocumentStore({docType: 'SHOP_PHOTO', fileRequestId, fileName}),
  });
  // Photos sent during this visit replace the stored state, so an old reason for rejection is no
  // longer shown beside them.
  const document = photos.sent ? {isUploaded: true, reason: ''} : stored;

  // The state is not asked for: PIN code and city make a place complete.
  const hasPlace = ({pincode, city}: Office) => !!pincode && !!city;

  function restore(saved: Saved<Office>) {
    const office = fromSaved(blankOffice, saved);
    // `rest` leaves the form's place alone. If the form has 110001 with a city and the record has
    // a PIN code without one, only the names, address lines, landmark and district are restored.
    const {pincode, city, state, ...rest} = office;
    // The record's place is taken only if it is complete, or if the form has none. A part of it would not match the
    // place that the position has given meanwhile.
    form.restore(hasPlace(office) || !hasPlace(form.values()) ? office : rest);
  }

  /**
   * Only after a lost reply is the place looked up again. Otherwise an office without one is saved as it is entered.
   */
  async function findPlace(stay: AbortSignal): Promise<{place: FillResult} | undefined> {
    // Also true for a place that came with the record, in which case the position is not asked
    // for.
    if (hasPlace(form.values())) return {place: 'filled'};
    const place = await fillFromPosition(form, {
      lookUp: getAddressFromPincode,
      // A second address line that is already filled stays; the address found goes there only if
      // the line is empty.
      toFields: ({pin, address, city, state}, {officeAddress2}) => ({
        pincode: pin,
        city,
        state,
        officeAddress2: officeAddress2 || address.slice(0, FieldLengthLimits.MAX_125),
      }),
      signal: stay,
    });
    if (place === 'noPin') showSomethingWentWrong();
    return place === 'lost' ? undefined : {place};
  }

  const {loadMissing} = useStepData<{office: object; place: FillResult}>(async need => {
    // Set within the first load and read after it, to decide whether the place is tried at all.
    let isStopped = false;
    await need(['office'], async stay => {
      const outcome = await getShopDetails(stay);
      isStopped = outcome.end === 'stopped';
      const {distOfficeData, docId, reason} = outcome.value ?? {};
      if (distOfficeData) {
        restore(distOfficeData);
        setStored({isUploaded: !!docId, reason: reason ?? ''});
      }
      // An answer without an office counts as loaded too, with `{}` in its place. Without an
      // answer the part stays missing, and `proceed` asks for it again.
      return isAnswered(outcome) ? {office: distOfficeData ?? {}} : undefined;
    });
    // The position that was missing for the office would be missing here too, and the user would be told again.
    if (!isStopped) await need(['place'], findPlace);
  });

  async function takePhoto() {
    if (await photos.take('office')) form.clearError();
  }

  const proceed = useSingleRun(async () => {
    // A true result ends this press before anything is checked or saved.
    if (await loadMissing()) return;
    // Fields come before photos, so a user who lacks both is told of the field first.
    if (!form.passes(officeChecks)) return;
    if (!document.isUploaded) return onErrorHandler({message2: text.UPLOAD_OFFICE_PHOTO});
    if (await work(() => saveDistOfficeLocationDetails(form.values()))) {
      // SettlementAccountDetails is the target if `stepAfter` names no step; `summaryOr` can still
      // choose the summary from the params this screen was opened with.
      openRoute(summaryOr(stepAfter('office') ?? 'SettlementAccountDetails', params), {
        fromScreen: 'DistributorOfficeLocation',
      });
    }
  });

  return {form, photos, document, takePhoto, proceed};
}
