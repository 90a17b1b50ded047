/*
 * Draws the home from two sources: `useDashboard` supplies the refresh, the upgrade offer and the
 * `home` object, while the user, the features and the forms are read from the store. A change of
 * those store values therefore redraws the page without passing through the hook's result. `home`
 * is only handed on to `Features`, whose tiles give it to their actions.
 */
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Column} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {FormLinkIcons} from '@/trovik/common/formLinks/FormLinkIcons';
import {COLORS} from '@/trovik/core/look/colors';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useAppState} from '@/trovik/core/state/store';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {UpgradeDis} from '@/trovik/promotion/distributor/UpgradeDis';
import {Features} from './Features';
import {useDashboard} from './useDashboard';

/** The home. It is the first screen after the sign-in, and stays open beneath all others. */
export function Dashboard() {
  const {home, upgradeOffered, closeUpgrade, refreshing, refresh} = useDashboard();
  // May still be undefined, hence `user?.userName` below; the greeting then has no name.
  const user = useAppState('userDetails');
  const featureRoleIcons = useAppState('dashboardRoleIconsDetails');
  // While this is empty, the heading goes too. The test of the refresh expects that halfway
  // through loading.
  const forms = useAppState('homeScrenFormData');

  return (
    <Screen refresh={{refreshing, onRefresh: refresh}} contentStyle={styles.page}>
      <Txt size={18} weight="bold">
        Hello, {user?.userName}
      </Txt>
      {featureRoleIcons.length > 0 ? (
        <Card style={styles.features}>
          <Features featureRoleIcons={featureRoleIcons} home={home} />
        </Card>
      ) : (
        <NothingToShow />
      )}
      <Column>
        <Heading>Resources</Heading>
        <Card row onPress={() => openRoute('TutorialModule')} style={styles.tutorials}>
          <Picture name="tutorialIcon" size={40} />
          <Txt weight="medium" fill>
            Tutorial Videos
          </Txt>
          <Picture name="arrowRight" color={COLORS.color_075EE8} />
        </Card>
      </Column>
      {forms.length > 0 && (
        <Column>
          <Heading>Forms</Heading>
          <FormLinkIcons formIconList={forms} />
        </Column>
      )}
      {upgradeOffered && <UpgradeDis onClose={closeUpgrade} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {paddingHorizontal: 8},
  features: {paddingHorizontal: 0, paddingVertical: 8},
  tutorials: {paddingVertical: 5},
});
