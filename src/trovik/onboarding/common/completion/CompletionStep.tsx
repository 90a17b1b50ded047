import {Picture} from '@/trovik/assets/pictures';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {AppButton} from '../widgets/AppButton';
import {CompletionCard} from './CompletionCard';

interface Props {
  /** The applicant's mobile number follows directly after this text. */
  message: string;
  customerId?: string;
  /** Shown in a second sentence. Missing if the flow doesn't show it. */
  appId?: string;
  /** Passed to the home when it opens. */
  fromScreen: string;
}

/** The last screen of a flow. */
export const CompletionStep = ({message, customerId = '', appId, fromScreen}: Props) => (
  <CompletionCard
    picture={<Picture name="completion" size={120} />}
    message={`${message} ${customerId}.${appId ? ` ${text.APP_NO} ${appId}` : ''}`}
    button={<AppButton title={text.OK} onPress={() => openRoute('Dashboard', {fromScreen})} />}
  />
);
