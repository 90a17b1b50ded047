import {StyleSheet, Text, View} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import {COLORS} from '../../core/look/colors';
import {getSubscriptionGradient} from '../../core/look/figures';
import {SectionTitle} from '../../core/widgets/SectionTitle';
import {CommonConst} from '../../texts/CommonConst';
import {GradientFill} from './GradientFill';
import {profileStyles} from './profileStyles';

interface Props {
  /** Its name tells the tier: gold, silver or platinum. */
  subscritionType?: string | null;
  subscritionStatus?: string;
  planStartDate?: string;
  planEndDate?: string;
}

export function PrimeSubscriptionCard(props: Props) {
  const {subscritionType, subscritionStatus, planStartDate, planEndDate} = props;
  const plan = (subscritionType ?? '').toLowerCase();
  const names = (...tiers: string[]) => tiers.some(tier => plan.includes(tier));
  const hasTier = names('gold', 'silver', 'platinum');

  const textColor = names('platinum') ? COLORS.white : COLORS.color_292C31;
  const dividerColor = names('gold')
    ? COLORS.color_BFC0C1
    : names('silver', 'platinum')
      ? COLORS.color_A0A2A4
      : COLORS.color_292C31;
  const columns = [
    [CommonConst.PRUCHASED_ON, planStartDate],
    [CommonConst.EXPIRES_ON, planEndDate],
    [CommonConst.RENEWAL_STATUS, subscritionStatus],
  ] as const;

  return (
    <View>
      <SectionTitle>{CommonConst.PRIME_SUBSCRIPTION}</SectionTitle>
      <View style={[profileStyles.card, styles.card]}>
        <GradientFill gradient={getSubscriptionGradient(subscritionType)} />
        {/* A plan without a tier is named on the white card itself. */}
        <View style={hasTier && styles.pill}>
          {hasTier && <GradientFill gradient={getSubscriptionGradient(subscritionType, 'text')} />}
          <Text style={[profileStyles.strong, hasTier && styles.onTier]}>
            {subscritionType === '' ? '-' : subscritionType === '-' ? '' : subscritionType}
          </Text>
        </View>
        <View style={styles.columns}>
          {columns.map(([label, value], position) => (
            <View key={label} style={styles.column}>
              {position > 0 && <View style={[styles.divider, {backgroundColor: dividerColor}]} />}
              <View style={styles.entry}>
                <Text style={[profileStyles.text, styles.label, {color: textColor}]}>{label}</Text>
                <Text style={[profileStyles.strong, styles.value, {color: textColor}]}>{value || '-'}</Text>
              </View>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: scaled(12), overflow: 'hidden'},
  pill: {
    alignSelf: 'flex-start',
    minWidth: scaled(64),
    minHeight: scaled(26),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaled(12),
    borderRadius: scaled(13),
    overflow: 'hidden',
  },
  onTier: {color: COLORS.white},
  columns: {flexDirection: 'row'},
  column: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaled(8)},
  divider: {width: 1, height: scaled(28)},
  entry: {flex: 1, gap: scaled(2)},
  label: {fontSize: scaled(11)},
  value: {fontSize: scaled(12)},
});
