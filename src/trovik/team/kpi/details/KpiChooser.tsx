/*
 * Draws the back arrow and the name of the current KPI, which opens a sheet with the other KPIs.
 * Whether the sheet is open is the only state here; the chosen KPI belongs to the parent and
 * changes through `onChoose`.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {OptionSheet} from '@/shared/ui/OptionSheet';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {GUTTER} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {downChevronIcon} from '@/trovik/core/look/icons';
import type {KpiPerformanceRow} from '@/trovik/core/state/areas/team';
import {BackArrow} from '@/trovik/core/widgets/BackArrow';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Props {
  /**
   * Missing while a category is loading or if it has no fitting KPI; then the title is left out
   * and only the way back remains.
   */
  kpi?: KpiPerformanceRow;
  kpis: KpiPerformanceRow[];
  /**
   * Gets the whole row and not its name, since the options carry the rows as their values.
   */
  onChoose: (kpi: KpiPerformanceRow) => void;
  onBack: () => void;
}

/**
 * An empty `displayKpiName` is skipped like a missing one, which `??` wouldn't do.
 */
const nameOfKpi = (row: KpiPerformanceRow) => row.displayKpiName || row.baseKpiName || '';

/** The header of the details: its title opens the category's other KPIs. */
export function KpiChooser({kpi, kpis, onChoose, onBack}: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Row gap={0} style={styles.bar}>
      <BackArrow onPress={onBack} />
      {kpi && (
        <Touch
          accessibilityLabel={`${CommonConst.KPI}: ${nameOfKpi(kpi)}`}
          onPress={() => setOpen(true)}
          style={styles.shrink}
        >
          <Row gap={4}>
            <Txt size={18} weight="bold" numberOfLines={2} style={styles.shrink}>
              {nameOfKpi(kpi)}
            </Txt>
            <View>{downChevronIcon(COLORS.color_027BFC, 16, 16)}</View>
          </Row>
        </Touch>
      )}
      {isOpen && (
        <OptionSheet
          title={CommonConst.KPI_FILTER_LABEL}
          options={kpis.map(row => ({value: row, label: nameOfKpi(row)}))}
          selected={kpi && [kpi]}
          marks="none"
          onSelect={({value}) => {
            // The sheet is closed by the choice itself, as `onSelect` doesn't rely on `onClose`
            // being called.
            setOpen(false);
            onChoose(value);
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  bar: {minHeight: 60, paddingRight: GUTTER},
  shrink: {flexShrink: 1},
});
