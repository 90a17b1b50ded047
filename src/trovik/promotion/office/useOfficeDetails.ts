import {useState} from 'react';
import {useLifetime} from '../../../shared/hooks/useLifetime';
import {useOnFirstShow} from '../../../shared/hooks/useOnShow';
import {track} from '../../../shared/track';
import {openRoute} from '../../core/navigation/openRoute';
import {underLoader} from '../../core/overlays/underLoader';
import type {FseCircle} from '../../core/state/areas/promotion';
import {dispatch} from '../../core/state/store';
import {isEmpty} from '../../core/validators';
import {useError, useForm} from '../../onboarding/common/form/form';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {useOfficeName} from '../applicantDetails';
import {enterRegistration} from '../application';
import {type Place, useCurrentPlace} from '../useCurrentPlace';
import {useProceed} from '../useProceed';
import {whenEmpty} from './officeFields';
import {getCircleDetails} from './officeRequests';

export function useOfficeDetails() {
  const life = useLifetime();
  const officeName = useOfficeName();
  const form = useForm({address: '', landmark: '', district: ''});
  const nameError = useError(form, 'officeName');
  const [circle, setCircle] = useState<FseCircle>();

  async function lookUpCircle({pincode}: Place) {
    const found = pincode && (await underLoader(() => getCircleDetails(pincode)));
    if (!found || life.aborted) return;
    dispatch.saveFseCircleDetails(found);
    setCircle(found);
  }

  useOnFirstShow(() => dispatch.saveFseCircleDetails(null));
  const place = useCurrentPlace({onFound: lookUpCircle});

  function save(): boolean {
    track(EventConst.CLICK_FSE_DIS_OFFICE_DETAILS_PROCEED_BTN);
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

  const onProceedClick = useProceed(() => {
    enterRegistration();
    openRoute('FseSummary');
    track(EventConst.VIEW_FSE_SUMMARY_SCREEN);
  }, save);

  return {form, officeName, nameError, place, circle, onProceedClick};
}
