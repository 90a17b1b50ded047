/*
 * Turns one KPI category into a card of figures; the rows that are the member's own get a mark on
 * their name first.
 */
import {FiguresCard, type FiguresColumn, growthColumn} from '@/trovik/common/FiguresCard';
import type {KpiPerformanceRow} from '@/trovik/core/state/areas/team';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {MemberCategory} from './teamRequests';

const columns: FiguresColumn[] = [
  {title: 'KPI Name', field: 'displayKpiName'},
  {title: CommonConst.LMTD_LABEL, field: 'lmtd'},
  {title: CommonConst.MTD_LABEL, field: 'mtd'},
  growthColumn,
];

/**
 * Works on a copy, so the caller's rows stay unchanged: "KPI 3" with `isSelf` "true" becomes "KPI
 * 3 (S)".
 */
const markOwn = (row: KpiPerformanceRow) =>
  row.isSelf === CommonConst.TRUE
    ? {...row, displayKpiName: `${row.displayKpiName ?? ''}${CommonConst.SELF_KPI}`}
    : row;

export const CarouselCardItem = ({category}: {category: MemberCategory}) => (
  <FiguresCard
    title={category.baseKpiCategoryName}
    lastUpdate={category.dateTime}
    columns={columns}
    rows={category.rows.map(markOwn)}
    note={category.description}
  />
);
