// What the map screen holds, and what of it goes to the lists and comes back.
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import type {MarketViewFilters} from '@/trovik/core/state/areas/marketView';
import {handOverKpi, kpiFilters, takeOverKpi} from '../filters/kpiChoice';
import {applied, type Filters} from '../filters/outletFilters';
import type {ListParams, OutletListParams, VillageListParams} from '../parameters';
import type {Coded, Legend, MarketViewVillage, RadiusChoice} from '../records';
import type {Chart} from './chart';
import type {SearchBox} from './geometry';

/** What the map is to show, by its codes. */
export interface Subject {
  outletType?: string;
  villageKey?: string;
}

/** What the first configuration lets the agent choose from. */
export interface Offer {
  dropDownActorsData?: Coded[];
  villagesItems?: Coded[];
  radiusDropDownItems: RadiusChoice[];
}

export interface MapState extends Subject, Offer, Filters {
  /** Whether the last load got its configuration. */
  isConfigured: boolean;
  villageCoveragesData: Coded[];
  coverage?: string;
  informationPopupFilters?: Legend;
  /** The corners for all searches until the next configuration. The map is drawn once there are some. */
  box?: SearchBox;
  /** Around the last fix; without markers until a reply brings them. */
  chart?: Chart;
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

/** What the outlet list doesn't have stays as it is on the map. */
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
