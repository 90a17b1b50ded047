// The drawer's panel: who is signed in, where they can go, and the way out.

import {useEffect, useState} from 'react';
import {Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {onLogout} from '../../../host/MerchantPromoter';
import {Picture, type PictureName} from '../../assets/pictures';
import {AttendanceGate, CheckInGate} from '../../common/visit/gates';
import {createHeldAddress, type HeldAddress} from '../../common/visit/heldAddress';
import {appVersion} from '../../core/environment';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {openRoute} from '../../core/navigation/openRoute';
import type {RouteTaking} from '../../core/navigation/routeTypes';
import {getLabelForUserRole} from '../../core/roles';
import {useAppState} from '../../core/state/store';
import {hamburgerImages} from '../../texts/roleImages';
import {checkPromoterCheckinStatus, onLogoutBtnHandler} from './logout';

interface Props {
  open: boolean;
  close: () => void;
}

type Action = (panel: {toggleDrawer: () => void; newAddress: HeldAddress['take']}) => unknown;

const route =
  (name: RouteTaking<undefined>): Action =>
  ({toggleDrawer}) => {
    toggleDrawer();
    openRoute(name);
  };

/** What an entry does, by its id. The bank decides which are shown; one that isn't here does nothing. */
const actions: Record<string, Action | undefined> = {
  HOME: route('Dashboard'),
  START_DAY_REPORT: route('ViewAttendance'),
  CHECK_IN: CheckInGate,
  RET_ONB_STAT: route('postOnboardingActors'),
  START_MY_DAY: AttendanceGate,
  HELP_AND_SUPPORT: route('Help'),
  MY_PROFILE: route('MyProfile'),
};

const images: Record<string, {iconLink: PictureName} | undefined> = hamburgerImages;

export function DrawerContent({open, close}: Props) {
  const entries = useAppState('hamburgerRolesIcons');
  const lastLogin = useAppState('lastLogin');
  const [address] = useState(createHeldAddress);

  // Looked up early, since a gate takes the one that is known when it is pressed.
  useEffect(() => {
    void address.refresh();
  }, [address]);
  useEffect(() => {
    if (open) void address.refresh();
  }, [open, address]);

  useEffect(() => onLogout(onLogoutBtnHandler), []);

  const logOut = () => {
    close();
    void checkPromoterCheckinStatus();
  };

  return (
    <View style={styles.panel}>
      <ScrollView contentContainerStyle={styles.entries}>
        <Profile />
        <View style={styles.line} />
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
      <Text style={[styles.note, styles.version]}>Version: {appVersion}</Text>
      <View style={styles.foot}>
        <Text style={styles.note}>Last login: {lastLogin}</Text>
        <Entry picture="logout" title="Logout" bold onPress={logOut} />
      </View>
    </View>
  );
}

function Profile() {
  const {encProfileImage, userName, promoterType = ''} = useAppState('userDetails') ?? {};
  return (
    <View style={styles.profile}>
      {encProfileImage ? (
        <Image source={{uri: `data:image/png;base64,${encProfileImage}`}} style={styles.photo} />
      ) : (
        <Picture name="DefaultUserProfile" size={50} />
      )}
      <View style={styles.person}>
        <Text style={styles.name}>{userName}</Text>
        <Text style={styles.role}>{getLabelForUserRole(promoterType)}</Text>
      </View>
    </View>
  );
}

interface EntryProps {
  picture?: PictureName;
  title: string;
  bold?: boolean;
  onPress: () => void;
}

const Entry = ({picture, title, bold, onPress}: EntryProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={title}
    android_ripple={{color: COLORS.color_transparent_white}}
    onPress={onPress}
    style={styles.entry}
  >
    <View style={styles.picture}>
      {picture && <Picture name={picture} size={26} color={bold ? COLORS.white : undefined} />}
    </View>
    <Text style={[styles.title, bold && styles.bold]}>{title}</Text>
  </Pressable>
);

const text = {fontFamily: FONT_FAMILY.HeroNewRegular, color: COLORS.white};

const styles = StyleSheet.create({
  panel: {flex: 1, borderTopRightRadius: 20, backgroundColor: COLORS.headerBackground},
  entries: {paddingVertical: 16},
  profile: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16},
  photo: {width: 50, height: 50, borderRadius: 25},
  person: {flex: 1},
  name: {...text, fontSize: 18},
  role: {...text, fontSize: 16},
  line: {height: StyleSheet.hairlineWidth, marginVertical: 16, backgroundColor: COLORS.white},
  entry: {flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48, paddingHorizontal: 16},
  picture: {width: 26},
  title: {...text, flex: 1, fontSize: 14},
  bold: {fontFamily: FONT_FAMILY.HeroNewBold},
  note: {...text, paddingHorizontal: 16, fontSize: 12},
  version: {paddingVertical: 8},
  foot: {paddingVertical: 8, borderTopWidth: 1, borderTopColor: COLORS.color_transparent_white},
});
