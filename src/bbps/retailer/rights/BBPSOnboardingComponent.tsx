import CircleCheck from 'lucide-react-native/icons/circle-check';
import Clock from 'lucide-react-native/icons/clock';
import FilePen from 'lucide-react-native/icons/file-pen';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Landmark from 'lucide-react-native/icons/landmark';
import {StyleSheet} from 'react-native';
import type {OnboardingState} from '@/bbps/common/rights/agentStatus';
import {RightsPage} from '@/bbps/common/rights/RightsPage';
import {ConsentLine, MissingItems, type StateLook, StateView} from '@/bbps/common/rights/stateParts';
import {useAgentRights} from '@/bbps/common/rights/useAgentRights';
import {BackButton} from '@/bbps/common/shell/BackButton';
import {toHost} from '@/bbps/common/shell/handOver';
import {useOpening} from '@/bbps/common/shell/OpeningContext';
import {Colors} from '@/bbps/common/shell/tokens';
import {texts} from '@/bbps/common/texts';
import {goToEditProfile} from '@/host/RNVTMUtilityBridgeRetailer';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {Button} from '@/shared/ui/Button';
import {Card} from '@/shared/ui/Card';
import {Row} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {Constants} from '../Constants';
import type {RetailerScreenProps} from '../routeTypes';
import {BBPSTncComponent} from './BBPSTncComponent';
import {retailerRights} from './retailerRights';

const inProgress = {header: Constants.requestInProgressText, buttonText: texts.ok};

const looks: Record<OnboardingState, StateLook> = {
  INCOMPLETE_PROFILE: {buttonText: 'Go to Profile'},
  BBPS_ACCESS_REQUEST: {
    Picture: FilePen,
    header: 'BBPS Access Request',
    subHeader: Constants.provideConsentText + Constants.completeRegisteringText,
    buttonText: Constants.submitText,
  },
  BBPS_REQUEST_REGISTERED: {
    Picture: CircleCheck,
    mood: 'success',
    header: Constants.registeredRequestText,
    buttonText: texts.ok,
  },
  BBPS_REQUEST_IN_PROGRESS: {...inProgress, Picture: Clock},
  BBPS_ONBOARDING_DELAYED: {...inProgress, Picture: Hourglass, mood: 'warning'},
};

/** What a retailer sees until the bank has granted the right to take bill payments. */
export function BBPSOnboardingComponent({navigation}: RetailerScreenProps<'BBPSOnboardingComponent'>) {
  const {close} = useOpening();
  const {agent, agentStatus, requestRights, page, consent} = useAgentRights(retailerRights, navigation);
  const {state, message, missing} = agentStatus;
  const openProfile = useSingleRun(toHost(goToEditProfile));
  const look = state ? looks[state] : {buttonText: 'Ok'};
  const actions: Partial<Record<OnboardingState, () => void>> = {
    INCOMPLETE_PROFILE: openProfile,
    BBPS_ACCESS_REQUEST: requestRights,
  };

  return (
    <RightsPage
      {...page}
      toolbar={<ToolBar balance={agent?.retailerBalance} goBack={close} />}
      button={
        <Button
          title={look.buttonText}
          color={Colors.COLOR_E40000}
          onPress={(state && actions[state]) ?? close}
        />
      }
    >
      {state === 'INCOMPLETE_PROFILE' ? (
        <Card gap={12}>
          <Heading weight="bold">{Constants.accessRequestText}</Heading>
          <Txt>{Constants.infoProfileText}</Txt>
          <MissingItems labels={missing} />
        </Card>
      ) : (
        <StateView look={look} message={message} />
      )}
      {state === 'BBPS_ACCESS_REQUEST' && (
        <ConsentLine
          {...consent}
          lead="I agree to the"
          link="T&Cs"
          linkColor={Colors.VANTOR_RED}
          Terms={BBPSTncComponent}
        />
      )}
    </RightsPage>
  );
}

const ToolBar = ({balance = '', goBack}: {balance?: string; goBack: () => void}) => (
  <>
    <Row style={styles.toolBar}>
      <BackButton color={Colors.WHITE} onPress={goBack} />
      <Landmark color={Colors.WHITE} />
      <Txt fill size={16} weight="bold" tone="inverse" align="right">{`₹${balance}`}</Txt>
    </Row>
    <Heading size={14} weight="bold" style={styles.band}>
      {Constants.accessRequestText}
    </Heading>
  </>
);

const styles = StyleSheet.create({
  toolBar: {minHeight: 56, paddingLeft: 4, paddingRight: GUTTER, backgroundColor: Colors.COLOR_E40000},
  band: {paddingVertical: 12, paddingHorizontal: GUTTER, backgroundColor: Colors.COLOR_ededed},
});
