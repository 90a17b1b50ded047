import {useRef} from 'react';
import {useOnEveryShow} from '@/shared/hooks/useOnShow';
import {useScreenState} from '@/shared/hooks/useScreenState';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {chooseDefaultKpi} from '../filters/kpiChoice';
import {applied, noRows, withTicks} from '../filters/searchFilters';
import {village} from '../marketViewRows';
import {hasOutlets} from '../outletTypes';
import type {MapParams} from '../parameters';
import {
  emptyMap,
  type MapChoice,
  type MapState,
  takeOverFilters,
  toOutletListParams,
  toVillageListParams,
} from './mapState';
import {useFirstPopup} from './useFirstPopup';
import {useMapLoads} from './useMapLoads';
import {useMarkerPresses} from './useMarkerPresses';

function returnedFilters(params: MapParams) {
  if (!params?.isFromListScreen) return undefined;
  return params.isBackButtonClickedOnListScreen ? store.getState().fetchMVListScreenFilters : params;
}

const differ = (one: MapChoice, other: MapChoice) =>
  one.outletType !== other.outletType || one.villageKey !== other.villageKey;

export function useMapWithOutlets({route: {params}, navigation}: ScreenProps<'MapWithOutlets'>) {
  const stored = {
    outletType: useAppState('fetchActorDropDownKey'),
    villageKey: useAppState('fetchVillageDropDownKey'),
  };
  const [state, change, latest] = useScreenState<MapState>({...emptyMap, ...stored});
  const {presses, outletSheet, card, hideCard} = useMarkerPresses(latest);
  const {getCurrentLocation, search} = useMapLoads(latest, change, presses.villageMarkersClick);

  /** Stores what the agent wants to see, with the map's own labels, and removes what belonged to the former choice. */
  function choose(choice: MapChoice) {
    const {outletType, villageKey} = {...latest(), ...choice};
    const outlet = latest().dropDownActorsData?.find(({code}) => code === outletType);
    const villages = village.find(({key}) => key === villageKey);
    if (outlet) dispatch.saveActorDropdownValue(outlet.description);
    if (villages) dispatch.saveVillageDropdownValue(villages.value);
    dispatch.saveActorDropdownKey(outletType);
    dispatch.saveVillageDropdownKey(villageKey);
    if (outletType !== latest().outletType) {
      change(noRows);
      outletSheet.onClose();
    }
    change({outletType, villageKey, filterCheckedValue: [], coverage: undefined});
    hideCard();
  }

  function chooseInToolBar(choice: MapChoice, event: string) {
    const before = latest();
    choose(choice);
    track(event);
    if (differ(before, latest())) void getCurrentLocation({keepsKpi: false});
  }

  const canSearch = () => latest().isConfigured && latest().box;

  const start = useFirstPopup(change, choice => {
    choose(choice);
    void getCurrentLocation({keepsKpi: false});
  });

  /** A list may have changed the outlet type or the villages, and the outlet list also returns its filters. */
  function comeBack() {
    const filters = returnedFilters(params);
    const isOther = differ(stored, latest());
    if (isOther) choose(stored);
    if (filters) {
      change(takeOverFilters(latest(), filters));
      navigation.setParams({isFromListScreen: false});
    }
    if (isOther || (filters && !canSearch())) void getCurrentLocation({keepsKpi: !!filters});
    else if (filters && hasOutlets(latest().outletType)) void search();
  }

  const isStarted = useRef(false);
  useOnEveryShow(() => {
    if (isStarted.current) return comeBack();
    isStarted.current = true;
    void start();
  });

  return {
    state,
    change,
    presses,
    outletSheet,
    card,
    hideCard,
    chooseOutletType: (outletType: string) =>
      chooseInToolBar({outletType}, EventConst.CLICK_MARKETVIEW_MAP_OUTLET_DROPDOWN_BUTTON),
    chooseVillages: (villageKey: string) =>
      chooseInToolBar({villageKey}, EventConst.CLICK_MARKETVIEW_MAP_VILLAGE_DROPDOWN_BUTTON),
    resetFilters: () =>
      change({...applied(withTicks(latest().rows, [])), kpi: chooseDefaultKpi(latest().kpi)}),
    applyFilters() {
      change(applied(latest().rows));
      void (canSearch() ? search() : getCurrentLocation({keepsKpi: true}));
    },
    openOutletList() {
      const centre = latest().mapContent?.centre;
      if (!centre) return;
      track(EventConst.CLICK_MARKETVIEW_MAP_OUTLETLIST_BUTTON);
      hideCard();
      openRoute('ListWithOutlets', toOutletListParams(latest(), centre));
      track(EventConst.V_MARKETVIEW_OUTLET_LIST);
    },
    openVillageList() {
      track(EventConst.CLICK_MARKETVIEW_MAP_VILLAGELIST_BUTTON);
      hideCard();
      openRoute('VillageList', toVillageListParams(latest()));
      track(EventConst.V_MARKETVIEW_VILLAGE_LIST);
    },
  };
}
