import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {track} from '@/shared/track';
import type {RouteParameters} from '@/trovik/core/navigation/routeTypes';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {DevicesTab} from '@/trovik/core/state/areas/devices';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {type DeviceQuery, type Filters, wholeTab} from './deviceQuery';
import {tabEvents} from './tabEvents';
import {useDeviceList} from './useDeviceList';

/** Read when it is needed: a key press draws only the field. */
const typedText = () => store.getState().searchValue;

function startTab(tab: DevicesTab): DeviceQuery {
  dispatch.setSearchValue('');
  return wholeTab(tab);
}

export function useMyDevices(params: RouteParameters['MyDevices']) {
  const fromScreen = params?.fromScreen;
  const viewed = useAppState('teamSection').searchDataTable;
  const member = fromScreen === CommonConst.FROM_SCREEN && Array.isArray(viewed) ? viewed[0] : undefined;
  const firstTab = params?.tabValue ?? CommonConst.NEW_DEVICE;
  const {query, page, show, showAfterBooking} = useDeviceList(firstTab, member);

  // The user's own list is told its tab by new parameters, also the same tab again; a member's by `fromScreenLoader`.
  const arrival = fromScreen ? undefined : params;
  const arrive = useEffectEvent((tab: DevicesTab = firstTab) => show(startTab(tab)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the device home can turn a member's list into the user's own
  useEffect(() => arrive(arrival?.tabValue), [arrival, fromScreen]);

  const tabOfScan = useAppState('fromScreenLoader');
  const returnFromScan = useEffectEvent((tab: DevicesTab) => {
    dispatch.setFromScreenLoader(undefined);
    void showAfterBooking(startTab(tab));
  });
  useEffect(() => {
    if (tabOfScan && fromScreen) returnFromScan(tabOfScan);
  }, [tabOfScan, fromScreen]);

  // Any other way back from a booking, unless one of the loads above has just gone out.
  const isInView = useIsInView();
  const catchUp = useEffectEvent(() => {
    if (store.getState().stockChanged) void showAfterBooking(query);
  });
  useEffect(() => {
    if (isInView) catchUp();
  }, [isInView]);

  const change = (changes: Partial<DeviceQuery>) => show({...query, text: typedText(), page: 1, ...changes});

  return {
    member,
    query,
    page,
    handleTabChange: (tab: DevicesTab) => {
      track(tabEvents[tab].tab);
      show(startTab(tab));
    },
    search: () => {
      track(tabEvents[query.tab].search);
      if (typedText().length >= CommonConst.SHORTEST_DEVICE_SEARCH) change({});
      else onErrorHandler({message2: CommonConst.SEARCH_VALIDATION_ERROR});
    },
    clearSearch: () => change({text: ''}),
    applyFilters: (filters: Filters) => change(filters),
    removeFilter: (label: string) =>
      change({
        types: query.types.filter(({deviceType}) => deviceType !== label),
        actions: query.actions.filter(action => action !== label),
      }),
    turnTo: (number: number) => change({page: number}),
  };
}

/** The screen is in front, and neither a sheet nor the loader lies over it. */
function useIsInView() {
  const isInFront = useIsFocused();
  const hasSheet = useAppState('fetchCustomBottomSheet');
  const isLoading = useAppState('toggleLoader');
  return isInFront && !hasSheet && !isLoading;
}
