import {track} from '../../../../shared/track';
import {openRoute} from '../../../core/navigation/openRoute';
import {refreshLocation} from '../../../core/phone/positions';
import {dispatch, useAppState} from '../../../core/state/store';
import {EventConst} from '../../../texts/EventConst';
import {sendOTP} from '../../common/application/applicationRequests';
import {type OtpRules, useOtp} from '../../common/otp/useOtp';
import {requireLocationServices} from '../../common/service/servicePosition';
import {useStepWork} from '../../common/steps/useStepWork';
import {isCustomer, keepVerificationMode} from '../application';
import {awaitState} from '../awaitState';
import {waits} from '../waits';
import {verifyOtp} from './otpRequests';

export const otpRules: OtpRules = {
  seconds: 60,
  isFirstSent: true,
  limit: {sends: 3, link: 'popup'},
  counts: 'at the tap',
  resendsInFirstSecond: false,
};

async function verifyAndWait(code: string, life: AbortSignal) {
  if (!(await requireLocationServices()) || !(await refreshLocation(life))) return undefined;
  const verified = await verifyOtp(code, life);
  if (!verified) return undefined;
  track(EventConst.RKYC_VERIFY_OTP_VERIFY_CODE);
  dispatch.saveAuthToken(verified.authToken ?? null);
  return (await awaitState(waits.otp, life)).reached;
}

export function useVerifyOtp() {
  const work = useStepWork();
  const mobileNo = useAppState('onBoardData')?.onboardingMobileNo ?? '';
  const otp = useOtp(otpRules, () => sendOTP({appType: 'RET', mobileNo}));

  async function verify(code: string) {
    track(EventConst.RKYC_SEND_OTP_ENTER_CODE);
    const state = await work(life => verifyAndWait(code, life));
    if (!state) return;
    track(EventConst.RKYC_VERIFY_OTP_CHECK_M_DUP);
    otp.stop();
    otp.enter('');
    if (isCustomer(state)) {
      keepVerificationMode(state);
      openRoute('RetailerOnboardingDashboard', {fromScreen: 'RetailerOnboardingDashboard'});
    } else {
      openRoute('distributerlocation', {fromScreen: 'DistributerLocation'});
    }
  }

  return {mobileNo, otp, verify};
}
