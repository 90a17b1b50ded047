import {StyleSheet} from 'react-native';
import type {FieldProps} from '@/shared/ui/Field';
import {Link} from '@/shared/ui/Link';
import {CustomTextInput} from '@/trovik/core/widgets/CustomTextInput';

interface Props extends Pick<FieldProps, 'submit'> {
  label: string;
  text: string;
  onChange: (text: string) => void;
  error?: string;
  /** Beside the field: how long until another OTP may be asked for, then the way to ask for it. */
  resendText: string;
  onResend?: () => void;
}

/** Where a one-time password is typed. Without `onResend` none can be asked for. */
export const OtpField = ({resendText, onResend, ...field}: Props) => (
  <CustomTextInput
    {...field}
    secureTextEntry
    keyboardType="number-pad"
    maxLength={6} // the label in `FetchOtp` tells it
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
