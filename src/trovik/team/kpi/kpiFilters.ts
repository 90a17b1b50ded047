// What the KPI screens filter by, and what the bank's settings offer for each.
import {recordsIn} from '@/shared/asSent';
import type {KpiConfig, KpiFilterResponse} from '@/trovik/core/state/areas/team';
import {CommonConst} from '@/trovik/texts/CommonConst';

export interface Choices {
  circle: string;
  category: string;
  market: string;
  metrics: string[];
  /** Only the calendar uses `kpi` and `view`. */
  kpi: string;
  view: string;
}

export type Filter = keyof Choices;

export const findIgnoringCase = (names: string[], lowerCase: string) =>
  names.find(name => name.toLowerCase() === lowerCase);

/** Leaves out entries without a name, which can't be chosen. */
const named = (names: readonly unknown[] | null | undefined) =>
  (Array.isArray(names) ? names : []).filter(name => typeof name === 'string' && name !== '') as string[];

const categoriesOf = (config: KpiConfig) =>
  recordsIn(Object.values(config.automatedCategoryVsKpiNamesAndVariablesMap ?? {}));

const getUniqueCategories = (config: KpiConfig) => [
  ...new Set(named(categoriesOf(config).map(({kpiCtegoryName}) => kpiCtegoryName))),
];

export function getBaseKPINamesLists(config: KpiConfig, category: string): string[] {
  const entry = categoriesOf(config).find(({kpiCtegoryName}) => kpiCtegoryName === category);
  return named(recordsIn(entry?.baseKPINamesList).map(({baseKpiName}) => baseKpiName));
}

/** Adds "All", unless the user has exactly one circle or the bank has sent it. */
function circlesOf(config: KpiConfig): string[] {
  const names = named(recordsIn(config.circleDataByUserType).map(({circleName}) => circleName));
  const isComplete = names.length === 1 || findIgnoringCase(names, CommonConst.ALL_KEY);
  return isComplete ? names : [CommonConst.ALL_LABEL, ...names];
}

/** The options of each filter. Those of "kpi" depend on the category: see `getBaseKPINamesLists`. */
export function offersOf(
  settings: KpiFilterResponse,
  isObsData: boolean,
): Record<Exclude<Filter, 'kpi'>, string[]> {
  const {kpiConfigData, kpiStaticConfigData, obsStaticData} = settings;
  return {
    circle: circlesOf(kpiConfigData),
    category: isObsData ? named(obsStaticData?.kpicategory) : getUniqueCategories(kpiConfigData),
    market: named(kpiStaticConfigData.markets?.market),
    metrics: named((isObsData ? obsStaticData : kpiStaticConfigData)?.metrics),
    view: named(kpiStaticConfigData.views?.view),
  };
}

/** An outlet has neither circle nor market. */
export const filtersOfFigures = (isObsData: boolean): Filter[] =>
  isObsData ? ['category', 'metrics'] : ['circle', 'category', 'metrics', 'market'];
