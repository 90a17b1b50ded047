/*
 * Verifies the entered OTP, then makes its retailer the current one and opens the first step of
 * the flow. Without location services nothing is sent, and the code stays in the field.
 */
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {type SentOtp, useSentOtp} from '@/trovik/onboarding/common/otp/useOtpLogin';
import {requireLocationServices} from '@/trovik/onboarding/common/service/servicePosition';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {setCurrentRetailer} from '../currentRetailer';
import type {Login} from './logins';
import {sendOTP, verifyOTP} from './otpRequests';

export function useVerifyOtp(login: Login, sent: SentOtp) {
  const work = useStepWork();
  const {otp, token} = useSentOtp(mobileNo => sendOTP(login, mobileNo), sent);

  async function verify(otpCode: string) {
    const retailer = await work(async stay => {
      if (!(await requireLocationServices())) return undefined;
      const verified = await verifyOTP(login, {customerId: sent.keymobile, otpCode, verToken: token}, stay);
      // Covers both outcomes: a re-KYC empties the field after a failure, a shop edit after a
      // success.
      if (login.emptiesCode === (verified ? 'on success' : 'on failure')) otp.enter('');
      return verified;
    });
    if (!retailer) return;
    // Has to come before the route opens, since the first request of the step carries this
    // retailer's token.
    setCurrentRetailer(retailer);
    openRoute(login.firstStep, {fromScreen: login.fromScreen});
  }

  return {otp, verify};
}
