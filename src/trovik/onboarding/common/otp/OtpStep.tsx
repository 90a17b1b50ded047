import {type ReactNode, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import type {ButtonHandle} from '@/shared/ui/Button';
import {Detail} from '@/shared/ui/Detail';
import {Screen} from '@/shared/ui/Screen';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {AppButton} from '../widgets/AppButton';
import {OtpField} from './OtpField';
import {type Otp, resendText} from './useOtp';

interface Props {
  /** Stands above the mobile number, which can't be changed here. */
  label: string;
  mobileNo: string;
  otp: Otp;
  /** Returns the link's text. Missing: `resendText`. */
  resendLabel?: (otp: Otp) => string;
  /** Every press on "Verify" sets the countdown to 0, even with a wrong code. */
  verifyStops?: boolean;
  /** Gets a code of six digits. */
  onVerify: (code: string) => Promise<unknown>;
  note?: ReactNode;
}

/** The screen on which the user types an OTP or asks for another. */
export function OtpStep({
  label,
  mobileNo,
  otp,
  resendLabel = resendText,
  verifyStops,
  onVerify,
  note,
}: Props) {
  const [error, setError] = useState('');
  const button = useRef<ButtonHandle>(null);

  function enter(text: string) {
    otp.enter(text);
    setError('');
  }

  const verify = useSingleRun(async () => {
    if (verifyStops) otp.stop();
    if (otp.code.length === 6) await onVerify(otp.code);
    else setError(OnboardingConst.ENTER_VALID_VERIFICATION_CODE);
  });

  return (
    <Screen ground="card" footer={<AppButton ref={button} title={OnboardingConst.VERIFY} onPress={verify} />}>
      <Detail label={label} value={mobileNo} />
      <OtpField
        label={OnboardingConst.ENTER_VERIFY_OTP_CODE}
        text={otp.code}
        onChange={enter}
        error={error}
        submit={button}
        resendText={otp.atLimit === 'hidden' ? '' : resendLabel(otp)}
        onResend={otp.takesPress ? otp.send : undefined}
      />
      <View style={styles.atFoot}>{note}</View>
    </Screen>
  );
}

const styles = StyleSheet.create({atFoot: {marginTop: 'auto'}});
