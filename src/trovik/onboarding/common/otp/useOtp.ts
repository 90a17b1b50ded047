import {useState} from 'react';
import {useCountdown} from '@/shared/hooks/useCountdown';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {regexOnlyNumbers} from '@/trovik/core/validators';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

export interface OtpRules {
  /** The length of the countdown, after which another OTP may be sent. */
  secondsToResend: number;
  /** The previous screen has sent the first OTP. It counts towards the limit, and the countdown is running. */
  isFirstSent: boolean;
  /** Missing: there is no limit. `link`: at the limit the link shows a popup, is disabled, or is hidden. */
  limit?: {sends: number; link: 'popup' | 'disabled' | 'hidden'};
  /** When a send is counted and its countdown starts. "at the tap" counts failed sends too. */
  counts: 'at the tap' | 'when sent';
  /** Whether another OTP may be sent before the countdown's first tick. */
  resendsInFirstSecond: boolean;
}

export type Otp = ReturnType<typeof useOtp>;

/**
 * A one-time password: the code as typed, the sends and their countdown. `sendCode` returns whether an OTP was sent.
 */
export function useOtp(rules: OtpRules, sendCode: () => Promise<boolean>) {
  const {secondsToResend, isFirstSent, limit, counts, resendsInFirstSecond} = rules;
  const [code, setCode] = useState('');
  const [sends, setSends] = useState(isFirstSent ? 1 : 0);
  const {left, start, stop} = useCountdown(secondsToResend, {startsAt: isFirstSent ? secondsToResend : 0});
  const isWaiting = left > 0 && !(resendsInFirstSecond && left === secondsToResend);
  /** What becomes of the link when no more OTPs may be sent. */
  const atLimit = limit && sends >= limit.sends ? limit.link : undefined;

  function count() {
    setSends(before => before + 1);
    start();
  }

  const send = useSingleRun(async () => {
    if (atLimit === 'popup') onErrorHandler({message2: OnboardingConst.EXCEED_LIMIT_OTP_CODE});
    if (atLimit || isWaiting) return;
    setCode('');
    if (counts === 'at the tap') count();
    if ((await underLoader(sendCode)) && counts === 'when sent') count();
  });

  return {
    code,
    enter: (text: string) => setCode(regexOnlyNumbers(text)),
    sends,
    left,
    isWaiting,
    atLimit,
    /** Whether a press on the link does anything. */
    takesPress: atLimit ? atLimit === 'popup' : !isWaiting,
    send,
    /** Sets the countdown to 0. */
    stop,
  };
}

export const resendText = ({isWaiting, left}: Pick<Otp, 'isWaiting' | 'left'>) =>
  isWaiting ? `${OnboardingConst.RESEND_OTP_IN}${left}${OnboardingConst.SECS}` : OnboardingConst.RESEND_OTP;
