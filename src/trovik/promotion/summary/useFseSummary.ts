import {useRef, useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {EventConst} from '@/trovik/texts/EventConst';
import {enterRegistration} from '../application';
import {findPlace, nowhere, type Place} from '../place';
import {useProceed} from '../useProceed';
import type {Creation} from './customerRequests';
import {onCreateCustomer} from './onCreateCustomer';

export function useFseSummary() {
  const [isReviewing, setReviewing] = useState(false);
  useOnFirstShow(enterRegistration);
  const creation = useRef<Creation>({});
  // What is reviewed is what is sent, and can't be edited afterwards.
  const {data, loadMissing} = useStepData<{place: Place}>(need => need(['place'], findPlace));
  const {place = nowhere} = data;

  const review = useProceed(() => {
    setReviewing(true);
    track(EventConst.VIEW_FSE_DETAILS_REVIEW_MODAL);
  });

  const onProceedHandler = useSingleRun(async () => {
    track(EventConst.CLICK_FSE_SUMMARY_PROCEED_BTN);
    if (!(await loadMissing())) await review();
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
