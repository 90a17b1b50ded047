import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {FseCircle} from '@/trovik/core/state/areas/promotion';
import {dispatch} from '@/trovik/core/state/store';
import {isEmpty} from '@/trovik/core/validators';
import {useError, useForm} from '@/trovik/onboarding/common/form/form';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {useOfficeName} from '../applicantDetails';
import {enterRegistration} from '../application';
import {findPlace, type Place, unknownPlace} from '../place';
import {useProceed} from '../useProceed';
import {whenEmpty} from './officeFields';
import {getCircleDetails} from './officeRequests';

/** Without a pin code, or if the bank doesn't know it, the office has neither city nor state. */
async function findCircle({pincode}: Place): Promise<{circle: FseCircle} | undefined> {
  const circle = pincode ? await getCircleDetails(pincode) : 'unknown';
  if (circle === 'unknown') return {circle: {}};
  if (circle) dispatch.saveFseCircleDetails(circle);
  return circle && {circle};
}

export function useOfficeDetails() {
  const officeName = useOfficeName();
  const form = useForm({address: '', landmark: '', district: ''});
  const nameError = useError(form, 'officeName');
  const proceed = useProceed();

  useOnFirstShow(() => dispatch.saveFseCircleDetails(null));
  const {data, loadMissing} = useStepData<{place: Place; circle: FseCircle}>(async need => {
    if (await need(['place'], findPlace))
      await need(['circle'], async (_, {place = unknownPlace}) => findCircle(place));
  });

  function save(): boolean {
    if (!officeName) {
      form.fail('officeName', CommonConst.FSE_DIST_SHOPNAME_ERROR);
      return false;
    }
    const values = form.values();
    const empty = whenEmpty.find(([field]) => isEmpty(values[field]));
    if (empty) {
      const [field, message, event] = empty;
      form.fail(field, message);
      track(event);
      return false;
    }
    dispatch.saveDistributorOfficeAddress(values.address);
    dispatch.saveDistributorOfficeLandmark(values.landmark);
    dispatch.saveDistributorOfficeDistrict(values.district);
    return true;
  }

  const onProceedClick = useSingleRun(async () => {
    track(EventConst.CLICK_FSE_DIS_OFFICE_DETAILS_PROCEED_BTN);
    if ((await loadMissing()) || !save()) return;
    await proceed(() => {
      enterRegistration();
      openRoute('FseSummary');
      track(EventConst.VIEW_FSE_SUMMARY_SCREEN);
    });
  });

  const {place = unknownPlace, circle} = data;
  return {form, officeName, nameError, place, circle, onProceedClick};
}
