// Market view.
import {key} from '../key';

export interface OutletTypeFilter {
  key: string;
  priority?: number;
  description?: string;
  /** Addresses of vector pictures. */
  imageUrls?: string[] | null;
  isChecked: boolean;
}

export interface KpiOption {
  label: string;
  selected?: boolean;
  color?: string;
}

export interface MarketViewKpiFilter {
  name: string;
  /** "default" for the KPI that is chosen at the start. */
  type?: string;
  sections?: {label: string; options?: KpiOption[] | null}[] | null;
  currentMonthActiveSubFilters?: {label: string; buckets?: KpiOption[] | null} | null;
  /** The tick boxes of "Seva Kendra". */
  label?: string[] | null;
}

/** A KPI with the agent's choices. Null: the agent has removed it. An empty list: the KPIs haven't come yet. */
export type HandedKpi = MarketViewKpiFilter | null | [];

/** The filters that the outlet list passes back to the map. */
export interface MarketViewFilters {
  selectedRadiusFromListScreen: number | null;
  selectedOutletTypeFiltersFromListScreen: OutletTypeFilter[];
  selectedKpiNameFromListScreen: string | null;
  selectedKpiFiltersFromListScreen: HandedKpi;
  checkedLabelsFromListScreen: string[];
}

export const marketView = {
  fetchMVListScreenFilters: key('saveMVListScreenFilters', 'SAVE_MV_LISTS_SCREEN_FILTERS', {
    selectedRadiusFromListScreen: null,
    selectedOutletTypeFiltersFromListScreen: [],
    selectedKpiNameFromListScreen: null,
    selectedKpiFiltersFromListScreen: [],
    checkedLabelsFromListScreen: [],
  } as MarketViewFilters),
  fetchActorDropDownValue: key(
    'saveActorDropdownValue',
    'SAVE_ACTOR_DROPDOWN_VALUE',
    undefined as string | undefined,
  ),
  fetchActorDropDownKey: key(
    'saveActorDropdownKey',
    'SAVE_ACTOR_DROPDOWN_KEY',
    undefined as string | undefined,
  ),
  fetchVillageDropDownValue: key(
    'saveVillageDropdownValue',
    'SAVE_VILLAGE_DROPDOWN_VALUE',
    undefined as string | undefined,
  ),
  fetchVillageDropDownKey: key(
    'saveVillageDropdownKey',
    'SAVE_VILLAGE_DROPDOWN_KEY',
    undefined as string | undefined,
  ),
  /** Kept when the outlet list closes. */
  merchantPageNumber: key('saveMerchantPageNumber', 'SAVE_MERCHANT_PAGE_NUMBER', 1),
  showMarketViewConfigPopup: key('saveMarketViewConfigPopup', 'SHOW_MARKETVIEW_CONFIG_POPUP', true),
};
