import {useEffect} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {track} from '@/shared/track';
import type {Option} from '@/shared/ui/OptionList';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {MarketViewFilters} from '@/trovik/core/state/areas/marketView';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {handOverKpi, listKpiFilters, takeOverKpi} from '../filters/kpiChoice';
import {applied, configure, type Filters, noRows, withTicks} from '../filters/outletFilters';
import {loadOutletConfig} from '../loadOutletConfig';
import {loadPage} from '../loadPage';
import {callOutletListAPI, retailerListApiCall} from '../marketViewRequests';
import {useOutletDetails} from '../outlet/useOutletDetails';
import {isMerchant} from '../outletTypes';
import type {OutletListParams} from '../parameters';
import type {MarketViewActor} from '../records';
import {type Load, useLoads} from '../useLoads';
import {useScreenState} from '../useScreenState';
import {useDelayedRefresh} from './useDelayedRefresh';
import {useMerchantSearch} from './useMerchantSearch';

interface ListState extends Filters {
  outletType?: string;
  /** Until the first list reply: the map's filter rows stay, and another outlet type loads nothing. */
  isFromMapScreen: boolean;
  /** Missing while no page has come. */
  records?: MarketViewActor[];
  totalPages: number;
  /** The page of all but merchants, whose own is in the store. */
  pageNumber: number;
}

const takeOver = (params: OutletListParams, outletType?: string): ListState => ({
  outletType,
  isFromMapScreen: true,
  totalPages: 0,
  pageNumber: 1,
  radius: params.selectedRadiusOnMapScreen,
  ...applied(params.selectedOutletTypeFiltersFromMapScreen),
  kpi: takeOverKpi(
    {checkedLabels: []},
    {
      name: params.selectedKpiNameFromMapScreen,
      record: params.selectedKpiFiltersFromMapScreen,
      checkedLabels: params.checkedLabelsFromMapScreen,
    },
  ),
});

/** What goes back to the map, applied or not. */
function handOver({radius, rows, kpi}: Pick<Filters, 'radius' | 'rows' | 'kpi'>): MarketViewFilters {
  const {name, record, checkedLabels} = handOverKpi(kpi);
  return {
    selectedRadiusFromListScreen: radius ?? null,
    selectedOutletTypeFiltersFromListScreen: rows,
    selectedKpiNameFromListScreen: name,
    selectedKpiFiltersFromListScreen: record,
    checkedLabelsFromListScreen: checkedLabels,
  };
}

export function useListWithOutlets(params: OutletListParams) {
  const {currentLocation, kpiFiltersValueFromMap} = params;
  const [state, change, now] = useScreenState(takeOver(params, useAppState('fetchActorDropDownKey')));
  const merchantPageNumber = useAppState('merchantPageNumber');
  const loads = useLoads();
  const details = useOutletDetails('ListWithOutlets');

  // The back buttons find it there.
  const {radius, rows, kpi} = state;
  useEffect(() => dispatch.saveMVListScreenFilters(handOver({radius, rows, kpi})), [radius, rows, kpi]);

  const currentPage = () =>
    isMerchant(now().outletType) ? store.getState().merchantPageNumber : now().pageNumber;

  async function fetchPage(load: Load, wanted: number, searchText?: string) {
    const {outletType, radius, filterCheckedValue, kpi} = now();
    const forMerchants = isMerchant(outletType);
    const keys = searchText ? [] : filterCheckedValue;
    const search = {
      outletType,
      radius,
      keys,
      searchText,
      kpiFilters: listKpiFilters(kpi, kpiFiltersValueFromMap),
    };
    change({records: undefined});
    load.cover();
    const page = await loadPage(wanted, async pageNumber => {
      if (forMerchants) dispatch.saveMerchantPageNumber(pageNumber);
      else change({pageNumber});
      const ask = forMerchants ? callOutletListAPI : retailerListApiCall;
      const reply = await ask({...search, currentLocation, pageNumber}, load);
      if (reply) change({isFromMapScreen: false});
      else if (!forMerchants && !load.signal.aborted) change({pageNumber: 1});
      return reply && {entries: reply.actors, totalPage: reply.totalPage};
    });
    if (page) change({records: page.entries, totalPages: page.totalPages});
  }

  const showPage = (page: number, searchText?: string) =>
    loads.start(load => fetchPage(load, page, searchText));

  const showOutletType = () =>
    loads.start(async load => {
      load.cover();
      const config = await loadOutletConfig({outletType: now().outletType}, load);
      if (!config) return;
      const {isFromMapScreen, rows, kpi} = now();
      change(
        configure(now(), config, {keepsRows: isFromMapScreen && rows.length > 0, keepsKpi: !kpi.kpiData}),
      );
      if (config.firstRadius) await fetchPage(load, currentPage());
    });

  useOnFirstShow(showOutletType);

  function chooseOutletType({value: outletType, label}: Option) {
    const before = now();
    change({outletType, filterCheckedValue: [], ...(!isMerchant(outletType) && {pageNumber: 1})});
    dispatch.saveActorDropdownValue(label);
    dispatch.saveActorDropdownKey(outletType);
    track(EventConst.CLICK_MARKETVIEW_LIST_OUTLET_DROPDOWN_BUTTON);
    if (outletType === before.outletType) return;
    change({...noRows, records: undefined});
    details.close();
    if (before.isFromMapScreen) loads.stop();
    else void showOutletType();
  }

  const refresh = useDelayedRefresh(() => showPage(currentPage()));
  const search = useMerchantSearch(
    number => showPage(1, number),
    () => {
      // More than one are no result of a search.
      if ((now().records?.length ?? 0) <= 1) void showPage(currentPage());
    },
  );

  return {
    state,
    merchantPageNumber,
    details,
    refresh,
    search,
    chooseOutletType,
    changeFilters: (changes: Partial<Filters>) => change(changes),
    resetFilters: () => change(applied(withTicks(now().rows, []))),
    applyFilters() {
      change(applied(now().rows));
      void showPage(now().pageNumber);
    },
    showPage: (page: number) => void showPage(page),
    handleItemPress: (outlet: MarketViewActor) =>
      void details.open({outlet, outletType: now().outletType, currentLocation}),
    navigateToMap: () =>
      openRoute('MapWithOutlets', {
        isFromListScreen: true,
        isBackButtonClickedOnListScreen: false,
        ...handOver(now()),
      }),
  };
}
