import {track} from '../../../../shared/track';
import {openRoute} from '../../../core/navigation/openRoute';
import {refreshLocation} from '../../../core/phone/positions';
import {dispatch} from '../../../core/state/store';
import {EventConst} from '../../../texts/EventConst';
import {fetchAppState} from '../../common/application/applicationRequests';
import {useStepWork} from '../../common/steps/useStepWork';
import {forgetRetailer} from '../application';

/** The handler tells whether the OTP went out. */
export function useSendOtp() {
  const work = useStepWork();
  return async (mobileNo: string) => {
    dispatch.getCategory('RET');
    track(EventConst.RKYC_SEND_OTP_ENTER_NUM);
    const isSent = await work(
      async life =>
        (await refreshLocation(life)) &&
        !life.aborted &&
        fetchAppState({appType: 'RET', mobileNo}, forgetRetailer),
    );
    if (!isSent) return false;
    track(EventConst.RKYC_SEND_OTP_SEND_CODE);
    openRoute('verify');
    return true;
  };
}
