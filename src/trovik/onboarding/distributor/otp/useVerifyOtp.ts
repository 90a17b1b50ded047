import {useState} from 'react';
import {useTimeInFront} from '../../../../shared/hooks/useTimeInFront';
import {openRoute} from '../../../core/navigation/openRoute';
import type {RouteParameters} from '../../../core/navigation/routeTypes';
import {underLoader} from '../../../core/overlays/underLoader';
import {type OtpRules, useOtp} from '../../common/otp/useOtp';
import {requireLocationServices} from '../../common/service/servicePosition';
import {isRekyc} from '../application';
import {dashboardRoute} from '../stepRouting';
import {createAppId, sendOTP} from './otpRequests';

const rules: OtpRules = {
  seconds: 90,
  isFirstSent: true,
  limit: {sends: 3, link: 'popup'},
  counts: 'when sent',
  resendsInFirstSecond: true,
};

export function useVerifyOtp({keymobile, keytoken}: RouteParameters['distributorVerifyOtp']) {
  const inFront = useTimeInFront();
  const [token, setToken] = useState(keytoken);

  const otp = useOtp(rules, async () => {
    const fresh = await sendOTP(keymobile);
    if (fresh) setToken(fresh);
    return !!fresh;
  });

  async function verify(code: string) {
    const life = inFront();
    const application = await underLoader(async () => {
      if (!(await requireLocationServices())) return undefined;
      const created = await createAppId(code, keymobile, token, life);
      otp.enter('');
      return created;
    });
    if (application) openRoute(dashboardRoute(isRekyc(application)), {fromScreen: 'distributorVerifyOtp'});
  }

  return {otp, verify};
}
