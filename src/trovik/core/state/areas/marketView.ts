// Market view.
import {key} from '../key';

export interface MarketViewFilters {
  selectedRadiusFromListScreen: unknown;
  selectedOutletTypeFiltersFromListScreen: unknown[];
  selectedKpiNameFromListScreen: unknown;
  selectedKpiFiltersFromListScreen: unknown[];
}

export const marketView = {
  fetchMVListScreenFilters: key('saveMVListScreenFilters', 'SAVE_MV_LISTS_SCREEN_FILTERS', {
    selectedRadiusFromListScreen: null,
    selectedOutletTypeFiltersFromListScreen: [],
    selectedKpiNameFromListScreen: null,
    selectedKpiFiltersFromListScreen: [],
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
  showMarketViewConfigPopup: key('saveMarketViewConfigPopup', 'SHOW_MARKETVIEW_CONFIG_POPUP', true),
};
