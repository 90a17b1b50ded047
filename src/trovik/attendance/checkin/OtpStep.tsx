import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';
import {minutesAndSeconds, useCountdown} from '../../../shared/hooks/useCountdown';
import {track} from '../../../shared/track';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {onErrorHandler} from '../../core/overlays/onErrorHandler';
import {useBriefly} from '../../core/widgets/useBriefly';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {MessageConst} from '../../texts/MessageConst';
import {MainButton} from '../MainButton';
import {CheckInField} from './CheckInField';

interface Props {
  number: string;
  changeNumber: () => void;
  requestOtp: () => Promise<boolean | undefined>;
  verifyOtp: (otp: string) => void;
}

export function OtpStep({number, changeNumber, requestOtp, verifyOtp}: Props) {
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
    <>
      <View style={styles.step}>
        <Text style={styles.text}>
          Enter 6 digit OTP sent to the outlet’s mobile number {number}{' '}
          <Text accessibilityRole="link" onPress={changeNumber} style={styles.link}>
            CHANGE
          </Text>
        </Text>
        <CheckInField
          input_title={CommonConst.OTP}
          placeholder={CommonConst.otpPlaceholder}
          value={otp}
          onChange={setOtp}
          maxLength={6}
        />
        {left > 0 ? (
          <Text style={styles.resend}>
            {CommonConst.RESENDOTP} in {minutesAndSeconds(left)}
          </Text>
        ) : (
          <Pressable accessibilityRole="button" onPress={resend} hitSlop={12}>
            <Text style={[styles.resend, styles.link]}>{CommonConst.RESENDOTP}</Text>
          </Pressable>
        )}
        {error && <Text style={styles.error}>{error}</Text>}
      </View>
      <MainButton title={CommonConst.VERIFYOTP} onPress={onVerify} disabled={!otp} />
    </>
  );
}

const styles = StyleSheet.create({
  step: {flex: 1, gap: 16},
  text: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 16, lineHeight: 24, color: COLORS.color_292C31},
  resend: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.color_696B6F},
  link: {fontFamily: FONT_FAMILY.HeroNewSemiBold, color: COLORS.color_075EE8},
  error: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 14, color: COLORS.red},
});
