import {useState} from 'react';
import {minutesAndSeconds} from '@/shared/hooks/useCountdown';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {isAnswered} from '@/trovik/core/requests/outcome';
import {dispatch} from '@/trovik/core/state/store';
import {type OtpRules, useOtp} from '@/trovik/onboarding/common/otp/useOtp';
import {saveConsents} from '../common/consents/saveConsents';
import {useConsentAnswers} from '../common/consents/useConsentAnswers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {failureFromContent} from '../common/content/failureFromContent';
import {RsaEncryption} from '../common/service/hostKeys';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import type {Failure} from '../common/widgets/ErrorLines';
import {type SentOtp, sendOtp, verifyOtp, verifyOtpState} from './otpRequests';

const rules: OtpRules = {
  secondsToResend: 30,
  isFirstSent: true,
  limit: {sends: 3, link: 'disabled'},
  counts: 'at the tap',
  resendsInFirstSecond: true,
};

const resendEvents = {
  start: FCont.CA_VERIFY_OTP_SCREEN_RESEND_OTP_START,
  success: FCont.CA_VERIFY_OTP_SCREEN_RESEND_OTP_END,
};
const consentEvents = {
  start: FCont.CA_VERIFYOTP_SCREEN_SAVE_CONSENT_START,
  success: FCont.CA_VERIFYOTP_SCREEN_SAVE_CONSENT_END,
};

const failureOf = (errorId: string, code?: string) => failureFromContent(Cont.verifyOtpError, errorId, code);
const failed = (code: string) => failureOf(Cont.somethingWentWrong, code);

function refusalOf(code: unknown): Failure {
  if (code === Err.CODE_2223) return failureOf(Cont.INCORRECT_OTPMSG);
  return code === Err.CODE_2224 || code === Err.CODE_2222
    ? failureOf(Cont.OTP_EXPIREDMSG)
    : failed(Err.FE_107);
}

export function useVerifyOtp(mobileNumber: string, firstSent: SentOtp | undefined) {
  const {run, isBusy} = useStep();
  const consents = useConsentAnswers(useConsentGroup(Cont.VerifyOtpScreen));
  const [sent, setSent] = useState(firstSent);
  const {code, setCode} = consents;
  const [message, setMessage] = useState<string>();

  function show(failure: Failure) {
    setCode(failure.code);
    setMessage(failure.message);
  }

  async function resendOtpHandler(): Promise<boolean> {
    const result = await run(() => sendOtp(mobileNumber, resendEvents));
    if (result?.end === 'sent') {
      setSent(result.otp);
      setMessage(undefined);
    } else if (result?.end === 'explained') show({message: result.description});
    else if (result) show(failed(result.end === 'refused' ? Err.FE_112 : Err.FE_113));
    return result?.end === 'sent';
  }

  const otp = useOtp(rules, resendOtpHandler);

  async function verifyOtpHandler(stay: AbortSignal): Promise<Failure | 'verified' | undefined> {
    const reply = await verifyOtp(mobileNumber, otp.code, sent);
    if (stay.aborted) return undefined;
    if (!isAnswered(reply)) return failed(Err.FE_108);
    if (reply.end !== 'accepted' || !reply.data) {
      void verifyOtpState(Cont.OTP_VERIFICATION_FAILED, mobileNumber);
      return refusalOf(reply.meta?.code);
    }

    await verifyOtpState(Cont.OTP_VERIFIED_SUCCESSFULLY, mobileNumber);
    if (stay.aborted) return undefined;
    const encryptedMobile = RsaEncryption(mobileNumber);
    if (!encryptedMobile) return failed(Err.FE_108);
    dispatch.saveCALogin({...reply.data, merchantNumber: mobileNumber, encryptedMobile});
    track(FCont.CA_VERIFY_OTP_SCREEN_VERIFY_OTP_END);

    const outcome = await saveConsents(consents.list, consents.answers, consentEvents);
    return outcome === 'accepted' ? 'verified' : failed(outcome === 'refused' ? Err.FE_109 : Err.FE_110);
  }

  // In the first second of the countdown an OTP can be sent again, but not right after the screen has opened.
  const hasJustOpened = otp.sends === 1 && otp.left === rules.secondsToResend;

  return {
    otpText: otp.code,
    resendText: otp.isWaiting ? `Resend code in ${minutesAndSeconds(otp.left)}` : Cont.RESEND_OTP_TEXT,
    resend: otp.takesPress && !hasJustOpened ? otp.send : undefined,
    consents,
    code,
    message,
    isBusy,
    enter(text: string) {
      otp.enter(text);
      setMessage(undefined);
    },
    async onProceedClickHandler() {
      if (!/^\d{6}$/.test(otp.code)) return setMessage(Cont.ENTER_OTP);
      const end = consents.passes() && (await run(verifyOtpHandler));
      if (end === 'verified') return openRoute('DocumentScreen', {mobileNumber});
      if (!end) return;
      show(end);
      otp.enter('');
    },
  };
}
