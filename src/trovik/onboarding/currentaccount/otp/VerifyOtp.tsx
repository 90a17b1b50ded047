import {useState} from 'react';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {Detail} from '@/shared/ui/Detail';
import {Link} from '@/shared/ui/Link';
import {Column} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import type {RouteParameters, ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {Color, textInputLook} from '@/trovik/onboarding/common/widgets/theme';
import {StepConsentList} from '../common/consents/StepConsentList';
import {Cont} from '../common/tables/Cont';
import {ErrorLines} from '../common/widgets/ErrorLines';
import {ProceedButton} from '../common/widgets/ProceedButton';
import {useVerifyOtp} from './useVerifyOtp';

/** The consent screen above this one may send another OTP and lead back here. Then the entry starts again. */
export function VerifyOtp({route: {params}}: ScreenProps<'VerifyOtp'>) {
  const [opening, setOpening] = useState({params, count: 1});
  if (opening.params !== params) setOpening({params, count: opening.count + 1});
  return <OtpEntry key={opening.count} {...params} />;
}

function OtpEntry(params: RouteParameters['VerifyOtp']) {
  const step = useVerifyOtp(params.mobileNumber, params.sendOtpResponse);
  return (
    <Screen
      ground="card"
      footer={<ProceedButton disabled={step.isBusy} onPress={step.onProceedClickHandler} />}
    >
      <Detail label={Cont.ENTER_MOBILE_TEXT} value={params.mobileNumber} />
      <Column gap={4}>
        <CustomTextInput
          label={Cont.ENTER_VERIFICATION_CODE_TEXT}
          look={textInputLook}
          text={step.otpText}
          onChange={step.enter}
          secureTextEntry
          keyboardType="number-pad"
          maxLength={6}
        />
        {step.message !== undefined && <ErrorLines code={step.code} message={step.message} />}
        <Link
          accessibilityRole="button"
          title={step.resendText}
          color={Color.COLOR_01A3FF}
          align="flex-end"
          disabled={!step.resend}
          onPress={step.resend}
        />
      </Column>
      <StepConsentList consents={step.consents} />
    </Screen>
  );
}
