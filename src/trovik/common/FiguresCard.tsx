import {ScrollView, StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Empty} from '@/shared/ui/Empty';
import {Row} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {growthColor} from '@/trovik/core/look/figureColors';
import type {KpiPerformanceRow} from '@/trovik/core/state/areas/team';
import {ColumnTitle, cellsInWords, TableHead, TableRow} from '@/trovik/core/widgets/Table';

export interface FiguresColumn {
  title: string;
  field: keyof KpiPerformanceRow;
  color?: (row: KpiPerformanceRow) => string;
}

export const growthColumn: FiguresColumn = {
  title: 'Growth',
  field: 'growthPercentage',
  color: ({growthPercentage}) => growthColor(growthPercentage),
};

interface Props {
  title?: string;
  lastUpdate?: string;
  /** The first column names the KPI. */
  columns: FiguresColumn[];
  rows: KpiPerformanceRow[];
  /** A line under the table. */
  note?: string;
}

/** Up to five figures stand side by side. With larger text the last one would be cut off. */
const cellAt = (place: number) =>
  place === 0 ? {style: styles.name} : {style: styles.figure, maxFontSizeMultiplier: 1.3};

/** The KPIs of one category as a table. If the card's height is limited, the rows scroll. */
export const FiguresCard = ({title, lastUpdate, columns, rows, note}: Props) => (
  <Card gap={0} style={styles.card}>
    {!!(title || lastUpdate) && (
      <Row style={styles.head}>
        {!!title && (
          <Heading color={COLORS.headerBackground} fill>
            {title}
          </Heading>
        )}
        {!!lastUpdate && (
          <Txt size={12} tone="muted" align="right" fill>
            last updated{'\n'}
            {lastUpdate}
          </Txt>
        )}
      </Row>
    )}
    <TableHead style={[styles.row, styles.titles]}>
      {columns.map((column, place) => (
        <ColumnTitle key={column.field} {...cellAt(place)}>
          {column.title}
        </ColumnTitle>
      ))}
    </TableHead>
    <ScrollView nestedScrollEnabled>
      {rows.map((row, position) => (
        <TableRow
          // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have the same name
          key={position}
          style={styles.row}
          label={cellsInWords(columns.map(({title: name, field}, place) => [place ? name : '', row[field]]))}
        >
          {columns.map(({field, color}, place) => (
            <Txt key={field} size={12} color={color?.(row) ?? COLORS.headerBackground} {...cellAt(place)}>
              {row[field]}
            </Txt>
          ))}
        </TableRow>
      ))}
      {rows.length === 0 && <Empty text="No Records Found" />}
    </ScrollView>
    <Txt size={12} tone="muted" align="center" style={styles.note}>
      {note}
    </Txt>
  </Card>
);

const styles = StyleSheet.create({
  card: {flexGrow: 1, flexShrink: 1, padding: 0, overflow: 'hidden'},
  head: {paddingHorizontal: 12, paddingVertical: 8},
  // On a small phone the title "Growth" fits only without gaps.
  row: {gap: 0},
  titles: {borderRadius: 0},
  name: {flex: 1.6},
  figure: {flex: 1, textAlign: 'center'},
  note: {padding: 8},
});
