// What the map and its lists hand to one another. Outlet type and village choice they share through the store.
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import type {HandedKpi, MarketViewFilters, OutletTypeFilter} from '@/trovik/core/state/areas/marketView';
import type {KpiPayload} from './filters/kpiChoice';
import type {Coded, Legend, RadiusChoice} from './records';

/** "MAP VIEW" brings the outlet list's filters with it; after its back button they are in the store. */
export type MapParams =
  | undefined
  | {isFromListScreen: false}
  | {isFromListScreen: true; isBackButtonClickedOnListScreen: true}
  | ({isFromListScreen: true; isBackButtonClickedOnListScreen: false} & MarketViewFilters);

export interface ListParams {
  radiusDropDownItems: RadiusChoice[];
  selectedRadiusOnMapScreen?: number;
  informationPopupFilters?: Legend;
}

export interface OutletListParams extends ListParams {
  dropDownActorsData: Coded[];
  currentLocation: GeoPosition;
  selectedOutletTypeFiltersFromMapScreen: OutletTypeFilter[];
  selectedKpiNameFromMapScreen: string | null;
  selectedKpiFiltersFromMapScreen: HandedKpi;
  checkedLabelsFromMapScreen: string[];
  kpiFiltersValueFromMap: KpiPayload | null;
}

export interface VillageListParams extends ListParams {
  villagesItems?: Coded[];
  villageCoveragesData: Coded[];
  selectedDefaultVillageCoverages?: string;
}
