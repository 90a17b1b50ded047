/*
 * Runs the deposit step: it loads the lists and then the saved deposit, keeps the entries and
 * photos in one form, and sends them when the user proceeds. A press on Proceed first loads
 * whatever is missing, then checks the form, then uploads and registers new photos, and saves the
 * fields last. The next route opens only after an accepted save.
 */
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {FromScreen} from '@/trovik/core/navigation/routeTypes';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {ImagePickerHandler} from '@/trovik/core/phone/ImagePickerHandler';
import {sendPhotos} from '@/trovik/onboarding/common/documents/sendPhotos';
import {uploadDocumentFile} from '@/trovik/onboarding/common/documents/uploadRequests';
import {fromSaved, type Saved, useForm} from '@/trovik/onboarding/common/form/form';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {currentApplication} from '../application';
import {stepAfter, summaryOr} from '../stepRouting';
import {blankDeposit, type Deposit, type DepositValues, depositChecks, rulesOf} from './depositForm';
import {
  type DepositLists,
  getSecurityData,
  getSecurityDepositData,
  saveSecurityDetails,
  submitSecurityDetails,
} from './depositRequests';

export function useSecurityDeposit(params: FromScreen) {
  const work = useStepWork();
  const form = useForm<DepositValues>({...blankDeposit, photos: []});

  const {data, loadMissing} = useStepData<DepositLists & {saved: Saved<Deposit>}>(async need => {
    // The modes of payment may be missing: most types need none.
    if (!(await need(['security'], getSecurityData, () => !!form.values().securityType))) return;
    // Runs only once the security types are there. The last argument of restore names the two
    // fields that depend on each other, so that a late deposit can't mix its type with an amount
    // the user has entered.
    await need(['saved'], async stay => {
      const saved = await getSecurityDepositData(stay);
      if (saved) form.restore(fromSaved(blankDeposit, saved), ['securityType', 'amount']);
      return saved && {saved};
    });
  });

  // Replaces the amount at every choice: '10000' for Non-Mobility and '' for the other types, so
  // no amount carries over from the type before.
  const onTypeChosen = ({value}: OptionRow) => form.edit({amount: rulesOf(value).fixedAmount ?? ''});

  const takePhoto = useSingleRun(async () => {
    if (form.values().photos.length >= text.MOST_DEPOSIT_PHOTOS)
      return onErrorHandler({message2: text.MAX_3_ALLOWED});
    const {path} = await ImagePickerHandler();
    // Reads the photos again after the camera has closed, because the list may have changed during
    // the wait. An empty path leaves it as it is.
    if (path) form.edit({photos: [...form.values().photos, path]});
  });

  const removePhoto = (path: string) =>
    form.fill({photos: form.values().photos.filter(other => other !== path)});

  // Without new photos it goes straight to the save, and the proof registered earlier stays in
  // force. A failed upload or registration ends it before any field is sent.
  async function save(): Promise<boolean> {
    const {photos} = form.values();
    if (photos.length > 0) {
      const proof = await sendPhotos(photos, {
        customerId: currentApplication().customerId,
        fileNameMiddle: `_${text.SECURITY_DEPOSIT}_`,
        upload: uploadDocumentFile,
        register: submitSecurityDetails,
      });
      if (!proof) return false;
      // Recorded before the save, so the proof shows as uploaded even if the save is then refused.
      form.fill({docId: proof.fileRequestId, reason: ''});
    }
    return saveSecurityDetails(form.values());
  }

  const proceed = useSingleRun(async () => {
    // If something had to be loaded, the press ends here. The user sees what has been filled in
    // and has to press again to send it.
    if (await loadMissing()) return;
    if (!form.passes(depositChecks(form.values().securityType))) return;
    if (await work(save)) {
      openRoute(summaryOr(stepAfter('security') ?? 'DocumentUpload', params), {
        fromScreen: 'SecurityDeposit',
      });
    }
  });

  return {form, lists: data, onTypeChosen, takePhoto, removePhoto, proceed};
}
