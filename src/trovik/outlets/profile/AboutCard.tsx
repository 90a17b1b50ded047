import {StyleSheet, Text, View} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import {Picture} from '../../assets/pictures';
import {StatusBadge, type StatusColors} from '../../common/outlet/StatusBadge';
import {COLORS} from '../../core/look/colors';
import {callIcon} from '../../core/look/icons';
import {SectionTitle} from '../../core/widgets/SectionTitle';
import {CommonConst} from '../../texts/CommonConst';
import {profileStyles} from './profileStyles';

interface Props {
  outletName?: string;
  outletStatus?: string;
  outletNumber?: string;
  outletAddress?: string;
}

function getStatusColorCode(outletStatus?: string | null): StatusColors {
  const status = (outletStatus ?? '').toLowerCase();
  // "inactive" holds "active" too.
  if ((status.startsWith('a') && status.includes('active')) || status.includes('completed'))
    return {backgroundColor: COLORS.color_D1EFDC, color: COLORS.color_12853D};
  if (status.includes('pending')) return {backgroundColor: COLORS.color_FFEECE, color: COLORS.color_AD7305};
  if (status.includes('inactive')) return {backgroundColor: COLORS.color_ED1C244D, color: COLORS.red};
  return {backgroundColor: COLORS.white, color: COLORS.black};
}

const ICON = scaled(18);

export const AboutCard = ({outletName, outletStatus, outletNumber, outletAddress}: Props) => (
  <View>
    <SectionTitle>{CommonConst.ABOUT}</SectionTitle>
    <View style={[profileStyles.card, styles.lines]}>
      <View style={[styles.line, styles.spread]}>
        <Text style={[profileStyles.strong, styles.name]}>{outletName}</Text>
        <StatusBadge status={outletStatus} colors={getStatusColorCode(outletStatus)} />
      </View>
      <View style={styles.line}>
        {callIcon(COLORS.color_A0A2A4, ICON, ICON)}
        <Text style={profileStyles.text}>{outletNumber}</Text>
      </View>
      <View style={styles.line}>
        <Picture name="location" size={ICON} color={COLORS.color_A0A2A4} />
        <Text style={[profileStyles.text, styles.address]}>{outletAddress}</Text>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  lines: {gap: scaled(10)},
  line: {flexDirection: 'row', gap: scaled(8)},
  spread: {justifyContent: 'space-between'},
  name: {flexShrink: 1, maxWidth: '70%'},
  address: {flex: 1},
});
