// The two screens on which a customer's flow begins: one has the first code sent, the next one takes it.

import {useState} from 'react';
import {useCustomerSession} from '../service/useCustomerSession';
import {useStepWork} from '../steps/useStepWork';
import {type OtpRules, useOtp} from './useOtp';

/** The number, and the token of the OTP that it was sent. */
export interface SentOtp {
  keymobile: string;
  keytoken: string;
}

/** Gives the token that the code is verified with, or nothing once the user has been told why not. */
type SendOtp = (mobileNo: string) => Promise<string | undefined>;

/** For the first screen. The customer's token ends when it closes. */
export function useFirstOtp(send: SendOtp, onSent: (sent: SentOtp) => void) {
  useCustomerSession();
  const work = useStepWork();
  return async (keymobile: string) => {
    const keytoken = await work(() => send(keymobile));
    if (keytoken) onSent({keymobile, keytoken});
  };
}

const rules: OtpRules = {
  seconds: 90,
  isFirstSent: true,
  limit: {sends: 3, link: 'popup'},
  counts: 'when sent',
  resendsInFirstSecond: true,
};

/** For the second screen; `token` is that of the code sent last. */
export function useSentOtp(send: SendOtp, {keymobile, keytoken}: SentOtp) {
  const [token, setToken] = useState(keytoken);
  const otp = useOtp(rules, async () => {
    const fresh = await send(keymobile);
    if (fresh) setToken(fresh);
    return !!fresh;
  });
  return {otp, token};
}
