/*
 * Gathers the consents for the login screen and, once they pass, requests an OTP for the given
 * mobile number. A sent OTP leads on to the VerifyOtp route; the other ends keep the customer here
 * and become a failure stored with the consent answers.
 */
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {useConsentAnswers} from '../common/consents/useConsentAnswers';
import {useConsentGroup} from '../common/consents/useConsentGroup';
import {failureFromContent} from '../common/content/failureFromContent';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {sendOtp} from '../otp/otpRequests';

export function useLoginConsent(mobileNumber: string, existingAccountType: string) {
  const {run, isBusy} = useStep();
  const hasSweepAccount = useAppState('caDORICheck');
  const otherAccount =
    existingAccountType === Cont.SBA_CONST ? Cont.Wallet_ConsentType : Cont.SBA_ConsentType;
  // For an existing account of type SBA_CONST the Wallet_ConsentType entry drops out, for any
  // other type the SBA_ConsentType one. DORI_CLOSURE_CONSENT stays only if caDORICheck is set.
  const list = useConsentGroup(Cont.loginConsentScreen).filter(
    ({consentId}) =>
      consentId !== otherAccount && (hasSweepAccount || consentId !== Cont.DORI_CLOSURE_CONSENT),
  );
  const consents = useConsentAnswers(list);

  return {
    consents,
    isBusy,
    async onProceedClickHandler() {
      const result = consents.passes() && (await run(() => sendOtp(mobileNumber)));
      // Covers two cases: the consents did not pass, so no OTP was requested, or run gave nothing
      // back.
      if (!result) return;
      if (result.end === 'sent') return openRoute('VerifyOtp', {mobileNumber, sendOtpResponse: result.otp});
      // The code of an earlier failure stays above a reason.
      if (result.end === 'explained')
        return consents.setFailure({code: consents.code, message: result.description});
      const code = result.end === 'refused' ? Err.FE_105 : Err.FE_106;
      consents.setFailure(failureFromContent(Cont.loginConsentError, Cont.somethingWentWrong, code));
    },
  };
}
