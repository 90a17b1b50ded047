/*
 * Shows one member from what `useMemberDetails` supplies and keeps no state of its own. The
 * footer's button only asks; the dialog then appears while `isConfirming` is set, and its Yes
 * starts the deactivation. The counts in the table double as links to the devices and the team.
 */
import {StyleSheet, View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Link} from '@/shared/ui/Link';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Screen} from '@/shared/ui/Screen';
import {Heading} from '@/shared/ui/Txt';
import {Carousel} from '@/trovik/core/widgets/Carousel';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {CarouselCardItem} from './CarouselCardItem';
import {DeactivateUser} from './DeactivateUser';
import {MemberTable} from './MemberTable';
import {useMemberDetails} from './useMemberDetails';

/** One member: who they are, their figures, and the links to their devices, team and day log. */
export function ViewMyTeamDetails() {
  // Takes no route parameters: the member has to be in the shared team section before this screen
  // opens.
  const details = useMemberDetails();
  // `categories` is empty while the figures load, after a failure and for a member without KPIs.
  // In these cases one card without rows stands in for the carousel.
  const {member, categories, deactivation} = details;
  return (
    <Screen
      ground="cards"
      footer={
        <MyButtonPaper
          title={CommonConst.Deactivate_Btn}
          disabled={!deactivation.isPossible}
          onPress={deactivation.ask}
        />
      }
    >
      <Card style={styles.member}>
        <Heading size={18} align="center">
          {member.userName}
        </Heading>
        <MemberTable
          member={member}
          devices={{count: details.totalDevice, onPress: details.onViewDeviceHandler}}
          team={{count: details.totalReporteeCount, onPress: details.onViewHandler}}
        />
        <Link title={CommonConst.VIEW_ATTENDANE_REPORT} align="center" onPress={details.openDayLog} />
      </Card>
      <Heading align="center">KPI Description</Heading>
      {categories.length > 0 ? (
        <View style={styles.carousel}>
          <Carousel
            items={categories}
            share={0.87}
            aside={{opacity: 0.7, scale: 0.7}}
            renderCard={category => <CarouselCardItem category={category} />}
          />
        </View>
      ) : (
        <CarouselCardItem category={{rows: []}} />
      )}
      {deactivation.isConfirming && (
        <DeactivateUser onYes={deactivation.confirm} onNo={deactivation.decline} />
      )}
    </Screen>
  );
}

/**
 * The card has no bottom padding because the day log link is its last element, and the side
 * padding is kept small to leave the five-column table its width.
 */
const styles = StyleSheet.create({
  member: {gap: 4, paddingHorizontal: 8, paddingBottom: 0},
  // Reaches from edge to edge of the screen.
  carousel: {marginHorizontal: -8},
});
