// The state of the map screen, and the parts of it that the lists take over and give back.
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import type {MarketViewFilters} from '@/trovik/core/state/areas/marketView';
import {handOverKpi, kpiFilters, takeOverKpi} from '../filters/kpiChoice';
import {applied, type Filters} from '../filters/searchFilters';
import type {ListParams, OutletListParams, VillageListParams} from '../parameters';
import type {Coded, Legend, MarketViewVillage, RadiusChoice} from '../records';
import type {SearchBox} from './geometry';
import type {MapContent} from './mapContent';

/** The codes of what the map is to show. */
export interface MapChoice {
  outletType?: string;
  villageKey?: string;
}

/** What the first configuration lets the agent choose from. */
export interface MapOptions {
  dropDownActorsData?: Coded[];
  villagesItems?: Coded[];
  radiusDropDownItems: RadiusChoice[];
}

export interface MapState extends MapChoice, MapOptions, Filters {
  /** Whether the last load got its configuration. */
  isConfigured: boolean;
  villageCoveragesData: Coded[];
  coverage?: string;
  informationPopupFilters?: Legend;
  /** The corners of all searches until the next configuration. Without them the map isn't rendered. */
  box?: SearchBox;
  /** Centred on the last known position. It has no markers until a reply has come. */
  mapContent?: MapContent;
  nearestVillage?: MarketViewVillage;
}

export const emptyMap: MapState = {
  radiusDropDownItems: [],
  rows: [],
  filterCheckedValue: [],
  kpi: {checkedLabels: []},
  isConfigured: false,
  villageCoveragesData: [],
};

const toListParams = ({radiusDropDownItems, radius, informationPopupFilters}: MapState): ListParams => ({
  radiusDropDownItems,
  selectedRadiusOnMapScreen: radius,
  informationPopupFilters,
});

export function toOutletListParams(map: MapState, currentLocation: GeoPosition): OutletListParams {
  const {name, record, checkedLabels} = handOverKpi(map.kpi);
  return {
    ...toListParams(map),
    dropDownActorsData: map.dropDownActorsData ?? [],
    currentLocation,
    selectedOutletTypeFiltersFromMapScreen: map.rows,
    selectedKpiNameFromMapScreen: name,
    selectedKpiFiltersFromMapScreen: record,
    checkedLabelsFromMapScreen: checkedLabels,
    kpiFiltersValueFromMap: kpiFilters(map.kpi),
  };
}

export const toVillageListParams = (map: MapState): VillageListParams => ({
  ...toListParams(map),
  villagesItems: map.villagesItems,
  villageCoveragesData: map.villageCoveragesData,
  selectedDefaultVillageCoverages: map.coverage,
});

/** Filters that the outlet list doesn't have stay as they are on the map. */
export function takeOverFilters(map: MapState, list: MarketViewFilters): Partial<Filters> {
  const rows = list.selectedOutletTypeFiltersFromListScreen;
  return {
    radius: list.selectedRadiusFromListScreen ?? map.radius,
    ...(rows.length > 0 && applied(rows)),
    kpi: takeOverKpi(map.kpi, {
      name: list.selectedKpiNameFromListScreen,
      record: list.selectedKpiFiltersFromListScreen,
      checkedLabels: list.checkedLabelsFromListScreen,
    }),
  };
}
