// The agent's choice among the retailers' KPIs. Map and list share the objects in it, so a change must create new ones.
import type {HandedKpi, KpiOption, MarketViewKpiFilter} from '@/trovik/core/state/areas/marketView';
import {CommonConst} from '@/trovik/texts/CommonConst';

export interface KpiChoice {
  /** The KPIs of the configuration, unchanged. Missing until it is loaded. */
  kpiData?: MarketViewKpiFilter[];
  /** The chosen KPI with the agent's options. Null if the agent has deselected it, missing until KPIs are offered. */
  selected?: MarketViewKpiFilter | null;
  /** The ticked boxes of "Seva Kendra". They are kept when another KPI is chosen. */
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

/** Whether a state of the last or the current month is selected. Other sections, buckets and boxes don't count. */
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

/** A KPI that wasn't chosen before starts with the options of the configuration. */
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

/** Takes the KPIs of a new configuration. The choice starts again, unless the agent's choice is to be kept. */
export function receiveKpis(
  choice: KpiChoice,
  kpiData: MarketViewKpiFilter[],
  keepsChoice: boolean,
): KpiChoice {
  if (keepsChoice && choice.selected !== undefined) return {...choice, kpiData};
  const name = defaultOf(kpiData)?.name ?? choice.selected?.name ?? null;
  return chooseKpi({kpiData, checkedLabels: choice.checkedLabels}, name);
}

/** At most one option is selected. Pressing it again deselects it. */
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

/** The choice as a search sends it. */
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

/** The outlet list sends the map's payload until its own KPI has an option, and none if the KPI was deselected. */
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
  // If the record is another KPI than the named one, that one starts with the options of the configuration.
  return chooseKpi({...choice, selected: record, checkedLabels}, record && name);
}
