import {StyleSheet, View} from 'react-native';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {viewMoreIcon} from '@/trovik/core/look/icons';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {ColumnTitle, cellsInWords, TableHead, TableRow} from '@/trovik/core/widgets/Table';
import {CommonConst as text} from '@/trovik/texts/CommonConst';

interface Count {
  count: number;
  onPress: () => void;
}

interface Props {
  member: KpiTeamMember;
  devices: Count;
  team: Count;
}

/**
 * Five columns share a phone's width. Each gets room for its longest word, and large text is enlarged only a little, so
 * that no word is broken.
 */
function columnOf(title: string, value?: string) {
  const words = `${title} ${value ?? ''}`.split(' ');
  // An M is as wide as two other letters.
  const flex = Math.max(...words.map(word => word.replace(/m/gi, 'nn').length));
  return {maxFontSizeMultiplier: 1.1, style: {flex, minWidth: 0}};
}

export function MemberTable({member, devices, team}: Props) {
  const facts = [
    {title: text.MOBILE_NO, value: member.userNo},
    {title: text.CIRCLE, value: member.circleName},
    {title: text.ROLE, value: member.userType},
  ];
  const links = [
    {title: text.DEVICES, ...devices},
    ...(team.count > 0 ? [{title: text.TEAM_MEMBERS, ...team}] : []),
  ];
  // A screen reader reads the facts as one. The titles are grouped in the same way, so that the columns line up.
  const factsStyle = [
    styles.facts,
    {flex: facts.reduce((sum, {title, value}) => sum + columnOf(title, value).style.flex, 0)},
  ];
  return (
    <View>
      <TableHead>
        <View style={factsStyle}>
          {facts.map(({title, value}) => (
            <ColumnTitle key={title} {...columnOf(title, value)}>
              {title}
            </ColumnTitle>
          ))}
        </View>
        {links.map(({title}) => (
          <ColumnTitle key={title} align="center" {...columnOf(title)}>
            {title}
          </ColumnTitle>
        ))}
      </TableHead>
      <TableRow>
        <View
          accessible
          accessibilityLabel={cellsInWords(facts.map(({title, value}) => [title, value]))}
          style={factsStyle}
        >
          {facts.map(({title, value}) => (
            <Txt key={title} size={12} {...columnOf(title, value)}>
              {value}
            </Txt>
          ))}
        </View>
        {links.map(({title, count, onPress}) => (
          <Touch
            key={title}
            accessibilityLabel={`${title}: ${count}`}
            onPress={onPress}
            style={[columnOf(title).style, styles.link]}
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
  facts: {flexDirection: 'row', alignItems: 'center', gap: 4, minWidth: 0},
  link: {flexDirection: 'row', alignItems: 'center'},
});
