import {useRef, useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {EventConst} from '@/trovik/texts/EventConst';
import {enterRegistration} from '../application';
import {findPlace, type Place, unknownPlace} from '../place';
import {useProceed} from '../useProceed';
import type {CustomerCreation} from './customerRequests';
import {onCreateCustomer} from './onCreateCustomer';

export function useFseSummary() {
  const [isReviewing, setReviewing] = useState(false);
  useOnFirstShow(enterRegistration);
  const creation = useRef<CustomerCreation>({});
  // Found only once, so that the place that is reviewed is also the one that is sent.
  const {data, loadMissing} = useStepData<{place: Place}>(need => need(['place'], findPlace));
  const {place = unknownPlace} = data;
  const proceed = useProceed();

  const onProceedHandler = useSingleRun(async () => {
    track(EventConst.CLICK_FSE_SUMMARY_PROCEED_BTN);
    if (await loadMissing()) return;
    await proceed(() => {
      setReviewing(true);
      track(EventConst.VIEW_FSE_DETAILS_REVIEW_MODAL);
    });
  });

  return {
    pincode: place.pincode,
    isReviewing,
    onProceedHandler,
    takeBack() {
      setReviewing(false);
      track(EventConst.CLICK_FSE_TAKE_ME_BACK_BTN);
    },
    confirm() {
      setReviewing(false);
      void onCreateCustomer(place, creation.current);
    },
  };
}
