import {useTimeInFront} from '../../../../shared/hooks/useTimeInFront';
import {openRoute} from '../../../core/navigation/openRoute';
import {underLoader} from '../../../core/overlays/underLoader';
import {type SentOtp, useSentOtp} from '../../common/otp/useOtpLogin';
import {requireLocationServices} from '../../common/service/servicePosition';
import {isRekyc} from '../application';
import {dashboardRoute} from '../stepRouting';
import {createAppId, sendOTP} from './otpRequests';

export function useVerifyOtp(sent: SentOtp) {
  const inFront = useTimeInFront();
  const {otp, token} = useSentOtp(sendOTP, sent);

  async function verify(code: string) {
    const life = inFront();
    const application = await underLoader(async () => {
      if (!(await requireLocationServices())) return undefined;
      const created = await createAppId(code, sent.keymobile, token, life);
      otp.enter('');
      return created;
    });
    if (application) openRoute(dashboardRoute(isRekyc(application)), {fromScreen: 'distributorVerifyOtp'});
  }

  return {otp, verify};
}
