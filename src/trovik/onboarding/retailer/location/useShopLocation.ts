import {useRef} from 'react';
import {showToast} from '@/device/toast';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {poll} from '@/shared/requests/poll';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {useForm} from '@/trovik/onboarding/common/form/form';
import {requireLocationServices} from '@/trovik/onboarding/common/service/servicePosition';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {EventConst} from '@/trovik/texts/EventConst';
import {isCustomer, keepVerificationMode} from '../application';
import {awaitState} from '../awaitState';
import {CHANNEL, readAppState} from '../retailerRequests';
import {waits} from '../waits';
import {blankLocation, locationChecks} from './locationForm';
import {createCustomer, mapDistributor} from './mappingRequests';
import {lookUpCircle, usePinLookup} from './usePinLookup';

export function useShopLocation() {
  const work = useStepWork();
  const form = useForm(blankLocation);
  const {isCovered, hasPosition, lookUp} = usePinLookup(form);
  const isAutomated = useAppState('isShopPhotoAutomationEnable');
  /**
   * The request that created the customer last. Mapping and creation must not be repeated after it, unless the
   * distributor changes: the server doesn't report the same mapping a second time. `isInDoubt`: its answer was lost, or
   * the server has accepted it, but hasn't created the customer in time.
   */
  const creation = useRef<{distNumber: string; isInDoubt: boolean}>(undefined);

  /**
   * Whether the customer was created with this distributor. Returns nothing if that can't be known; the user has then
   * been told.
   */
  async function wasCreatedWith(distNumber: string, stay: AbortSignal): Promise<boolean | undefined> {
    if (creation.current?.distNumber !== distNumber) return false;
    if (!creation.current.isInDoubt) return true;
    // The customer may have been created all the same. It takes a moment until the state says so.
    return poll({
      read: async () => (await readAppState(CHANNEL, stay)).value,
      decide: state => isCustomer(state) || undefined,
      limit: 3,
      giveUp: () => false,
      pause: () => 1000,
      signal: stay,
    });
  }

  async function mapAndCreate(stay: AbortSignal): Promise<boolean> {
    if (!(await mapDistributor(form.values(), stay)) || !(await awaitState(waits.mapping, stay)).reached)
      return false;
    track(EventConst.RKYC_LOC_DIST_CHECK_ABOEP_LIMITS);
    track(EventConst.RKYC_LOC_DIST_CHECK_DST_MAPPING);
    if (!form.values().circle && !(await lookUpCircle(form, stay))) return false;
    const {distNumber} = form.values();
    creation.current = {distNumber, isInDoubt: true};
    const customer = await createCustomer(form.values(), stay);
    if (!customer) return false;
    creation.current = {distNumber, isInDoubt: false};
    if (customer.customerId) dispatch.saveCustomerId(customer.customerId);
    return true;
  }

  async function submit(stay: AbortSignal) {
    if (!(await requireLocationServices())) return undefined;
    const {distNumber} = form.values();
    const isCreated = await wasCreatedWith(distNumber, stay);
    if (isCreated === undefined) return undefined;
    if (!isCreated) {
      // From here on the server may have another distributor, even if the answer to the mapping is lost. An earlier
      // creation with the same one stays in doubt: if it is carried out only now, the mapping is never reported.
      if (creation.current?.distNumber !== distNumber) creation.current = undefined;
      if (!(await mapAndCreate(stay))) return undefined;
    }
    const {end, reached, hasFailedCheck} = await awaitState(waits.creation, stay);
    if (hasFailedCheck) creation.current = undefined;
    if (end === 'undecided') creation.current = {distNumber, isInDoubt: true};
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
