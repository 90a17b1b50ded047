import {StyleSheet, Text, View} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import type {HierarchyMember, RetailerHierarchy} from '../../common/outlet/retailers';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {heirarchyUserIcon} from '../../core/look/icons';
import {SectionTitle} from '../../core/widgets/SectionTitle';
import {CommonConst} from '../../texts/CommonConst';
import {profileStyles} from './profileStyles';

const circles = [COLORS.color_FF8FF4, COLORS.color_94C5F2, COLORS.color_A58FFF, COLORS.color_FFDF83];

/** Who stands above a retailer; nothing when nobody is named. */
export function HeirarchyDetails({heirarchyData}: {heirarchyData: RetailerHierarchy}) {
  const groups = [
    {title: CommonConst.PROMOTER_HEIRARCHY, members: heirarchyData.prHierarchy},
    {title: CommonConst.DISTRIBUTOR_HEIRARCHY, members: heirarchyData.nonPrHierarchy},
  ].filter(({members}) => Array.isArray(members) && members.length > 0);
  if (groups.length === 0) return null;
  return (
    <View>
      <SectionTitle>{CommonConst.HEIRARCHY}</SectionTitle>
      <View style={[profileStyles.card, styles.groups]}>
        {groups.map(({title, members}) => (
          <View key={title}>
            <Text style={profileStyles.strong}>{title}</Text>
            {members.map((member, position) => (
              <Member
                // biome-ignore lint/suspicious/noArrayIndexKey: their order is all that tells them apart
                key={position}
                member={member}
                circle={circles[position % circles.length]}
                isLast={position === members.length - 1}
              />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

const Member = (props: {member: HierarchyMember; circle: string; isLast: boolean}) => (
  <View style={styles.member}>
    <View style={styles.line}>
      {heirarchyUserIcon(props.circle)}
      {!props.isLast && <View testID="line" style={styles.joint} />}
    </View>
    <View style={styles.texts}>
      <Text style={profileStyles.strong}>{props.member.userName}</Text>
      <Text style={styles.role}>{props.member.userType}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  groups: {gap: scaled(20)},
  member: {flexDirection: 'row', gap: scaled(12)},
  line: {alignItems: 'center'},
  joint: {
    flex: 1,
    minHeight: scaled(12),
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.color_A0A2A4,
  },
  texts: {flex: 1, justifyContent: 'center', minHeight: 48},
  role: {fontFamily: FONT_FAMILY.HeroNewLight, fontSize: scaled(12), color: COLORS.color_696B6F},
});
