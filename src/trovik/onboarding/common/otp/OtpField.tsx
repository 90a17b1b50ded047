import {StyleSheet} from 'react-native';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import type {FieldProps} from '@/shared/ui/Field';
import {Link} from '@/shared/ui/Link';

interface Props extends Pick<FieldProps, 'submit'> {
  label: string;
  text: string;
  onChange: (text: string) => void;
  error?: string | boolean;
  /** The link beside the field. It first counts down until another OTP may be sent; then a press on it sends one. */
  resendText: string;
  onResend?: () => void;
}

/** The field for a one-time password. Without `onResend` its link can't be pressed. */
export const OtpField = ({resendText, onResend, ...field}: Props) => (
  <CustomTextInput
    {...field}
    secureTextEntry
    keyboardType="number-pad"
    maxLength={6} // the label in `FetchOtp` says so too
    end={
      !!resendText && (
        <Link
          atEnd
          accessibilityRole="button"
          title={resendText}
          size={onResend ? 14 : 12}
          disabled={!onResend}
          onPress={onResend}
          style={styles.resend}
        />
      )
    }
  />
);

const styles = StyleSheet.create({resend: {maxWidth: '50%'}});
