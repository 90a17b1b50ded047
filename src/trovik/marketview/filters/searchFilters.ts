// The filters of a search for outlets. The map and the list use them alike.
import {listOf} from '@/trovik/core/requests/replies';
import type {OutletTypeFilter} from '@/trovik/core/state/areas/marketView';
import type {MarketViewConfig} from '../records';
import {type KpiChoice, receiveKpis} from './kpiChoice';

export interface Filters {
  /** In metres. */
  radius?: number;
  rows: OutletTypeFilter[];
  /** The keys of the applied rows: the badge shows their number, and searches send them. */
  filterCheckedValue: string[];
  /** Why the distributors have no rows. */
  noFiltersMessage?: string;
  kpi: KpiChoice;
  kpiErrorMessage?: string;
}

/** For a change of the outlet type, since each type has its own rows. */
export const noRows = {
  rows: [],
  filterCheckedValue: [],
  noFiltersMessage: undefined,
} satisfies Partial<Filters>;

const checkedKeys = (rows: OutletTypeFilter[]) => rows.filter(row => row.isChecked).map(row => row.key);

/** Applies what is ticked in the rows. */
export const applied = (rows: OutletTypeFilter[]) => ({rows, filterCheckedValue: checkedKeys(rows)});

export const withTicks = (rows: OutletTypeFilter[], keys: string[]) =>
  rows.map(row => ({...row, isChecked: keys.includes(row.key)}));

export const toggleRow = (rows: OutletTypeFilter[], key: string) =>
  rows.map(row => (row.key === key ? {...row, isChecked: !row.isChecked} : row));

const getFilterDataArray = (filters: NonNullable<MarketViewConfig['filters']>): OutletTypeFilter[] =>
  Object.entries(filters)
    .map(([key, filter]) => ({...filter, key, isChecked: false}))
    .sort((one, other) => (one.priority ?? 0) - (other.priority ?? 0));

/** What a configuration changes. The applied keys are ticked in its rows. What it doesn't contain stays as it was. */
export function configure(
  before: Filters,
  config: MarketViewConfig,
  {keepsRows = false, keepsKpi}: {keepsRows?: boolean; keepsKpi: boolean},
): Partial<Filters> {
  const {
    filters,
    kpis,
    filterNotAvailableDistFilterMsg: message,
    filterNotAvailableDistInfoMsg: info,
  } = config;
  const bringsRows = filters && !message && !info && !keepsRows;
  return {
    ...(bringsRows && applied(withTicks(getFilterDataArray(filters), before.filterCheckedValue))),
    ...(!filters && message && info && {...noRows, noFiltersMessage: message}),
    ...(kpis && {kpi: receiveKpis(before.kpi, listOf(kpis), keepsKpi)}),
    kpiErrorMessage: config.kpiFilterSectionMessage ?? before.kpiErrorMessage,
  };
}
