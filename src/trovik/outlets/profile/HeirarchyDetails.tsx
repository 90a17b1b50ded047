/*
 * Shows the people above a retailer in up to two titled groups, promoters first and then
 * distributors. The lists of the reply are reduced to usable records, groups without members are
 * dropped, and each remaining member is drawn as an icon with name and role. Dashed lines join the
 * icons of a group into a chain.
 */
import {StyleSheet, View} from 'react-native';
import {recordsIn} from '@/shared/asSent';
import {Card} from '@/shared/ui/Card';
import {Column, Row} from '@/shared/ui/layout';
import {scaled} from '@/shared/ui/scaling';
import {Txt} from '@/shared/ui/Txt';
import {avatarColor} from '@/trovik/core/look/avatarColor';
import {COLORS} from '@/trovik/core/look/colors';
import {FONT_FAMILY} from '@/trovik/core/look/fonts';
import {heirarchyUserIcon} from '@/trovik/core/look/icons';
import {SectionTitle} from '@/trovik/core/widgets/SectionTitle';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {HierarchyMember, RetailerHierarchy} from './profileRequests';

/** The people above a retailer. Renders nothing if there are none. */
export function HeirarchyDetails({heirarchyData}: {heirarchyData: RetailerHierarchy}) {
  // The lists may come with gaps or not be lists at all. With [null, {userName: 'Meera Nair'}] for
  // the promoters and 'none' for the distributors, one group with one member has to remain.
  // Filtering afterwards keeps a title from standing over nothing.
  const groups = [
    {title: CommonConst.PROMOTER_HEIRARCHY, members: recordsIn(heirarchyData.prHierarchy)},
    {title: CommonConst.DISTRIBUTOR_HEIRARCHY, members: recordsIn(heirarchyData.nonPrHierarchy)},
  ].filter(({members}) => members.length > 0);
  // Leaves before the section title is drawn, which would otherwise stand above an empty card.
  if (groups.length === 0) return null;
  return (
    <View>
      <SectionTitle>{CommonConst.HEIRARCHY}</SectionTitle>
      <Card gap={scaled(16)}>
        {groups.map(({title, members}) => (
          <View key={title}>
            <Txt size={14} weight="semiBold">
              {title}
            </Txt>
            {members.map((member, position) => (
              <Member
                // biome-ignore lint/suspicious/noArrayIndexKey: only its position identifies a member
                key={position}
                member={member}
                circle={avatarColor(position)}
                isLast={position === members.length - 1}
              />
            ))}
          </View>
        ))}
      </Card>
    </View>
  );
}

/**
 * The row stretches its columns to the height of the texts, so the joint can fill the space under
 * the icon and lead to the next member. The last member has no joint, since nobody follows.
 */
const Member = (props: {member: HierarchyMember; circle: string; isLast: boolean}) => (
  <Row gap={scaled(12)} align="stretch">
    <Column gap={0} align="center">
      {heirarchyUserIcon(props.circle)}
      {!props.isLast && <View testID="line" style={styles.joint} />}
    </Column>
    <View style={styles.texts}>
      <Txt size={14} weight="semiBold">
        {props.member.userName}
      </Txt>
      <Txt size={12} tone="muted" style={styles.role}>
        {props.member.userType}
      </Txt>
    </View>
  </Row>
);

/**
 * The joint has no width of its own: the dashed line is its left border. Its minimum height keeps
 * the line visible when the texts are no taller than the icon.
 */
const styles = StyleSheet.create({
  joint: {
    flex: 1,
    minHeight: scaled(12),
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.color_A0A2A4,
  },
  texts: {flex: 1, paddingTop: 4},
  role: {fontFamily: FONT_FAMILY.HeroNewLight},
});
