import {useRef} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {EventConst} from '@/trovik/texts/EventConst';
import {isCharged} from '../application';
import type {CustomerDetail} from '../profile/customerDetail';
import {useCustomerDetail} from '../profile/useCustomerDetail';
import {awaitCharge, getSlabDescriptions} from './summaryRequests';

function keepNames({custFullName, promoterFullName}: CustomerDetail) {
  dispatch.getRetailerName(custFullName ?? '');
  dispatch.getPromoterName(promoterFullName ?? '');
}

export function useProfileSummary() {
  const work = useStepWork();
  const {data, loadMissing} = useCustomerDetail(
    // Nothing is chosen from the list here, so it may be empty.
    need => need(['slabs'], getSlabDescriptions, () => true),
    keepNames,
  );
  const {detail, slabs} = data;
  const income = useAppState('RetincomeData');
  const previous = useAppState('prevStepDataRetOnboarding');
  /** Kept between presses: after a failed request the next "Proceed" goes on counting. */
  const chargeReads = useRef({replies: 0});

  const proceed = useSingleRun(async () => {
    // The user can't have checked what has not come.
    if (await loadMissing()) return;
    const known = detail?.retChargeTotalAmount;
    const charge = isCharged(known) ? known : await work(stay => awaitCharge(chargeReads.current, stay));
    if (charge === undefined) return;
    dispatch.saveRetChargeAmount(charge);
    track(EventConst.RKYC_SUMMARY_VERIFY_RET_SUMM);
    openRoute('RetailerAuthentication', {fromScreen: 'RetailerAuthentication'});
  });

  return {detail, slabs, hasForm60: !!(income?.isForm60 || previous?.isFrom60Opted), proceed};
}
