import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useScreenState} from '@/shared/hooks/useScreenState';
import {track} from '@/shared/track';
import type {Option} from '@/shared/ui/OptionList';
import {getLatLong} from '@/trovik/core/phone/positions';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {loadPage} from '../loadPage';
import {villageListApiCall} from '../marketViewRequests';
import type {VillageListParams} from '../parameters';
import type {MarketViewVillage} from '../records';
import {useLoads} from '../useLoads';

interface VillageListState {
  radius?: number;
  coverage?: string;
  /** Missing until a page is loaded. */
  villages?: MarketViewVillage[];
  pageNumber: number;
  totalPages: number;
}

export function useVillageList(params: VillageListParams) {
  const villageLabel = useAppState('fetchVillageDropDownValue');
  const loads = useLoads();
  const [state, change, latest] = useScreenState<VillageListState>({
    radius: params.selectedRadiusOnMapScreen,
    coverage: params.selectedDefaultVillageCoverages,
    pageNumber: 1,
    totalPages: 0,
  });

  const showPage = (wanted: number) =>
    loads.start(async ({signal, showLoader}) => {
      const {radius, coverage} = latest();
      const villageKey = store.getState().fetchVillageDropDownKey;
      change({villages: undefined, pageNumber: wanted});
      const fix = await getLatLong(signal);
      if (!fix || signal.aborted) return;
      showLoader();
      const page = await loadPage(wanted, async pageNumber => {
        change({pageNumber});
        const reply = await villageListApiCall({pageNumber, fix, radius, villageKey, coverage}, signal);
        return reply && {entries: reply.marketViewVillageData, totalPage: reply.totalPage};
      });
      if (page) change({villages: page.entries, totalPages: page.totalPages});
    });

  useOnFirstShow(() => showPage(1));

  function chooseVillages({value, label}: Option) {
    dispatch.saveVillageDropdownValue(label);
    dispatch.saveVillageDropdownKey(value);
    track(EventConst.CLICK_MARKETVIEW_LIST_VILLAGE_DROPDOWN_BUTTON);
    if (label !== villageLabel) void showPage(1);
  }

  return {state, villageLabel, change, chooseVillages, showPage};
}
