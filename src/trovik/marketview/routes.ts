import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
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

/** The tab opens with the first route. The texts of the two lists have each other's names. */
export const marketViewRoutes = {
  MapWithOutlets: {
    header: 'feature',
    title: () => text.LABEL_SCREEN_TITLE_MAP_OUTLETS,
    screen: () => MapWithOutlets,
  },
  ListWithOutlets: {
    header: 'feature',
    title: () => text.LABEL_SCREEN_TITLE_VILLAGE_LIST,
    screen: () => ListWithOutlets,
  },
  VillageList: {
    header: 'feature',
    title: () => text.LABEL_SCREEN_TITLE_LIST_OUTLETS,
    screen: () => VillageList,
  },
} satisfies Routes;
