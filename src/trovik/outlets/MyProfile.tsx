import {useEffect, useState} from 'react';
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../assets/pictures';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import {useAppState} from '../core/state/store';
import {CardContainer} from '../core/widgets/CardContainer';
import {fetchUserProfile} from './myProfileRequests';

/** The agent's own profile. It is asked for again each time it is opened, for all screens. */
export function MyProfile() {
  const user = useAppState('userDetails');
  const [role, setRole] = useState('');
  useEffect(() => void fetchUserProfile().then(setRole), []);

  return (
    <CardContainer>
      <ScrollView contentContainerStyle={styles.profile}>
        {user?.encProfileImage ? (
          <Image
            accessibilityLabel="Profile photo"
            source={{uri: `data:image/png;base64,${user.encProfileImage}`}}
            style={styles.photo}
          />
        ) : (
          <Picture name="DefaultUserProfile" size={PHOTO} />
        )}
        <Text style={styles.name}>{user?.userName}</Text>
        <Text style={styles.value}>Number: {user?.mobileNo}</Text>
        <Entry label="Role" value={role} />
        <Entry label="CircleName" value={user?.circleName} />
        {!!user?.supervisorNo && <Entry label="Supervisor Number" value={user.supervisorNo} />}
        {!!user?.supervisorName && <Entry label="Supervisor Name" value={user.supervisorName} />}
      </ScrollView>
    </CardContainer>
  );
}

const Entry = ({label, value}: {label: string; value?: string}) => (
  <View style={styles.entry}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const PHOTO = 112;

const styles = StyleSheet.create({
  profile: {alignItems: 'center', gap: 12, padding: 16},
  photo: {width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2},
  name: {
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: 20,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
  entry: {alignItems: 'center', gap: 2},
  label: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 13, color: COLORS.color_696B6F},
  value: {
    fontFamily: FONT_FAMILY.HeroNewMedium,
    fontSize: 16,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
});
