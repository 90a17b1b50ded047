import {type ReactNode, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import type {ButtonHandle} from '@/shared/ui/Button';
import {Screen} from '@/shared/ui/Screen';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {useMobileEntry} from '../form/useMobileEntry';
import {AppButton} from '../widgets/AppButton';
import {AppTextInput} from '../widgets/AppTextInput';

interface Props {
  label: string;
  /** Shown above the button. */
  note?: ReactNode;
  autoFocus?: boolean;
  /** The field is emptied when `onSend` returns true. */
  emptiesWhenSent?: boolean;
  /** Gets a number of ten digits. */
  onSend: (mobileNo: string) => Promise<unknown>;
}

/** The screen that asks for the mobile number to which an OTP is sent. */
export function MobileStep({label, note, autoFocus, emptiesWhenSent, onSend}: Props) {
  const {mobileNo, field, passes, clear} = useMobileEntry(OnboardingConst.ENTER_MOBILE_NUMBER);
  const button = useRef<ButtonHandle>(null);

  const send = useSingleRun(async () => {
    if (passes() && (await onSend(mobileNo)) && emptiesWhenSent) clear();
  });

  return (
    <Screen
      ground="card"
      footer={<AppButton ref={button} title={OnboardingConst.GET_VERIFICATION_CODE} onPress={send} />}
    >
      <AppTextInput label={label} {...field} autoFocus={autoFocus} submit={button} />
      <View style={styles.atFoot}>{note}</View>
    </Screen>
  );
}

const styles = StyleSheet.create({atFoot: {marginTop: 'auto'}});
