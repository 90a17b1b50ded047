/*
 * Shows one team member as a card with two buttons. One calls the person directly through
 * `callPerson`, the other hands the whole member to `onView`, so the parent decides what opens.
 */
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Column, Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {EventConst} from '@/trovik/texts/EventConst';
import {callPerson} from '../callPerson';
import {Pill} from '../Pill';

interface Props {
  member: KpiTeamMember;
  onView: (member: KpiTeamMember) => void;
}

export function MemberCard({member, onView}: Props) {
  // Used for the buttons' accessibility labels: without a `userName` they fall back to the
  // `userNo`, as in "Call 1234", so a screen reader can tell the buttons of different cards apart.
  const name = member.userName ?? member.userNo;
  return (
    <Card gap={4} style={styles.card}>
      <Row gap={12}>
        <Picture name="DefaultUserProfile" size={40} />
        <Column fill gap={0}>
          <Txt weight="semiBold">{member.userName}</Txt>
          <Txt size={12} tone="muted">
            {member.userType}
          </Txt>
        </Column>
      </Row>
      <Row justify="space-between">
        <Pill
          picture="call"
          text="Call"
          label={`Call ${name}`}
          onPress={() => callPerson(member, EventConst.TVK_C_KPI_CALL_BUTTON)}
        />
        <Pill
          picture="visibility"
          text="View"
          label={`View ${name}`}
          hasArrow
          onPress={() => onView(member)}
        />
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({card: {marginHorizontal: GUTTER, marginVertical: 6, paddingBottom: 6}});
