import {useRef, useState} from 'react';
import {minutesAndSeconds, useCountdown} from '@/shared/hooks/useCountdown';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import type {ButtonHandle} from '@/shared/ui/Button';
import {Detail} from '@/shared/ui/Detail';
import {FieldError} from '@/shared/ui/FieldError';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {useBriefly} from '@/trovik/core/widgets/useBriefly';
import {OtpField} from '@/trovik/onboarding/common/otp/OtpField';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {type StepProps, showStep} from './wizardFlows';

export function FetchOtp({flow}: StepProps) {
  const {events, maxResends} = flow;
  const life = useLifetime();
  const mobileNo = flow.mobileNo() ?? '';
  const [otp, setOtp] = useState('');
  const [error, showError] = useBriefly<string>();
  const [resends, setResends] = useState(0);
  const countdown = useCountdown(60);
  const button = useRef<ButtonHandle>(null);

  const resendOtpHandler = useSingleRun(async () => {
    track(events.otpResend);
    setOtp('');
    setResends(resends + 1);
    if (await underLoader(() => flow.resendOtp(mobileNo, life))) countdown.start();
  });

  const onProceedClickHandler = () => {
    track(events.otpProceed);
    if (!/^\d{6}$/.test(otp)) {
      showError(MessageConst.ENTER_OTP);
      track(events.otpInvalid);
      return;
    }
    flow.keepOtp(otp);
    track(events.passwordScreen);
    showStep('SCREEN-3');
  };

  return (
    <>
      <Detail label="Enter mobile number" value={mobileNo} />
      <OtpField
        label=" Enter 6 digit OTP"
        text={otp}
        error={!!error}
        onChange={setOtp}
        submit={button}
        resendText={countdown.left > 0 ? `Resend OTP in ${minutesAndSeconds(countdown.left)}` : 'Resend OTP'}
        onResend={countdown.left > 0 || resends >= maxResends ? undefined : resendOtpHandler}
      />
      <FieldError text={error} keepsPlace />
      <MyButtonPaper ref={button} title="Proceed" onPress={onProceedClickHandler} />
    </>
  );
}
