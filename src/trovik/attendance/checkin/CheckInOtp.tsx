import {useState} from 'react';
import {minutesAndSeconds, useCountdown} from '@/shared/hooks/useCountdown';
import {track} from '@/shared/track';
import {Link} from '@/shared/ui/Link';
import {Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Txt} from '@/shared/ui/Txt';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {useBriefly} from '@/trovik/core/widgets/useBriefly';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {MainButton} from '../MainButton';
import {CheckInField} from './CheckInField';

interface Props {
  number: string;
  changeNumber: () => void;
  requestOtp: () => Promise<boolean | undefined>;
  verifyOtp: (otp: string) => void;
}

export function CheckInOtp({number, changeNumber, requestOtp, verifyOtp}: Props) {
  const [otp, setOtp] = useState('');
  const [error, showError] = useBriefly<string>();
  const {left, start} = useCountdown(60);

  const resend = async () => {
    setOtp('');
    if (await requestOtp()) start();
  };

  const onVerify = () => {
    track(EventConst.TVK_C_VERIFY_CHECKIN_OTP_BUTTON);
    if (!otp) return onErrorHandler({message2: MessageConst.ENTER_OTP});
    if (!/^\d{6}$/.test(otp)) return showError(MessageConst.ENTER_OTP);
    setOtp('');
    verifyOtp(otp);
  };

  return (
    <Screen
      ground="card"
      footer={<MainButton title={CommonConst.VERIFYOTP} onPress={onVerify} disabled={!otp} />}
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
        value={otp}
        onChange={setOtp}
        maxLength={6}
        error={error}
      />
      {left > 0 ? (
        <Txt tone="muted">
          {CommonConst.RESENDOTP} in {minutesAndSeconds(left)}
        </Txt>
      ) : (
        <Link accessibilityRole="button" title={CommonConst.RESENDOTP} align="flex-start" onPress={resend} />
      )}
    </Screen>
  );
}
