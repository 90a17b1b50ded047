/*
 * Shows a retailer's subscription: the plan's name above three columns with its dates and renewal
 * status. The tier is searched for in the plan's name, and it decides the colours of the texts and
 * dividers and whether the name sits in a coloured pill. The card is drawn without any plan too,
 * with dashes in the columns.
 */
import {StyleSheet, View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Column, Row} from '@/shared/ui/layout';
import {scaled} from '@/shared/ui/scaling';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {getSubscriptionGradient} from '@/trovik/core/look/figureColors';
import {GradientFill} from '@/trovik/core/widgets/GradientFill';
import {SectionTitle} from '@/trovik/core/widgets/SectionTitle';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Props {
  /** The name of the plan. It contains the tier: gold, silver or platinum. */
  subscritionType?: string | null;
  subscritionStatus?: string;
  planStartDate?: string;
  planEndDate?: string;
}

export function PrimeSubscriptionCard(props: Props) {
  const {subscritionType, subscritionStatus, planStartDate, planEndDate} = props;
  const plan = (subscritionType ?? '').toLowerCase();
  // True if the plan's name contains at least one of the tiers. "Platinum Plus" has been lowered
  // to "platinum plus", so names('platinum') and names('silver', 'platinum') are true and
  // names('gold') is false.
  const names = (...tiers: string[]) => tiers.some(tier => plan.includes(tier));
  // Decides on the pill, its gradient and the inverse text together. They belong together, because
  // inverse text needs the coloured ground behind it.
  const hasTier = names('gold', 'silver', 'platinum');

  // For the columns only; the plan's name takes its colour from its tone. A plan without a tier
  // gets the dark text.
  const textColor = names('platinum') ? COLORS.white : COLORS.color_292C31;
  // Gold is tested first, so it would win in a name with two tiers. Without a tier the dividers
  // are as dark as the text.
  const dividerColor = names('gold')
    ? COLORS.color_BFC0C1
    : names('silver', 'platinum')
      ? COLORS.color_A0A2A4
      : COLORS.color_292C31;
  // The order here is the order on the screen. The labels also serve as React keys, so they must
  // differ from one another. An empty or missing value is drawn as '-'.
  const columns = [
    [CommonConst.PRUCHASED_ON, planStartDate],
    [CommonConst.EXPIRES_ON, planEndDate],
    [CommonConst.RENEWAL_STATUS, subscritionStatus],
  ] as const;

  return (
    <View>
      <SectionTitle>{CommonConst.PRIME_SUBSCRIPTION}</SectionTitle>
      <Card gap={scaled(12)} style={styles.card}>
        <GradientFill gradient={getSubscriptionGradient(subscritionType)} />
        {/* The name of a plan without a tier is on the white card itself. */}
        <View style={hasTier && styles.pill}>
          {hasTier && <GradientFill gradient={getSubscriptionGradient(subscritionType, 'text')} />}
          <Txt size={14} weight="semiBold" tone={hasTier ? 'inverse' : 'text'}>
            {subscritionType === '' ? '-' : subscritionType === '-' ? '' : subscritionType}
          </Txt>
        </View>
        <Row gap={4} align="stretch">
          {columns.map(([label, value], position) => (
            <Row key={label} fill align="stretch">
              {position > 0 && <View style={[styles.divider, {backgroundColor: dividerColor}]} />}
              <Column fill gap={0}>
                <Txt size={11} color={textColor}>
                  {label}
                </Txt>
                <Txt size={12} weight="semiBold" color={textColor}>
                  {value || '-'}
                </Txt>
              </Column>
            </Row>
          ))}
        </Row>
      </Card>
    </View>
  );
}

/**
 * Hiding the overflow clips the gradients to the shape of the card and of the pill; without it
 * they could cover the rounded corners.
 */
const styles = StyleSheet.create({
  card: {overflow: 'hidden'},
  pill: {
    alignSelf: 'flex-start',
    minWidth: scaled(64),
    minHeight: scaled(26),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: scaled(12),
    borderRadius: RADIUS.sheet,
    overflow: 'hidden',
  },
  divider: {width: 1},
});
