// How the map gets what it renders: position, configuration, outlets and villages.
import {getLatLong} from '@/trovik/core/phone/positions';
import {listOf} from '@/trovik/core/requests/replies';
import {kpiFilters} from '../filters/kpiChoice';
import {configure} from '../filters/searchFilters';
import {loadOutletConfig} from '../loadOutletConfig';
import {callOutletMapAPI, retailerMapApiCall} from '../marketViewRequests';
import {isMerchant} from '../outletTypes';
import type {MarketViewVillage} from '../records';
import {type Load, useLoads} from '../useLoads';
import {getBoundaryByRadius} from './geometry';
import {createMapContent} from './mapContent';
import type {MapState} from './mapState';

export function useMapLoads(
  latest: () => MapState,
  change: (changes: Partial<MapState>) => void,
  onVillages: (nearest: MarketViewVillage) => void,
) {
  const loads = useLoads();

  function clearMarkers() {
    const centre = latest().mapContent?.centre;
    change({mapContent: centre && createMapContent(centre, [], []), nearestVillage: undefined});
  }

  async function searchSteps({signal, showLoader}: Load) {
    const {
      outletType,
      villageKey,
      radius,
      coverage,
      filterCheckedValue: keys,
      kpi,
      box,
      mapContent: before,
    } = latest();
    if (!box || !before) return;
    clearMarkers();
    showLoader();
    const fix = await getLatLong(signal);
    if (!fix) return;
    const query = {outletType, villageKey, radius, coverage, keys, kpiFilters: kpiFilters(kpi), box, fix};
    const reply = await (isMerchant(outletType) ? callOutletMapAPI : retailerMapApiCall)(query, signal);
    if (!reply) return;
    const villages = listOf(reply.marketViewVillageData);
    change({
      mapContent: createMapContent(before.centre, listOf(reply.actors), villages),
      nearestVillage: villages.at(0),
    });
    if (villages.length > 0) onVillages(villages[0]);
  }

  /** The applied filter keys stay ticked in the new rows. The KPI stays only with `keepsKpi`. */
  const getCurrentLocation = ({keepsKpi}: {keepsKpi: boolean}) =>
    loads.start(async load => {
      const {signal, showLoader} = load;
      const {outletType, villageKey} = latest();
      change({isConfigured: false});
      clearMarkers();
      const fix = await getLatLong(signal);
      if (!fix || signal.aborted) return;
      change({mapContent: createMapContent(fix, [], []), villageCoveragesData: [], coverage: undefined});
      // No loader while the merchants' configuration is loading: the tool bar can be used meanwhile.
      if (!isMerchant(outletType)) showLoader();
      const config = await loadOutletConfig({outletType, villageKey}, signal);
      if (!config) return;
      const {firstRadius, villageCoverages, informationPopupFilters} = config;
      change({
        ...configure(latest(), config, {keepsKpi}),
        isConfigured: true,
        villageCoveragesData: listOf(villageCoverages?.types),
        coverage: villageCoverages?.defaultType,
        ...(informationPopupFilters && {informationPopupFilters}),
        ...(firstRadius !== undefined && {box: getBoundaryByRadius(fix, firstRadius)}),
      });
      if (firstRadius) await searchSteps(load);
    });

  return {getCurrentLocation, search: () => loads.start(searchSteps)};
}
