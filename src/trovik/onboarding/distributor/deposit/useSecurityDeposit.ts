import {useState} from 'react';
import {useOnFirstShow} from '../../../../shared/hooks/useOnShow';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {openRoute} from '../../../core/navigation/openRoute';
import type {FromScreen} from '../../../core/navigation/routeTypes';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {ImagePickerHandler} from '../../../core/phone/ImagePickerHandler';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {sendPhotos} from '../../common/documents/sendPhotos';
import {uploadDocumentFile} from '../../common/documents/uploadRequests';
import {fromSaved, useForm} from '../../common/form/form';
import {useStepWork} from '../../common/steps/useStepWork';
import type {OptionRow} from '../../common/widgets/AppDropdown';
import {currentApplication} from '../application';
import {stepAfter, summaryOr} from '../stepRouting';
import {blankDeposit, type DepositValues, depositChecks, MOST_PHOTOS, rulesOf} from './depositForm';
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
  const [lists, setLists] = useState<DepositLists>({security: [], payment: []});

  useOnFirstShow(() =>
    work(async () => {
      const arrived = await getSecurityData();
      if (!arrived) return;
      setLists(arrived);
      const saved = await getSecurityDepositData();
      if (saved) form.fill(fromSaved(blankDeposit, saved));
    }),
  );

  const followType = ({value}: OptionRow) => form.fill({amount: rulesOf(value).fixedAmount ?? ''});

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
    if (!form.passes(depositChecks(form.values().securityType))) return;
    if (await work(save)) {
      openRoute(summaryOr(stepAfter('security') ?? 'DocumentUpload', params), {
        fromScreen: 'SecurityDeposit',
      });
    }
  });

  return {form, lists, followType, takePhoto, removePhoto, proceed};
}
