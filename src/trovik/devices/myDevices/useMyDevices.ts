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

/**
 * Read from the store only when needed, so that a key press rerenders only the field. Keyboards add a blank behind a
 * suggested word.
 */
const typedText = () => store.getState().searchValue.trim();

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

  // The user's own list gets its tab from new parameters, even if the tab is the same. A member's list gets it from
  // `fromScreenLoader`.
  const ownParams = fromScreen ? undefined : params;
  const showFirstTab = useEffectEvent((tab: DevicesTab = firstTab) => show(startTab(tab)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the device home can turn a member's list into the user's own
  useEffect(() => showFirstTab(ownParams?.tabValue), [ownParams, fromScreen]);

  const tabOfScan = useAppState('fromScreenLoader');
  const returnFromScan = useEffectEvent((tab: DevicesTab) => {
    dispatch.setFromScreenLoader(undefined);
    showAfterBooking(startTab(tab));
  });
  useEffect(() => {
    if (tabOfScan && fromScreen) returnFromScan(tabOfScan);
  }, [tabOfScan, fromScreen]);

  // After any other return from a booking the list is loaded again, unless one of the effects above has just done it.
  const isInView = useIsInView();
  const reloadIfChanged = useEffectEvent(() => {
    if (store.getState().stockChanged) showAfterBooking(query);
  });
  useEffect(() => {
    if (isInView) reloadIfChanged();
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

/** Whether the screen is in front, with neither a sheet nor the loader over it. */
function useIsInView() {
  const isInFront = useIsFocused();
  const hasSheet = useAppState('fetchCustomBottomSheet');
  const isLoading = useAppState('toggleLoader');
  return isInFront && !hasSheet && !isLoading;
}
