// The cards of an outlet's business figures: one for each category, as a retailer or as a merchant.
import {FlatList, StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../../core/look/colors';
import {growthColor, obsColorCode} from '../../core/look/figures';
import {FONT_FAMILY} from '../../core/look/fonts';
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
  <Card category={category} columns={retailerColumns} />
);
export const MerchantCardItem = ({category}: CardProps) => (
  <Card category={category} columns={merchantColumns} />
);

const Card = ({category, columns}: CardProps & {columns: Column[]}) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text accessibilityRole="header" style={styles.title}>
        {category.baseKpiCategoryName}
      </Text>
      {!!category.baseCategoryLastUpdatedTime && (
        <Text style={styles.updated}>
          last updated{'\n'}
          {category.baseCategoryLastUpdatedTime}
        </Text>
      )}
    </View>
    <View style={[styles.row, styles.titles]}>
      {columns.map(({title, field}) => (
        <Text key={field} style={[styles.cell, field === 'baseKpiName' && styles.wide, styles.columnTitle]}>
          {title}
        </Text>
      ))}
    </View>
    <FlatList
      data={category.outletSummaryKpiDataList ?? []}
      keyExtractor={(_, position) => String(position)}
      nestedScrollEnabled
      renderItem={({item}) => (
        <View style={styles.row}>
          {columns.map(({field, color}) => (
            <Text
              key={field}
              style={[styles.cell, field === 'baseKpiName' && styles.wide, color && {color: color(item)}]}
            >
              {item[field]}
            </Text>
          ))}
        </View>
      )}
      ListEmptyComponent={<Text style={styles.empty}>No Records Found</Text>}
    />
    <Text style={styles.valueType}>{category.baseCategoryValueType}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: 10,
    backgroundColor: COLORS.white,
    boxShadow: '0 1px 6px #00000026',
    overflow: 'hidden',
  },
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12},
  title: {flex: 1, fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 16, color: COLORS.headerBackground},
  updated: {
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 11,
    textAlign: 'right',
    color: COLORS.color_696B6F,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderColor: COLORS.color_EAEAEA,
  },
  titles: {backgroundColor: COLORS.headerBackground},
  cell: {
    flex: 1,
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 12,
    textAlign: 'center',
    color: COLORS.headerBackground,
  },
  wide: {flex: 2, textAlign: 'left'},
  columnTitle: {fontFamily: FONT_FAMILY.HeroNewSemiBold, color: COLORS.white},
  empty: {
    padding: 24,
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 14,
    textAlign: 'center',
    color: COLORS.grey,
  },
  valueType: {
    padding: 8,
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 11,
    textAlign: 'center',
    color: COLORS.grey,
  },
});
