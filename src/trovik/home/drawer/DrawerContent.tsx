// The content of the drawer: the user's name and role, the menu, and the logout.

import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {onLogout} from '@/host/MerchantPromoter';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {Column, Divider, Row} from '@/shared/ui/layout';
import {useSpokenTitle} from '@/shared/ui/ScreenTitle';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {type AddressHolder, createAddressHolder} from '@/trovik/common/visit/addressHolder';
import {AttendanceGate, CheckInGate} from '@/trovik/common/visit/gates';
import {appVersion} from '@/trovik/core/environment';
import {COLORS} from '@/trovik/core/look/colors';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {RouteTaking} from '@/trovik/core/navigation/routeTypes';
import {getLabelForUserRole} from '@/trovik/core/roles';
import {useAppState} from '@/trovik/core/state/store';
import {Portrait} from '@/trovik/core/widgets/Portrait';
import {hamburgerImages} from '../roleImages';
import {checkPromoterCheckinStatus, onLogoutBtnHandler} from './logout';

interface Props {
  open: boolean;
  close: () => void;
}

/**
 * Each action gets both members and takes what it needs: `route` uses only `toggleDrawer`. The
 * result is ignored, so an action must deal with its own failures.
 */
type Action = (panel: {toggleDrawer: () => void; newAddress: AddressHolder['take']}) => unknown;

/**
 * Builds an action that closes the drawer and then opens the route. The type admits only routes
 * without parameters, because none are passed to `openRoute`.
 */
const route =
  (name: RouteTaking<undefined>): Action =>
  ({toggleDrawer}) => {
    toggleDrawer();
    openRoute(name);
  };

/**
 * What an entry does, by its id. The bank decides which are shown, and in which order. An entry without an action does
 * nothing.
 */
const actions: Record<string, Action | undefined> = {
  HOME: route('Dashboard'),
  START_DAY_REPORT: route('ViewAttendance'),
  CHECK_IN: CheckInGate,
  RET_ONB_STAT: route('postOnboardingActors'),
  START_MY_DAY: AttendanceGate,
  HELP_AND_SUPPORT: route('Help'),
  MY_PROFILE: route('MyProfile'),
};

/**
 * The wider type allows a lookup by any id the bank sends. An id without a picture gives
 * undefined, and the entry is drawn with its title only.
 */
const images: Record<string, {iconLink: PictureName} | undefined> = hamburgerImages;

export function DrawerContent({open, close}: Props) {
  const entries = useAppState('hamburgerRolesIcons');
  const lastLogin = useAppState('lastLogin');
  // React calls `createAddressHolder` once, for the first render. The holder then stays the same,
  // so the effect below runs again only when `open` changes.
  const [address] = useState(createAddressHolder);

  // Looked up early, since a gate uses the address that is known at the press.
  useOnFirstShow(address.refresh);
  // Each opening looks the address up again; closing does nothing.
  useEffect(() => {
    if (open) void address.refresh();
  }, [open, address]);

  // Registers the handler once per mount for logouts that the host reports. Whatever `onLogout`
  // returns becomes the effect's cleanup, so the arrow must keep returning it.
  useEffect(() => onLogout(onLogoutBtnHandler), []);

  // The button takes another path than the host's logout: it closes the drawer, then starts
  // `checkPromoterCheckinStatus` without waiting for it.
  const logOut = () => {
    close();
    void checkPromoterCheckinStatus();
  };

  return (
    <View style={styles.panel}>
      <ScrollView>
        <Profile isShown={open} />
        <Divider style={styles.line} />
        {entries.map(({iconId, title}, position) => (
          <Entry
            // biome-ignore lint/suspicious/noArrayIndexKey: the bank may list an entry twice
            key={position}
            picture={images[iconId]?.iconLink}
            title={title}
            onPress={() => actions[iconId]?.({toggleDrawer: close, newAddress: address.take})}
          />
        ))}
      </ScrollView>
      <Txt size={12} tone="inverse" style={styles.note}>
        Version: {appVersion}
      </Txt>
      <Divider style={styles.line} />
      <Txt size={12} tone="inverse" style={styles.note}>
        Last login: {lastLogin}
      </Txt>
      <Entry picture="logout" title="Logout" bold onPress={logOut} />
    </View>
  );
}

function Profile({isShown}: {isShown: boolean}) {
  // The defaults cover the time without user details: the name and the role are then empty texts
  // instead of undefined.
  const {encProfileImage, userName = '', promoterType = ''} = useAppState('userDetails') ?? {};
  // The profile stays mounted while the drawer is closed, so the name is passed to the hook only
  // when `isShown` is true.
  const name = useSpokenTitle(isShown ? userName : '');
  return (
    <Row gap={16} style={styles.profile}>
      <Portrait photo={encProfileImage} size={50} />
      <Column fill gap={0}>
        <Txt ref={name} size={18} tone="inverse">
          {userName}
        </Txt>
        <Txt size={16} tone="inverse">
          {getLabelForUserRole(promoterType)}
        </Txt>
      </Column>
    </Row>
  );
}

interface EntryProps {
  picture?: PictureName;
  title: string;
  /**
   * Also turns the picture white. Only "Logout" sets it.
   */
  bold?: boolean;
  onPress: () => void;
}

/**
 * The box around the picture is drawn even without one. Its fixed width of 26, the size of the
 * picture, keeps all titles in one line below each other.
 */
const Entry = ({picture, title, bold, onPress}: EntryProps) => (
  <Touch accessibilityLabel={title} onPress={onPress} style={styles.entry}>
    <View style={styles.picture}>
      {picture && <Picture name={picture} size={26} color={bold ? COLORS.white : undefined} />}
    </View>
    <Txt weight={bold ? 'bold' : 'regular'} tone="inverse" fill>
      {title}
    </Txt>
  </Touch>
);

/**
 * The lines and notes are set for the dark panel: the divider's own colour is replaced, and the
 * texts use the inverse tone.
 */
const styles = StyleSheet.create({
  panel: {flex: 1, paddingBottom: 8, borderTopRightRadius: 20, backgroundColor: COLORS.headerBackground},
  profile: {padding: 16},
  line: {backgroundColor: COLORS.color_transparent_white},
  entry: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16},
  picture: {width: 26},
  note: {paddingHorizontal: 16, paddingVertical: 8},
});
