import {StyleSheet} from 'react-native';
import {Screen} from '../../../../shared/ui/Screen';
import {Txt} from '../../../../shared/ui/Txt';
import {Picture} from '../../../assets/pictures';
import {openRoute} from '../../../core/navigation/openRoute';
import {OnboardingConst as text} from '../../../texts/OnboardingConst';
import {AppButton} from '../widgets/AppButton';

interface Props {
  /** Runs on into the applicant's mobile number. */
  message: string;
  customerId?: string;
  /** Told in a sentence of its own, where the flow has one. */
  appId?: string;
  /** What the home is opened with. */
  fromScreen: string;
}

/** The last screen of a flow. */
export const CompletionStep = ({message, customerId = '', appId, fromScreen}: Props) => (
  <Screen
    ground="card"
    contentStyle={styles.content}
    footer={<AppButton title={text.OK} onPress={() => openRoute('Dashboard', {fromScreen})} />}
  >
    <Picture name="completion" size={120} />
    <Txt size={16} align="center">
      {`${message} ${customerId}.${appId ? ` ${text.APP_NO} ${appId}` : ''}`}
    </Txt>
  </Screen>
);

const styles = StyleSheet.create({
  content: {flexGrow: 1, gap: 24, alignItems: 'center', justifyContent: 'center'},
});
