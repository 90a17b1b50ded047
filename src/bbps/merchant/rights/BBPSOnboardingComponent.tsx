import ArrowRight from 'lucide-react-native/icons/arrow-right';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import Clock from 'lucide-react-native/icons/clock';
import FilePen from 'lucide-react-native/icons/file-pen';
import Hourglass from 'lucide-react-native/icons/hourglass';
import {StyleSheet, View} from 'react-native';
import {RightsPage} from '@/bbps/common/rights/RightsPage';
import {ConsentLine, MissingItems, type StateLook, StateView} from '@/bbps/common/rights/stateParts';
import {useAgentRights} from '@/bbps/common/rights/useAgentRights';
import {Header} from '@/bbps/common/shell/Header';
import {toHost} from '@/bbps/common/shell/handOver';
import {useOpening} from '@/bbps/common/shell/OpeningContext';
import {Colors, Typography} from '@/bbps/common/shell/tokens';
import {goToEditProfile, goToUpgradeProfile} from '@/host/RNVTMUtilityBridge';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {Button} from '@/shared/ui/Button';
import {Column} from '@/shared/ui/layout';
import {type Skin, SkinContext, useSkin} from '@/shared/ui/skin';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Constants} from '../Constants';
import type {MerchantScreenProps} from '../routeTypes';
import {BBPSTncComponent} from './BBPSTncComponent';
import {type MerchantState, merchantRights, trackRights} from './merchantRights';
import {RequestFailed} from './RequestFailed';

type Props = MerchantScreenProps<'BBPSOnboardingComponent'>;
type Look = StateLook & {toolbarTitle: string};

const noState: Look = {toolbarTitle: 'bill payment', buttonText: Constants.lowerOk};
const toDo = {toolbarTitle: Constants.billpaymentText, Picture: FilePen};
const requested = {toolbarTitle: Constants.billPaymentAccessText, buttonText: Constants.lowerOk};
const inProgress = {...requested, header: Constants.requestInProgressText};

const looks: Record<MerchantState, Look> = {
  INCOMPLETE_PROFILE: {...noState, buttonText: 'profile'},
  BBPS_ACCESS_REQUEST: {
    ...toDo,
    subHeader: Constants.provideConsentText + Constants.completeRegisteringText,
    buttonText: Constants.submitText,
  },
  BBPS_UPGRADE_PENDING: {...toDo, subHeader: Constants.upgradeFlowText, buttonText: 'upgrade'},
  BBPS_REQUEST_REGISTERED: {
    ...requested,
    Picture: CircleCheck,
    mood: 'success',
    header: Constants.registeredRequestText,
  },
  BBPS_REQUEST_IN_PROGRESS: {...inProgress, Picture: Clock},
  BBPS_ONBOARDING_DELAYED: {...inProgress, Picture: Hourglass, mood: 'warning'},
  BBPS_REQUEST_FAILED: {
    ...requested,
    Picture: CircleX,
    mood: 'error',
    header: Constants.requestInFailedText,
    subHeader: Constants.requestFailedMessageText,
  },
};

const fonts: Skin['fonts'] = {
  regular: Typography.FONT_FAMILY_MONTSERRAT_REGULAR,
  medium: Typography.FONT_FAMILY_MONTSERRAT_REGULAR,
  semiBold: Typography.FONT_FAMILY_MONTSERRAT_BOLD,
  bold: Typography.FONT_FAMILY_MONTSERRAT_BOLD,
};

/** What a merchant sees until the bank has granted the right to take bill payments. */
export function BBPSOnboardingComponent(props: Props) {
  const skin = useSkin();
  return (
    <SkinContext value={{...skin, fonts}}>
      <Rights {...props} />
    </SkinContext>
  );
}

function Rights({navigation}: Props) {
  const {close} = useOpening();
  const {agentStatus, requestRights, page, consent} = useAgentRights(merchantRights, navigation);
  const {state, message, missing} = agentStatus;
  const look = state ? looks[state] : noState;
  const isIncomplete = state === 'INCOMPLETE_PROFILE';
  const editProfile = useSingleRun(
    toHost(() => {
      goToEditProfile();
      close();
    }),
  );
  const upgrade = useSingleRun(
    toHost(() => {
      trackRights('bbps_upgrade');
      goToUpgradeProfile();
      close();
    }),
  );
  const actions: Partial<Record<MerchantState, () => void>> = {
    INCOMPLETE_PROFILE: editProfile,
    BBPS_ACCESS_REQUEST: requestRights,
    BBPS_UPGRADE_PENDING: upgrade,
  };

  return (
    <RightsPage
      {...page}
      toolbar={<Header title={look.toolbarTitle} goBack={close} />}
      button={
        <View style={styles.bottomBackground}>
          <Button
            title={look.buttonText}
            color={Colors.BLACK}
            endIcon={isIncomplete && <ArrowRight size={20} color={Colors.WHITE} />}
            style={styles.button}
            onPress={(state && actions[state]) ?? close}
          />
        </View>
      }
    >
      {isIncomplete ? <IncompleteProfile missing={missing} /> : <StateView look={look} message={message} />}
      {state === 'BBPS_REQUEST_FAILED' && <RequestFailed remark={message} />}
      {state === 'BBPS_UPGRADE_PENDING' && (
        <Txt weight="semiBold" align="center">
          After upgrading, please click on Pay Bills again to continue
        </Txt>
      )}
      {state === 'BBPS_ACCESS_REQUEST' && (
        <ConsentLine
          {...consent}
          lead="i agree to the"
          link="T&C"
          linkColor={Colors.COLOR_4887d1}
          Terms={BBPSTncComponent}
        />
      )}
    </RightsPage>
  );
}

const IncompleteProfile = ({missing}: {missing?: string[]}) => (
  <Column gap={16} style={styles.incomplete}>
    <Column gap={0}>
      <Heading size={20} weight="bold">
        {Constants.billpaymentText}
      </Heading>
      <Txt size={18}>{Constants.accessRequestText}</Txt>
    </Column>
    <Txt>{Constants.infoProfileText}</Txt>
    <MissingItems labels={missing} />
    <Txt>{Constants.revisitToRequestText}</Txt>
  </Column>
);

const styles = StyleSheet.create({
  incomplete: {paddingTop: 12, paddingHorizontal: 24},
  // If the strip were wider, it would look like a second button.
  bottomBackground: {paddingLeft: 12, borderRadius: 4, backgroundColor: Colors.COLOR_FFBB00},
  button: {borderTopLeftRadius: 24},
});
