/*
 * Looks up each column's field on the row and draws the label with the figure beneath it. Without
 * a row the labels remain, each over a hyphen.
 */
import {StyleSheet, View} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {growthColor} from '@/trovik/core/look/figureColors';
import type {KpiPerformanceRow} from '@/trovik/core/state/areas/team';
import {GROWTH, getKpiValue, type KpiColumn} from './columns';

interface Props {
  row?: KpiPerformanceRow;
  columns: KpiColumn[];
}

/** Figures side by side, each under its label. Those that don't fit move to the next line. */
export const FigureRow = ({row, columns}: Props) => (
  <Row wrap gap={4} align="flex-start">
    {columns.map(({label, field}) => {
      // A field name that the row lacks gives undefined. Any falsy value, the number 0 included,
      // becomes a hyphen in regular weight and black, even under growth.
      const value = row?.[field as keyof KpiPerformanceRow];
      return (
        <View key={field} style={styles.column}>
          <Txt size={12} tone="muted">
            {label}
          </Txt>
          <Txt
            weight={value ? 'semiBold' : 'regular'}
            color={field === GROWTH && value ? growthColor(row?.growthPercentage) : COLORS.black}
          >
            {getKpiValue(value)}
          </Txt>
        </View>
      );
    })}
  </Row>
);

/**
 * Five columns claim at least 80% of the width, which leaves the rest for their gaps.
 */
const styles = StyleSheet.create({column: {flexGrow: 1, minWidth: '16%'}});
