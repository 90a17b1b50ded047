// How the map gets what it draws: position, configuration, outlets and villages.
import {getLatLong} from '@/trovik/core/phone/positions';
import {listOf} from '@/trovik/core/requests/replies';
import {kpiFilters} from '../filters/kpiChoice';
import {configure} from '../filters/outletFilters';
import {loadOutletConfig} from '../loadOutletConfig';
import {callOutletMapAPI, retailerMapApiCall} from '../marketViewRequests';
import {isMerchant} from '../outletTypes';
import type {MarketViewVillage} from '../records';
import {type Load, useLoads} from '../useLoads';
import {chart} from './chart';
import {getBoundaryByRadius} from './geometry';
import type {MapState} from './mapState';

export function useMapLoads(
  now: () => MapState,
  change: (changes: Partial<MapState>) => void,
  onVillages: (nearest: MarketViewVillage) => void,
) {
  const loads = useLoads();

  function clearMarkers() {
    const centre = now().chart?.centre;
    change({chart: centre && chart(centre, [], []), nearestVillage: undefined});
  }

  async function searchSteps(load: Load) {
    const {
      outletType,
      villageKey,
      radius,
      coverage,
      filterCheckedValue: keys,
      kpi,
      box,
      chart: before,
    } = now();
    if (!box || !before) return;
    clearMarkers();
    load.cover();
    const fix = await getLatLong(load.signal);
    if (!fix) return;
    const query = {outletType, villageKey, radius, coverage, keys, kpiFilters: kpiFilters(kpi), box, fix};
    const reply = await (isMerchant(outletType) ? callOutletMapAPI : retailerMapApiCall)(query, load);
    if (!reply) return;
    const villages = listOf(reply.marketViewVillageData);
    change({chart: chart(before.centre, listOf(reply.actors), villages), nearestVillage: villages.at(0)});
    if (villages.length > 0) onVillages(villages[0]);
  }

  /** The applied filter keys go along into the new rows; the KPI only where it is kept. */
  const getCurrentLocation = ({keepsKpi}: {keepsKpi: boolean}) =>
    loads.start(async load => {
      const {outletType, villageKey} = now();
      change({isConfigured: false});
      clearMarkers();
      const fix = await getLatLong(load.signal);
      if (!fix || load.signal.aborted) return;
      change({chart: chart(fix, [], []), villageCoveragesData: [], coverage: undefined});
      // The tool bar stays in reach while the merchants' configuration is on its way.
      if (!isMerchant(outletType)) load.cover();
      const config = await loadOutletConfig({outletType, villageKey}, load);
      if (!config) return;
      const {firstRadius, villageCoverages, informationPopupFilters} = config;
      change({
        ...configure(now(), config, {keepsKpi}),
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
