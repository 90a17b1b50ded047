// The agent's choice among the retailers' KPIs. Map and list share its records, so each change makes new ones.
import type {HandedKpi, KpiOption, MarketViewKpiFilter} from '@/trovik/core/state/areas/marketView';
import {CommonConst} from '@/trovik/texts/CommonConst';

export interface KpiChoice {
  /** As the configuration gave them; missing until it has. */
  kpiData?: MarketViewKpiFilter[];
  /** The chosen KPI with the agent's options. Null once the agent has dropped it, missing while none was offered. */
  selected?: MarketViewKpiFilter | null;
  /** The ticked boxes of "Seva Kendra"; they outlast a change of KPI. */
  checkedLabels: string[];
}

export interface KpiPayload {
  name: string;
  sections: {label: string; options: {label: string}[]}[];
  currentMonthActiveSubFilters?: {label: string; buckets: {label: string}[]};
  label?: string[];
}

const chosenOf = (options?: KpiOption[] | null) => options?.find(({selected}) => selected);

export const isSevaKendra = (kpi?: MarketViewKpiFilter | null) => kpi?.name === CommonConst.SEVA_KENDRA;

/** Whether the choice names a month's state; other sections, buckets and boxes don't count. */
export const hasAnySelectedOption = (kpi?: MarketViewKpiFilter | null) =>
  !!kpi?.sections?.some(
    ({label, options}) =>
      (label === CommonConst.LAST_MONTH || label === CommonConst.CURRENT_MONTH) && chosenOf(options),
  );

/** The buckets are offered while the current month is "Active". */
export function offeredBuckets({sections, currentMonthActiveSubFilters: subFilters}: MarketViewKpiFilter) {
  const isActive = sections?.some(
    ({label, options}) =>
      label === CommonConst.CURRENT_MONTH &&
      options?.some(option => option.selected && option.label === CommonConst.ACTIVE),
  );
  return isActive && subFilters?.buckets?.length
    ? {label: subFilters.label, buckets: subFilters.buckets}
    : undefined;
}

/** Another KPI starts as the configuration gave it. */
export const chooseKpi = (choice: KpiChoice, name: string | null): KpiChoice =>
  name === choice.selected?.name
    ? choice
    : {...choice, selected: choice.kpiData?.find(kpi => kpi.name === name) ?? null};

const defaultOf = (kpiData?: MarketViewKpiFilter[]) =>
  kpiData?.find(({type}) => type === CommonConst.DEFAULT);

export function chooseDefaultKpi(choice: KpiChoice): KpiChoice {
  const usual = defaultOf(choice.kpiData);
  return usual ? chooseKpi(choice, usual.name) : choice;
}

/** A configuration has brought KPIs: the choice starts anew, unless the agent's is to be kept. */
export function receiveKpis(
  choice: KpiChoice,
  kpiData: MarketViewKpiFilter[],
  keepsChoice: boolean,
): KpiChoice {
  if (keepsChoice && choice.selected !== undefined) return {...choice, kpiData};
  const name = defaultOf(kpiData)?.name ?? choice.selected?.name ?? null;
  return chooseKpi({kpiData, checkedLabels: choice.checkedLabels}, name);
}

/** At most one is selected; pressing that one leaves none. */
const toggle = (options: KpiOption[] | null | undefined, pressed: string) =>
  options?.map(option => ({...option, selected: option.label === pressed && !option.selected}));

export const selectOption = (
  kpi: MarketViewKpiFilter,
  sectionLabel: string,
  pressed: string,
): MarketViewKpiFilter => ({
  ...kpi,
  sections: kpi.sections?.map(section =>
    section.label === sectionLabel ? {...section, options: toggle(section.options, pressed)} : section,
  ),
});

export function selectBucket(kpi: MarketViewKpiFilter, pressed: string): MarketViewKpiFilter {
  const subFilters = kpi.currentMonthActiveSubFilters;
  return {
    ...kpi,
    currentMonthActiveSubFilters: subFilters && {...subFilters, buckets: toggle(subFilters.buckets, pressed)},
  };
}

export const toggleLabel = (labels: string[], pressed: string) =>
  labels.includes(pressed) ? labels.filter(label => label !== pressed) : [...labels, pressed];

/** What a search sends of the choice. */
export function kpiFilters({selected, checkedLabels}: KpiChoice): KpiPayload | null {
  if (!selected) return null;
  const offered = offeredBuckets(selected);
  const bucket = chosenOf(offered?.buckets);
  return {
    name: selected.name,
    sections: (selected.sections ?? []).flatMap(({label, options}) => {
      const option = chosenOf(options);
      return option ? [{label, options: [{label: option.label}]}] : [];
    }),
    ...(offered &&
      bucket && {currentMonthActiveSubFilters: {label: offered.label, buckets: [{label: bucket.label}]}}),
    ...(isSevaKendra(selected) && {label: checkedLabels}),
  };
}

/** The outlet list sends the map's payload while its own KPI selects nothing; a dropped KPI stays dropped. */
export function listKpiFilters(choice: KpiChoice, fromMap: KpiPayload | null): KpiPayload | null {
  if (choice.selected === null) return null;
  const own = kpiFilters(choice);
  return own?.sections.length || own?.label?.length ? own : (fromMap ?? own);
}

interface KpiHandOver {
  name: string | null;
  record: HandedKpi;
  checkedLabels: string[];
}

export const handOverKpi = ({kpiData, selected = null, checkedLabels}: KpiChoice): KpiHandOver => ({
  name: selected?.name ?? null,
  record: kpiData ? selected : [],
  checkedLabels,
});

export function takeOverKpi(choice: KpiChoice, {name, record, checkedLabels}: KpiHandOver): KpiChoice {
  if (Array.isArray(record)) return choice;
  // A record serves only the KPI of its name.
  return chooseKpi({...choice, selected: record, checkedLabels}, record && name);
}
