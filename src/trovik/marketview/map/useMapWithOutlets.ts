import {useRef} from 'react';
import {useOnEveryShow} from '@/shared/hooks/useOnShow';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {chooseDefaultKpi} from '../filters/kpiChoice';
import {applied, noRows, withTicks} from '../filters/outletFilters';
import {village} from '../marketViewRows';
import {hasOutlets} from '../outletTypes';
import type {MapParams} from '../parameters';
import {useScreenState} from '../useScreenState';
import {
  emptyMap,
  type MapState,
  type Subject,
  takeOverFilters,
  toOutletListParams,
  toVillageListParams,
} from './mapState';
import {useFirstPopup} from './useFirstPopup';
import {useMapLoads} from './useMapLoads';
import {useMarkerPresses} from './useMarkerPresses';

function handedBack(params: MapParams) {
  if (!params?.isFromListScreen) return undefined;
  return params.isBackButtonClickedOnListScreen ? store.getState().fetchMVListScreenFilters : params;
}

const differ = (one: Subject, other: Subject) =>
  one.outletType !== other.outletType || one.villageKey !== other.villageKey;

export function useMapWithOutlets({route: {params}, navigation}: ScreenProps<'MapWithOutlets'>) {
  const stored = {
    outletType: useAppState('fetchActorDropDownKey'),
    villageKey: useAppState('fetchVillageDropDownKey'),
  };
  const [state, change, now] = useScreenState<MapState>({...emptyMap, ...stored});
  const {presses, outletSheet, card, hideCard} = useMarkerPresses(now);
  const {getCurrentLocation, search} = useMapLoads(now, change, presses.villageMarkersClick);

  /** Holds what the agent wants to see, with the map's own labels in the store, and drops what served the former. */
  function choose(subject: Subject) {
    const {outletType, villageKey} = {...now(), ...subject};
    const outlet = now().dropDownActorsData?.find(({code}) => code === outletType);
    const villages = village.find(({key}) => key === villageKey);
    if (outlet) dispatch.saveActorDropdownValue(outlet.description);
    if (villages) dispatch.saveVillageDropdownValue(villages.value);
    dispatch.saveActorDropdownKey(outletType);
    dispatch.saveVillageDropdownKey(villageKey);
    if (outletType !== now().outletType) {
      change(noRows);
      outletSheet.onClose();
    }
    change({outletType, villageKey, filterCheckedValue: [], coverage: undefined});
    hideCard();
  }

  function chooseInToolBar(subject: Subject, event: string) {
    const before = now();
    choose(subject);
    track(event);
    if (differ(before, now())) void getCurrentLocation({keepsKpi: false});
  }

  const canSearch = () => now().isConfigured && now().box;

  const start = useFirstPopup(change, subject => {
    choose(subject);
    void getCurrentLocation({keepsKpi: false});
  });

  /** A list may have chosen another outlet type or other villages, and the outlet list brings its filters. */
  function comeBack() {
    const filters = handedBack(params);
    const isOther = differ(stored, now());
    if (isOther) choose(stored);
    if (filters) {
      change(takeOverFilters(now(), filters));
      navigation.setParams({isFromListScreen: false});
    }
    if (isOther || (filters && !canSearch())) void getCurrentLocation({keepsKpi: !!filters});
    else if (filters && hasOutlets(now().outletType)) void search();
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
    resetFilters: () => change({...applied(withTicks(now().rows, [])), kpi: chooseDefaultKpi(now().kpi)}),
    applyFilters() {
      change(applied(now().rows));
      void (canSearch() ? search() : getCurrentLocation({keepsKpi: true}));
    },
    openOutletList() {
      const centre = now().chart?.centre;
      if (!centre) return;
      track(EventConst.CLICK_MARKETVIEW_MAP_OUTLETLIST_BUTTON);
      hideCard();
      openRoute('ListWithOutlets', toOutletListParams(now(), centre));
      track(EventConst.V_MARKETVIEW_OUTLET_LIST);
    },
    openVillageList() {
      track(EventConst.CLICK_MARKETVIEW_MAP_VILLAGELIST_BUTTON);
      hideCard();
      openRoute('VillageList', toVillageListParams(now()));
      track(EventConst.V_MARKETVIEW_VILLAGE_LIST);
    },
  };
}
