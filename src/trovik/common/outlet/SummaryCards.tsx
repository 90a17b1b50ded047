// The cards of an outlet's business figures: one for each category, as a retailer or as a merchant.

import {FlatList, StyleSheet} from 'react-native';
import {Card} from '../../../shared/ui/Card';
import {Empty} from '../../../shared/ui/Empty';
import {Row} from '../../../shared/ui/layout';
import {Heading, Txt} from '../../../shared/ui/Txt';
import {COLORS} from '../../core/look/colors';
import {growthColor, obsColorCode} from '../../core/look/figures';
import {ColumnTitle, TableHead, TableRow} from '../../core/widgets/Table';
import type {KpiPerformanceRow, SummaryCategory} from './outletSummary';

interface Column {
  title: string;
  field: keyof KpiPerformanceRow;
  color?: (row: KpiPerformanceRow) => string;
}

const useCase: Column = {title: 'Use Case', field: 'baseKpiName'};
const m2: Column = {title: 'M-2', field: 'm2'};
const m1: Column = {title: 'M-1', field: 'm1'};
const thisMonth: Column[] = [
  {title: 'LMTD', field: 'lmtd'},
  {title: 'MTD', field: 'mtd', color: ({mtd, lmtd}) => obsColorCode(mtd, lmtd)},
  {title: 'Growth', field: 'growthPercentage', color: ({growthPercentage}) => growthColor(growthPercentage)},
];

const retailerColumns: Column[] = [
  useCase,
  m2,
  {...m1, color: row => obsColorCode(row.m1, row.m2)},
  ...thisMonth,
];
const merchantColumns = [useCase, m1, ...thisMonth];

interface CardProps {
  category: SummaryCategory;
}

export const RetailerCardItem = ({category}: CardProps) => (
  <Figures category={category} columns={retailerColumns} />
);
export const MerchantCardItem = ({category}: CardProps) => (
  <Figures category={category} columns={merchantColumns} />
);

const cellOf = (field: Column['field']) => (field === 'baseKpiName' ? styles.name : styles.figure);

const Figures = ({category, columns}: CardProps & {columns: Column[]}) => (
  <Card gap={0} style={styles.card}>
    <Row style={styles.head}>
      <Heading color={COLORS.headerBackground} fill>
        {category.baseKpiCategoryName}
      </Heading>
      {!!category.baseCategoryLastUpdatedTime && (
        <Txt size={12} tone="muted" align="right" fill>
          last updated{'\n'}
          {category.baseCategoryLastUpdatedTime}
        </Txt>
      )}
    </Row>
    <TableHead style={styles.titles}>
      {columns.map(({title, field}) => (
        <ColumnTitle key={field} style={cellOf(field)}>
          {title}
        </ColumnTitle>
      ))}
    </TableHead>
    <FlatList
      data={category.outletSummaryKpiDataList ?? []}
      keyExtractor={(_, position) => String(position)}
      nestedScrollEnabled
      renderItem={({item}) => (
        <TableRow>
          {columns.map(({field, color}) => (
            <Txt key={field} size={12} color={color?.(item) ?? COLORS.headerBackground} style={cellOf(field)}>
              {item[field]}
            </Txt>
          ))}
        </TableRow>
      )}
      ListEmptyComponent={<Empty text="No Records Found" />}
    />
    <Txt size={12} tone="muted" align="center" style={styles.valueType}>
      {category.baseCategoryValueType}
    </Txt>
  </Card>
);

const styles = StyleSheet.create({
  card: {flex: 1, padding: 0},
  head: {paddingHorizontal: 12, paddingVertical: 8},
  titles: {borderRadius: 0},
  name: {flex: 1.7},
  figure: {flex: 1, textAlign: 'center'},
  valueType: {padding: 8},
});
