import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {MapWithOutlets} from './map/MapWithOutlets';
import {ListWithOutlets} from './outletList/ListWithOutlets';
import type {MapParams, OutletListParams, VillageListParams} from './parameters';
import {VillageList} from './villages/VillageList';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    MapWithOutlets: MapParams;
    ListWithOutlets: OutletListParams;
    VillageList: VillageListParams;
  }
}

/** The tab opens with the first route. */
export const marketViewRoutes = {
  MapWithOutlets: {header: 'feature', title: 'Market View', screen: () => MapWithOutlets},
  ListWithOutlets: {header: 'feature', title: 'Outlet list', screen: () => ListWithOutlets},
  VillageList: {header: 'feature', title: 'Village list', screen: () => VillageList},
} satisfies Routes;
