import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {dispatch} from '@/trovik/core/state/store';
import {fetchAppState} from '@/trovik/onboarding/common/application/applicationRequests';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {EventConst} from '@/trovik/texts/EventConst';
import {forgetRetailer} from '../application';

/** The handler returns whether the OTP was sent. */
export function useSendOtp() {
  const work = useStepWork();
  return async (mobileNo: string) => {
    dispatch.getCategory('RET');
    track(EventConst.RKYC_SEND_OTP_ENTER_NUM);
    const isSent = await work(
      async stay =>
        (await refreshLocation(stay)) &&
        !stay.aborted &&
        fetchAppState({appType: 'RET', mobileNo, signal: stay}, forgetRetailer),
    );
    if (!isSent) return false;
    track(EventConst.RKYC_SEND_OTP_SEND_CODE);
    openRoute('verify');
    return true;
  };
}
