import {useRef} from 'react';
import {showToast} from '../../../../device/toast';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {track} from '../../../../shared/track';
import {openRoute} from '../../../core/navigation/openRoute';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {dispatch, useAppState} from '../../../core/state/store';
import {EventConst} from '../../../texts/EventConst';
import {useForm} from '../../common/form/form';
import {requireLocationServices} from '../../common/service/servicePosition';
import {useStepWork} from '../../common/steps/useStepWork';
import {keepVerificationMode} from '../application';
import {awaitState} from '../awaitState';
import {waits} from '../waits';
import {blankLocation, locationChecks} from './locationForm';
import {createCustomer, mapDistributor} from './mappingRequests';
import {lookUpCircle, usePinLookup} from './usePinLookup';

export function useShopLocation() {
  const work = useStepWork();
  const form = useForm(blankLocation);
  const {isCovered, hasPosition, lookUp} = usePinLookup(form);
  const isAutomated = useAppState('isShopPhotoAutomationEnable');
  /** The distributor with whom the customer was created: the server won't report that mapping a second time. */
  const createdWith = useRef<string>(undefined);

  async function mapAndCreate(life: AbortSignal): Promise<boolean> {
    if (!(await mapDistributor(form.values(), life)) || !(await awaitState(waits.mapping, life)).reached)
      return false;
    track(EventConst.RKYC_LOC_DIST_CHECK_ABOEP_LIMITS);
    track(EventConst.RKYC_LOC_DIST_CHECK_DST_MAPPING);
    if (!form.values().circle && !(await lookUpCircle(form, life))) return false;
    const customer = await createCustomer(form.values(), life);
    if (customer?.customerId) dispatch.saveCustomerId(customer.customerId);
    return !!customer;
  }

  async function submit(life: AbortSignal) {
    if (!(await requireLocationServices())) return undefined;
    const {distNumber} = form.values();
    if (createdWith.current !== distNumber) {
      // Even if the answer is lost, the server may hold the other distributor from here on.
      createdWith.current = undefined;
      if (!(await mapAndCreate(life))) return undefined;
      createdWith.current = distNumber;
    }
    const {reached, hasFailedCheck} = await awaitState(waits.creation, life);
    if (hasFailedCheck) createdWith.current = undefined;
    return reached;
  }

  const proceed = useSingleRun(async () => {
    if (!hasPosition) {
      showToast('Fetching location please try again later...');
      return lookUp();
    }
    if (!form.passes(locationChecks)) return form.errorAt('distNumber') ? undefined : lookUp();
    track(EventConst.RKYC_LOC_DIST_ENTER_DST_NUM);
    const state = await work(submit);
    if (!state) return;
    const mode = state.shopPhotoVerificationModeDetails;
    if (isAutomated && mode?.status !== 'SUCCESS') return onErrorHandler({message2: mode?.message});
    keepVerificationMode(state);
    openRoute('retailerdetails', {fromScreen: 'RetailerDetails', strcircle: form.values().circle});
  });

  return {form, isCovered, proceed};
}
