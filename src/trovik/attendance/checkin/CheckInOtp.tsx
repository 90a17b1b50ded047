import {useRef} from 'react';
import {minutesAndSeconds} from '@/shared/hooks/useCountdown';
import {track} from '@/shared/track';
import type {ButtonHandle} from '@/shared/ui/Button';
import {Link} from '@/shared/ui/Link';
import {Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {useBriefly} from '@/trovik/core/widgets/useBriefly';
import {type OtpRules, useOtp} from '@/trovik/onboarding/common/otp/useOtp';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {MainButton} from '../MainButton';
import {CheckInField} from './CheckInField';

interface Props {
  number: string;
  changeNumber: () => void;
  requestOtp: () => Promise<boolean>;
  verifyOtp: (otp: string) => void;
}

const otpRules: OtpRules = {
  secondsToResend: 60,
  isFirstSent: true,
  counts: 'when sent',
  resendsInFirstSecond: false,
};

export function CheckInOtp({number, changeNumber, requestOtp, verifyOtp}: Props) {
  const otp = useOtp(otpRules, requestOtp);
  const [error, showError] = useBriefly<string>();
  const button = useRef<ButtonHandle>(null);

  const onVerify = () => {
    track(EventConst.TVK_C_VERIFY_CHECKIN_OTP_BUTTON);
    if (!otp.code) return onErrorHandler({message2: MessageConst.ENTER_OTP});
    if (!/^\d{6}$/.test(otp.code)) return showError(MessageConst.ENTER_OTP);
    otp.enter('');
    verifyOtp(otp.code);
  };

  return (
    <Screen
      ground="card"
      footer={
        <MainButton ref={button} title={CommonConst.VERIFYOTP} onPress={onVerify} disabled={!otp.code} />
      }
    >
      <Row>
        <Txt size={16} fill>
          Enter 6 digit OTP sent to the outlet’s mobile number {number}
        </Txt>
        <Link title="CHANGE" onPress={changeNumber} />
      </Row>
      <CheckInField
        input_title={CommonConst.OTP}
        placeholder={CommonConst.otpPlaceholder}
        value={otp.code}
        onChange={otp.enter}
        maxLength={6}
        error={error}
        submit={button}
      />
      {otp.isWaiting ? (
        <Txt tone="muted">
          {CommonConst.RESENDOTP} in {minutesAndSeconds(otp.left)}
        </Txt>
      ) : (
        <Link
          accessibilityRole="button"
          title={CommonConst.RESENDOTP}
          align="flex-start"
          onPress={otp.send}
        />
      )}
    </Screen>
  );
}
