import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {sendOTP} from '@/trovik/onboarding/common/application/applicationRequests';
import {type OtpRules, useOtp} from '@/trovik/onboarding/common/otp/useOtp';
import {requireLocationServices} from '@/trovik/onboarding/common/service/servicePosition';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {EventConst} from '@/trovik/texts/EventConst';
import {isCustomer, keepVerificationMode} from '../application';
import {awaitState} from '../awaitState';
import {waits} from '../waits';
import {verifyOtp} from './otpRequests';

export const otpRules: OtpRules = {
  secondsToResend: 60,
  isFirstSent: true,
  limit: {sends: 3, link: 'popup'},
  counts: 'at the tap',
  resendsInFirstSecond: false,
};

async function verifyAndWait(code: string, stay: AbortSignal) {
  if (!(await requireLocationServices()) || !(await refreshLocation(stay))) return undefined;
  const verified = await verifyOtp(code, stay);
  if (!verified) return undefined;
  track(EventConst.RKYC_VERIFY_OTP_VERIFY_CODE);
  dispatch.saveAuthToken(verified.authToken ?? null);
  return (await awaitState(waits.otp, stay)).reached;
}

export function useVerifyOtp() {
  const work = useStepWork();
  const mobileNo = useAppState('onBoardData')?.onboardingMobileNo ?? '';
  const otp = useOtp(otpRules, () => sendOTP({appType: 'RET', mobileNo}));

  async function verify(code: string) {
    track(EventConst.RKYC_SEND_OTP_ENTER_CODE);
    const state = await work(stay => verifyAndWait(code, stay));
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
