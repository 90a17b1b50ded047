// The cards with an outlet's business figures. Retailers and merchants have different columns.

import {FiguresCard, type FiguresColumn, growthColumn} from '@/trovik/common/FiguresCard';
import type {SummaryCategory} from '@/trovik/common/outlet/outletSummary';
import {obsColorCode} from '@/trovik/core/look/figureColors';

const useCase: FiguresColumn = {title: 'Use Case', field: 'baseKpiName'};
/**
 * Used in the retailers' table alone.
 */
const m2: FiguresColumn = {title: 'M-2', field: 'm2'};
/**
 * Has no colour here, as the merchants' table shows no M-2 to compare it with.
 */
const m1: FiguresColumn = {title: 'M-1', field: 'm1'};
/**
 * The closing columns of both tables. MTD takes its colour from the comparison with LMTD in the
 * same row.
 */
const thisMonth: FiguresColumn[] = [
  {title: 'LMTD', field: 'lmtd'},
  {title: 'MTD', field: 'mtd', color: ({mtd, lmtd}) => obsColorCode(mtd, lmtd)},
  growthColumn,
];

/**
 * The spread makes a new M-1 column, so the colour added here doesn't reach the merchants' table.
 */
const retailerColumns: FiguresColumn[] = [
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

/**
 * A category without a list of figures gives a card with no rows. The two components above may use
 * this constant before its declaration, because they read it when they render, after the module
 * has been evaluated.
 */
const Figures = ({category, columns}: CardProps & {columns: FiguresColumn[]}) => (
  <FiguresCard
    title={category.baseKpiCategoryName}
    lastUpdate={category.baseCategoryLastUpdatedTime}
    columns={columns}
    rows={category.outletSummaryKpiDataList ?? []}
    note={category.baseCategoryValueType}
  />
);
