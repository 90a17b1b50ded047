import {useNavigation} from '@react-navigation/native';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {CustomTextInput} from '@/shared/ui/CustomTextInput';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Touch} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {codeField, useEntries} from '../hooks/useEntries';
import {useTask} from '../hooks/useTask';
import {Color} from '../look/theme';
import type {Navigation} from '../routeTypes';
import {Page} from '../widgets/Page';
import type {PasscodeRefusal} from './passcodeRefusals';
import {passcodeRules} from './passcodeRules';

interface Props {
  /** Receives a well-formed passcode. Until its promise settles, the entry is covered and ignores presses. */
  handleClick: (passcode: string) => Promise<PasscodeRefusal | undefined>;
  /** Keeps the screen open until `handleClick` has ended: the holder must see the result of the payment. */
  movesMoney?: boolean;
  /**
   * The dialog that shows the result. Its window opens a moment after it is rendered, so the entry ignores presses as
   * soon as this is given.
   */
  outcome?: ReactNode;
}

const messages: Record<PasscodeRefusal, string> = {
  invalidMpin: Cont.IncorrectMpin,
  mpinBlocked: Cont.MpinBlocked,
  mpinExpired: Cont.MpinExpired,
  technicalIssue: Cont.TechnicalIssue,
};

/** The passcode entry. A screen shows it in place of its own content. */
export function Mpin({handleClick, movesMoney, outcome}: Props) {
  const navigation = useNavigation<Navigation>();
  const {isBusy, takesPress, start} = useTask(movesMoney);
  const isOpen = () => !outcome && takesPress();
  const {values, field, check, setError} = useEntries({passcode: ''});

  function onProceed() {
    if (!isOpen() || !check({passcode: passcodeRules(Cont)})) return;
    start(async () => {
      const refusal = await handleClick(values.passcode);
      setError('passcode', refusal && messages[refusal]);
    });
  }

  return (
    <Page isBusy={isBusy} footer={<MyButtonPaper title={Cont.Submit} onPress={onProceed} />}>
      <Card>
        <Heading size={20} weight="medium" style={styles.heading}>
          {Cont.ENTER_PASSCODE}
        </Heading>
        <CustomTextInput
          autoFocus
          label={Cont.enter_4_digit_passcode}
          {...codeField}
          {...field('passcode')}
        />
        <Touch
          accessibilityRole="link"
          onPress={() => isOpen() && navigation.navigate('ValidateUserData')}
          style={styles.link}
        >
          <Txt size={16} weight="medium" color={Color.COLOR_darkBlue} style={styles.underlined}>
            {Cont.forgot_passcode}
          </Txt>
        </Touch>
      </Card>
      {outcome}
    </Page>
  );
}

const styles = StyleSheet.create({
  heading: {marginVertical: 8},
  link: {alignSelf: 'flex-end'},
  underlined: {textDecorationLine: 'underline'},
});
