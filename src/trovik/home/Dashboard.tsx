import {Pressable, RefreshControl, ScrollView, StyleSheet, Text, View} from 'react-native';
import {Picture} from '../assets/pictures';
import {FormLinkIcons} from '../common/formLinks/FormLinkIcons';
import {COLORS} from '../core/look/colors';
import {FONT_FAMILY} from '../core/look/fonts';
import {openRoute} from '../core/navigation/openRoute';
import {useAppState} from '../core/state/store';
import {UpgradeDis} from '../promotion/UpgradeDis';
import {Features} from './Features';
import {useDashboard} from './useDashboard';

/** The home: the first screen after the sign-in, and the one beneath all others. */
export function Dashboard() {
  const {home, upgradeOffered, closeUpgrade, refreshing, refresh} = useDashboard();
  const user = useAppState('userDetails');
  const featureRoleIcons = useAppState('dashboardRoleIconsDetails');
  const forms = useAppState('homeScrenFormData');

  return (
    <ScrollView
      nestedScrollEnabled
      persistentScrollbar={false}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <Text style={styles.greeting}>Hello, {user?.userName}</Text>
      {featureRoleIcons.length > 0 && (
        <View style={styles.card}>
          <Features featureRoleIcons={featureRoleIcons} home={home} />
        </View>
      )}
      <Text accessibilityRole="header" style={styles.heading}>
        Resources
      </Text>
      <Pressable
        accessibilityRole="button"
        onPress={() => openRoute('TutorialModule')}
        style={({pressed}) => [styles.tutorials, pressed && styles.touched]}
      >
        <Picture name="tutorialIcon" size={40} />
        <Text style={styles.tutorialsTitle}>Tutorial Videos</Text>
        <Picture name="arrowRight" color={COLORS.color_075EE8} />
      </Pressable>
      {forms.length > 0 && (
        <>
          <Text accessibilityRole="header" style={styles.heading}>
            Forms
          </Text>
          <FormLinkIcons formIconList={forms} />
        </>
      )}
      {upgradeOffered && <UpgradeDis onClose={closeUpgrade} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: COLORS.screenBackground},
  content: {paddingHorizontal: '2.5%', paddingTop: 16, paddingBottom: 24},
  greeting: {marginLeft: 4, fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 18, color: COLORS.black},
  card: {
    marginTop: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: COLORS.white,
    boxShadow: '0 1px 6px #00000026',
  },
  heading: {
    marginTop: 20,
    marginBottom: 8,
    marginLeft: 4,
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: 16,
    color: COLORS.black,
  },
  tutorials: {
    minHeight: 50,
    paddingHorizontal: 12,
    paddingVertical: 5,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 10,
    backgroundColor: COLORS.white,
  },
  touched: {opacity: 0.6},
  tutorialsTitle: {flex: 1, fontFamily: FONT_FAMILY.HeroNewMedium, fontSize: 14, color: COLORS.color_292C31},
});
