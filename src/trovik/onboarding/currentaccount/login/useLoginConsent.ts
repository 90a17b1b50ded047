import {openRoute} from '../../../core/navigation/openRoute';
import {useAppState} from '../../../core/state/store';
import {useConsentAnswers} from '../consents/useConsentAnswers';
import {useConsentGroup} from '../consents/useConsentGroup';
import {errorPrismicValue} from '../content/errorPrismicValue';
import {sendOtp} from '../otp/otpRequests';
import {useStep} from '../steps/useStep';
import {Cont} from '../tables/Cont';
import {Err} from '../tables/Err';

export function useLoginConsent(mobileNumber: string, existingAccountType: string) {
  const {run, isBusy} = useStep();
  const hasSweepAccount = useAppState('caDORICheck');
  const otherAccount =
    existingAccountType === Cont.SBA_CONST ? Cont.Wallet_ConsentType : Cont.SBA_ConsentType;
  const list = useConsentGroup(Cont.loginConsentScreen).filter(
    ({consentId}) =>
      consentId !== otherAccount && (hasSweepAccount || consentId !== Cont.DORI_CLOSURE_CONSENT),
  );
  const consents = useConsentAnswers(list);

  return {
    consents,
    isBusy,
    async onProceedClickHandler() {
      const sending = consents.passes() && (await run(() => sendOtp(mobileNumber)));
      if (!sending) return;
      if (sending.is === 'sent') return openRoute('VerifyOtp', {mobileNumber, sendOtpResponse: sending.otp});
      if (sending.is === 'explained') return consents.setError(sending.description);
      consents.setCode(sending.is === 'refused' ? Err.FE_105 : Err.FE_106);
      consents.setError(errorPrismicValue(Cont.loginConsentError, Cont.somethingWentWrong));
    },
  };
}
