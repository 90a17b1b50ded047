// What the map and its lists pass to each other. They share the outlet type and the village choice through the store.
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import type {HandedKpi, MarketViewFilters, OutletTypeFilter} from '@/trovik/core/state/areas/marketView';
import type {KpiPayload} from './filters/kpiChoice';
import type {Coded, Legend, RadiusChoice} from './records';

/** "MAP VIEW" passes the outlet list's filters here. After the back button the map reads them from the store. */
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
