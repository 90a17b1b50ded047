import {StyleSheet, View} from 'react-native';
import {Touch} from '../../../shared/ui/Touch';
import {Txt} from '../../../shared/ui/Txt';
import {COLORS} from '../../core/look/colors';
import {viewMoreIcon} from '../../core/look/icons';
import type {KpiTeamMember} from '../../core/state/areas/team';
import {ColumnTitle, TableHead, TableRow} from '../../core/widgets/Table';
import {CommonConst as text} from '../../texts/CommonConst';

interface Count {
  count: number;
  onPress: () => void;
}

interface Props {
  member: KpiTeamMember;
  devices: Count;
  team: Count;
}

export function MemberTable({member, devices, team}: Props) {
  const facts = [
    {title: text.MOBILE_NO, value: member.userNo, style: styles.number},
    {title: text.CIRCLE, value: member.circleName, style: styles.fact},
    {title: text.ROLE, value: member.userType, style: styles.fact},
  ];
  const links = [
    {title: text.DEVICES, ...devices},
    ...(team.count > 0 ? [{title: text.TEAM_MEMBERS, ...team}] : []),
  ];
  return (
    <View>
      <TableHead>
        {facts.map(({title, style}) => (
          <ColumnTitle key={title} style={style}>
            {title}
          </ColumnTitle>
        ))}
        {links.map(({title}) => (
          <ColumnTitle key={title} align="center" style={styles.count}>
            {title}
          </ColumnTitle>
        ))}
      </TableHead>
      <TableRow>
        {facts.map(({title, value, style}) => (
          <Txt key={title} size={12} style={style}>
            {value}
          </Txt>
        ))}
        {links.map(({title, count, onPress}) => (
          <Touch
            key={title}
            accessibilityLabel={`${title}: ${count}`}
            onPress={onPress}
            style={[styles.count, styles.link]}
          >
            <Txt weight="semiBold" tone="link">
              {count}
            </Txt>
            {viewMoreIcon(COLORS.color_075EE8, 14, 14)}
          </Touch>
        ))}
      </TableRow>
    </View>
  );
}

const styles = StyleSheet.create({
  number: {flex: 8},
  fact: {flex: 4.4, minWidth: 0},
  count: {flex: 6},
  link: {flexDirection: 'row', alignItems: 'center'},
});
