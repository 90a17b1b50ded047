import {useState} from 'react';
import {texts} from '@/bbps/common/texts';
import {useCountdown} from '@/shared/hooks/useCountdown';
import {twoDigits} from '@/shared/twoDigits';
import {Button} from '@/shared/ui/Button';
import {Dialog} from '@/shared/ui/Dialog';
import {Field} from '@/shared/ui/Field';
import {Txt} from '@/shared/ui/Txt';
import {Constants} from '../Constants';

const SECONDS = 180;

const clockOf = (seconds: number) => [Math.floor(seconds / 60), seconds % 60].map(twoDigits).join(':');

/** Asks for the OTP that the customer has received. Only "OK" gives `onClose` a code, which may have any length. */
export function OtpModalComponent({onClose}: {onClose: (otpCode?: string) => void}) {
  const [value, setValue] = useState('');

  // The clock shows 03:00 for one second more, and 00:00 for a second before the end.
  const {left} = useCountdown(SECONDS + 2, {onEnd: onClose});

  return (
    <Dialog
      onBack={() => onClose()}
      onClose={() => onClose()}
      buttons={<Button title={texts.ok} onPress={() => onClose(value)} />}
    >
      <Txt size={16} align="center">
        {Constants.otpText}
      </Txt>
      <Field
        label="Enter otp"
        value={value}
        keyboardType="number-pad"
        secureTextEntry
        maxLength={6}
        onChangeText={text => setValue(text.replace(/[^\d+]/g, ''))}
      />
      <Txt tone="muted">{clockOf(Math.max(0, Math.min(SECONDS, left - 1)))}</Txt>
    </Dialog>
  );
}
