import type {Routes} from '../core/navigation/routeTypes';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    MapWithOutlets: {isFromListScreen?: boolean; isBackButtonClickedOnListScreen?: boolean} | undefined;
    ListWithOutlets: undefined;
    VillageList: undefined;
  }
}

/** The tab opens on the first. */
export const marketViewRoutes = {
  MapWithOutlets: {header: 'feature', title: 'Market View'},
  ListWithOutlets: {header: 'feature', title: 'Outlet list'},
  VillageList: {header: 'feature', title: 'Village list'},
} satisfies Routes;
