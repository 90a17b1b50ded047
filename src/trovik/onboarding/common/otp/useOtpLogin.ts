// A customer's flow begins with two screens: the first one sends an OTP, the second one takes its code.

import {useState} from 'react';
import {useCustomerSession} from '../service/useCustomerSession';
import {useStepWork} from '../steps/useStepWork';
import {type OtpRules, useOtp} from './useOtp';

/** The mobile number, and the token of the OTP that was sent to it. */
export interface SentOtp {
  keymobile: string;
  keytoken: string;
}

/** Returns the token with which the code is verified. Returns nothing after a failure; the user has then been told. */
type SendOtp = (mobileNo: string) => Promise<string | undefined>;

/** For the first screen. When it closes, the customer's token is deleted. */
export function useFirstOtp(send: SendOtp, onSent: (sent: SentOtp) => void) {
  useCustomerSession();
  const work = useStepWork();
  return async (keymobile: string) => {
    const keytoken = await work(() => send(keymobile));
    if (keytoken) onSent({keymobile, keytoken});
  };
}

const rules: OtpRules = {
  secondsToResend: 90,
  isFirstSent: true,
  limit: {sends: 3, link: 'popup'},
  counts: 'when sent',
  resendsInFirstSecond: true,
};

/** For the second screen. `token` belongs to the OTP that was sent last. */
export function useSentOtp(send: SendOtp, {keymobile, keytoken}: SentOtp) {
  const [token, setToken] = useState(keytoken);
  const otp = useOtp(rules, async () => {
    const fresh = await send(keymobile);
    if (fresh) setToken(fresh);
    return !!fresh;
  });
  return {otp, token};
}
