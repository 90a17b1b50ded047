import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Column, Row} from '@/shared/ui/layout';
import {IconButton} from '@/shared/ui/Touch';
import {Span, Txt, type TxtProps} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {directionsTo} from '../locations';
import type {MarketViewVillage} from '../records';
import {WithDot} from '../widgets/WithDot';

const pictures: Record<string, PictureName | undefined> = {
  [CommonConst.P1]: 'priorityVillage',
  [CommonConst.P2]: 'priorityVillage',
  [CommonConst.OTHER]: 'otherVillage',
};

interface Props {
  village: MarketViewVillage;
  isCovered?: boolean;
  onDirections: () => void;
  style?: StyleProp<ViewStyle>;
  /** The ref of the name. */
  ref?: TxtProps['ref'];
}

export function VillageCard({village, isCovered, onDirections, style, ref}: Props) {
  const {locationInfo, villageCoverage, markerColour} = village;
  const level = village.priorityVillageInfo?.priorityLevel;
  const picture = pictures[level ?? ''];
  return (
    <Card gap={4} style={[styles.card, style]}>
      <Row>
        {picture && (
          <WithDot color={markerColour}>
            <Picture name={picture} size={28} />
          </WithDot>
        )}
        <Txt ref={ref} fill weight="semiBold" numberOfLines={2}>
          {locationInfo?.lgdVillageName}
        </Txt>
        <Txt size={12} weight="bold" color={markerColour ?? undefined}>
          {isCovered ? CommonConst.COVERED : CommonConst.UNCOVERED}
        </Txt>
      </Row>
      <Row align="flex-start" style={styles.facts}>
        <Column fill gap={4}>
          <Fact label={CommonConst.VILLAGE_TYPE} value={level} />
          <Fact label={CommonConst.TOTAL_BC_AGENT} value={villageCoverage?.bcCount} />
        </Column>
        <Column fill gap={4}>
          <Fact label={CommonConst.VILLAGE_CODE} value={village.lgdVillageCode} />
          <Fact label={CommonConst.ACTIVE_BC_AGENT} value={villageCoverage?.activeBcAgents} />
        </Column>
      </Row>
      <Row justify="space-between">
        <Txt size={12} style={styles.pill}>
          {CommonConst.ROUTE_DISTANCE}
          <Span weight="bold">
            {village.aerialDistance}
            {CommonConst.KM}
          </Span>
        </Txt>
        <IconButton label={directionsTo(locationInfo?.lgdVillageName)} onPress={onDirections}>
          <Picture name="directions" size={22} color={COLORS.color_blue} />
        </IconButton>
      </Row>
    </Card>
  );
}

const Fact = ({label, value}: {label: string; value?: string | number | null}) => (
  <Txt size={12} tone="muted">
    {label}
    <Span weight="bold" tone="text">
      {value}
    </Span>
  </Txt>
);

const styles = StyleSheet.create({
  card: {paddingTop: 8, paddingBottom: 4},
  facts: {paddingTop: 4},
  pill: {
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.color_C4C4C4,
  },
});
