import {useRef, useState} from 'react';
import {useOnFirstShow} from '../../../shared/hooks/useOnShow';
import {track} from '../../../shared/track';
import {EventConst} from '../../texts/EventConst';
import {enterRegistration} from '../application';
import {useCurrentPlace} from '../useCurrentPlace';
import {useProceed} from '../useProceed';
import type {Creation} from './customerRequests';
import {onCreateCustomer} from './onCreateCustomer';

export function useFseSummary() {
  const [isReviewing, setReviewing] = useState(false);
  useOnFirstShow(enterRegistration);
  const creation = useRef<Creation>({});
  const place = useCurrentPlace();

  const onProceedHandler = useProceed(
    () => {
      setReviewing(true);
      track(EventConst.VIEW_FSE_DETAILS_REVIEW_MODAL);
    },
    () => {
      track(EventConst.CLICK_FSE_SUMMARY_PROCEED_BTN);
      return true;
    },
  );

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
