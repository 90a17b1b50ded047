import CircleCheck from 'lucide-react-native/icons/circle-check';
import {Card} from '@/shared/ui/Card';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Span, Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {codeField, useEntries} from '../hooks/useEntries';
import {Color} from '../look/theme';
import {FOUR_DIGITS} from '../passcode/passcodeRules';
import type {ScreenProps} from '../routeTypes';
import {useHolder} from '../state/store';

/** The second step of a reset. The bank checks the code only later, together with the new passcode. */
export function OtpValidationScreen({navigation, route}: ScreenProps<'OtpValidationScreen'>) {
  const mobileNo = useHolder('caUserDetail')?.merchantMsisdn;
  const {values, field, check} = useEntries({otpCode: ''});

  function submit() {
    if (!check({otpCode: [[FOUR_DIGITS, Cont.ResetPasscodeConstants.EnterOtpMsg]]})) return;
    navigation.navigate('ResetPasscode', {resetId: route.params.resetId, otpCode: values.otpCode});
  }

  return (
    <Screen footer={<MyButtonPaper title={Cont.Submit} onPress={submit} />}>
      <Card row>
        <CircleCheck color={Color.COLOR_228b22} />
        <Txt fill size={16}>
          {Cont.mpin_sent_to}
          <Span weight="bold" tone="success">
            {mobileNo}
          </Span>
        </Txt>
      </Card>
      <Card>
        <CustomTextInput label={Cont.Enter_Otp} {...codeField} {...field('otpCode')} />
      </Card>
    </Screen>
  );
}
