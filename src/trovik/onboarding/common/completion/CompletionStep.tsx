import {Picture} from '@/trovik/assets/pictures';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {AppButton} from '../widgets/AppButton';
import {CompletionCard} from './CompletionCard';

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
  <CompletionCard
    picture={<Picture name="completion" size={120} />}
    message={`${message} ${customerId}.${appId ? ` ${text.APP_NO} ${appId}` : ''}`}
    button={<AppButton title={text.OK} onPress={() => openRoute('Dashboard', {fromScreen})} />}
  />
);
