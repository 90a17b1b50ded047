import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {Screen} from '../../../../shared/ui/Screen';
import {regexOnlyMobileNumbers} from '../../../core/validators';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {AppButton} from '../widgets/AppButton';
import {AppTextInput} from '../widgets/AppTextInput';

interface Props {
  label: string;
  /** Above the button. */
  note?: ReactNode;
  autoFocus?: boolean;
  /** The field is emptied when `onSend` gives true. */
  emptiesWhenSent?: boolean;
  /** Given a number of ten digits. */
  onSend: (mobileNo: string) => Promise<unknown>;
}

/** The screen that asks for the number which an OTP goes to. */
export function MobileStep({label, note, autoFocus, emptiesWhenSent, onSend}: Props) {
  const [mobileNo, setMobileNo] = useState('');
  const [error, setError] = useState('');

  function enter(text: string) {
    setMobileNo(regexOnlyMobileNumbers(text));
    setError('');
  }

  const send = useSingleRun(async () => {
    if (!/^\d{10}$/.test(mobileNo)) setError(OnboardingConst.ENTER_MOBILE_NUMBER);
    else if ((await onSend(mobileNo)) && emptiesWhenSent) setMobileNo('');
  });

  return (
    <Screen ground="card" footer={<AppButton title={OnboardingConst.GET_VERIFICATION_CODE} onPress={send} />}>
      <AppTextInput
        label={label}
        text={mobileNo}
        onChange={enter}
        error={error}
        keyboardType="number-pad"
        maxLength={10}
        autoFocus={autoFocus}
      />
      <View style={styles.atFoot}>{note}</View>
    </Screen>
  );
}

const styles = StyleSheet.create({atFoot: {marginTop: 'auto'}});
