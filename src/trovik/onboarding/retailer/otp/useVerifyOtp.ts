import {useRef} from 'react';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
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

async function sendCode(code: string, stay: AbortSignal): Promise<boolean> {
  const verified = await verifyOtp(code, stay);
  if (!verified) return false;
  track(EventConst.RKYC_VERIFY_OTP_VERIFY_CODE);
  dispatch.saveAuthToken(verified.authToken ?? null);
  return true;
}

export function useVerifyOtp() {
  const work = useStepWork();
  const inFront = useTimeInFront();
  const mobileNo = useAppState('onBoardData')?.onboardingMobileNo ?? '';
  /** The OTP that was accepted before the state was lost. The server may refuse to take the same one again. */
  const acceptedCode = useRef<string>(undefined);
  const otp = useOtp(otpRules, async () => {
    const isSent = await sendOTP({appType: 'RET', mobileNo, signal: inFront()});
    // Later requests name the new OTP, so it must be verified, even if it has the same digits.
    if (isSent) acceptedCode.current = undefined;
    return isSent;
  });

  async function verifyAndWait(code: string, stay: AbortSignal) {
    if (!(await requireLocationServices()) || !(await refreshLocation(stay))) return undefined;
    if (code !== acceptedCode.current && !(await sendCode(code, stay))) return undefined;
    const {end, reached} = await awaitState(waits.otp, stay);
    acceptedCode.current = end === 'lost' || end === 'stopped' ? code : undefined;
    return reached;
  }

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
