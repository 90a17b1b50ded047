/*
 * Exchanges the code for an application, makes it the current one and opens its dashboard. The
 * token belongs to the last OTP that went out, so a resend changes what the next attempt sends.
 */
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {type SentOtp, useSentOtp} from '@/trovik/onboarding/common/otp/useOtpLogin';
import {requireLocationServices} from '@/trovik/onboarding/common/service/servicePosition';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {isRekyc, setCurrentApplication} from '../application';
import {dashboardRoute} from '../stepRouting';
import {createAppId, sendOTP} from './otpRequests';

export function useVerifyOtp(sent: SentOtp) {
  const work = useStepWork();
  const {otp, token} = useSentOtp(sendOTP, sent);

  async function verify(code: string) {
    const application = await work(async stay => {
      // Comes before the request, so without location the code is not used and stays in the field.
      if (!(await requireLocationServices())) return undefined;
      const created = await createAppId(code, sent.keymobile, token, stay);
      // Empties the field after a failed attempt too, because that code has been tried.
      otp.enter('');
      return created;
    });
    if (!application) return;
    // Must come before the route opens, since the dashboard's requests go out with this
    // application's token.
    setCurrentApplication(application);
    openRoute(dashboardRoute(isRekyc(application)), {fromScreen: 'distributorVerifyOtp'});
  }

  return {otp, verify};
}
