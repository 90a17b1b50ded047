import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {openRoute} from '../../../core/navigation/openRoute';
import type {FromScreen} from '../../../core/navigation/routeTypes';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {ImagePickerHandler} from '../../../core/phone/ImagePickerHandler';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {sendPhotos} from '../../common/documents/sendPhotos';
import {uploadDocumentFile} from '../../common/documents/uploadRequests';
import {fromSaved, type Saved, useForm} from '../../common/form/form';
import {useStepData} from '../../common/steps/useStepData';
import {useStepWork} from '../../common/steps/useStepWork';
import type {OptionRow} from '../../common/widgets/AppDropdown';
import {currentApplication} from '../application';
import {stepAfter, summaryOr} from '../stepRouting';
import {
  blankDeposit,
  type Deposit,
  type DepositValues,
  depositChecks,
  MOST_PHOTOS,
  rulesOf,
} from './depositForm';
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
    // Most types do without a mode of payment.
    if (!(await need(['security'], getSecurityData, () => !!form.values().securityType))) return;
    await need(['saved'], async life => {
      const saved = await getSecurityDepositData(life);
      if (saved) form.restore(fromSaved(blankDeposit, saved), ['securityType', 'amount']);
      return saved && {saved};
    });
  });

  const followType = ({value}: OptionRow) => form.edit({amount: rulesOf(value).fixedAmount ?? ''});

  const takePhoto = useSingleRun(async () => {
    if (form.values().photos.length >= MOST_PHOTOS) return onErrorHandler({message2: text.MAX_3_ALLOWED});
    const {path} = await ImagePickerHandler();
    if (path) form.edit({photos: [...form.values().photos, path]});
  });

  const removePhoto = (path: string) =>
    form.fill({photos: form.values().photos.filter(other => other !== path)});

  async function save(): Promise<boolean> {
    const {photos} = form.values();
    if (photos.length > 0) {
      const proof = await sendPhotos(photos, {
        customerId: currentApplication().customerId,
        middle: `_${text.SECURITY_DEPOSIT}_`,
        upload: uploadDocumentFile,
        register: submitSecurityDetails,
      });
      if (!proof) return false;
      form.fill({docId: proof.fileRequestId, reason: ''});
    }
    return saveSecurityDetails(form.values());
  }

  const proceed = useSingleRun(async () => {
    if (await loadMissing()) return;
    if (!form.passes(depositChecks(form.values().securityType))) return;
    if (await work(save)) {
      openRoute(summaryOr(stepAfter('security') ?? 'DocumentUpload', params), {
        fromScreen: 'SecurityDeposit',
      });
    }
  });

  return {form, lists: data, followType, takePhoto, removePhoto, proceed};
}
