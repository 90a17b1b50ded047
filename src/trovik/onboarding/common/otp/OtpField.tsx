import {Pressable, StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../../../core/look/colors';
import {FONT_FAMILY} from '../../../core/look/fonts';
import {CustomTextInput} from '../../../core/widgets/CustomTextInput';

interface Props {
  label: string;
  text: string;
  onChange: (text: string) => void;
  /** Beside the field: how long until another OTP may be asked for, then the way to ask for it. */
  resendText: string;
  onResend?: () => void;
}

/** Where a one-time password is typed. Without `onResend` none can be asked for. */
export const OtpField = ({label, text, onChange, resendText, onResend}: Props) => (
  <View>
    <CustomTextInput
      label={label}
      text={text}
      onChange={onChange}
      secureTextEntry
      keyboardType="number-pad"
      maxLength={6}
      style={styles.input}
    />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={resendText}
      disabled={!onResend}
      onPress={onResend}
      style={styles.resend}
    >
      <Text style={[styles.resendText, !!onResend && styles.offered]}>{resendText}</Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  input: {width: '100%', backgroundColor: COLORS.white, fontSize: 16},
  resend: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    maxWidth: '50%',
    paddingHorizontal: 8,
    justifyContent: 'center',
  },
  resendText: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, color: COLORS.grey},
  offered: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_075EE8},
});
