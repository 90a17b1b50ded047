import {useEffect} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useScreenState} from '@/shared/hooks/useScreenState';
import {track} from '@/shared/track';
import type {Option} from '@/shared/ui/OptionList';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {MarketViewFilters} from '@/trovik/core/state/areas/marketView';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {handOverKpi, listKpiFilters, takeOverKpi} from '../filters/kpiChoice';
import {applied, configure, type Filters, noRows, withTicks} from '../filters/searchFilters';
import {loadOutletConfig} from '../loadOutletConfig';
import {loadPage} from '../loadPage';
import {callOutletListAPI, retailerListApiCall} from '../marketViewRequests';
import {useOutletDetails} from '../outlet/useOutletDetails';
import {isMerchant} from '../outletTypes';
import type {OutletListParams} from '../parameters';
import type {MarketViewActor} from '../records';
import {type Load, useLoads} from '../useLoads';
import {useDelayedRefresh} from './useDelayedRefresh';
import {useMerchantSearch} from './useMerchantSearch';

interface ListState extends Filters {
  outletType?: string;
  /** True until the first reply of the list. Meanwhile the map's rows stay, and another outlet type loads nothing. */
  isFromMapScreen: boolean;
  /** Missing until a page is loaded. */
  records?: MarketViewActor[];
  totalPages: number;
  /** The current page. That of the merchants is in the store instead. */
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

/** The filters that go back to the map, whether applied or not. */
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
  const [state, change, latest] = useScreenState(takeOver(params, useAppState('fetchActorDropDownKey')));
  const merchantPageNumber = useAppState('merchantPageNumber');
  const loads = useLoads();
  const {open: openOutlet, outletSheet} = useOutletDetails('ListWithOutlets');

  // After the back button, the map reads them from the store.
  const {radius, rows, kpi} = state;
  useEffect(() => dispatch.saveMVListScreenFilters(handOver({radius, rows, kpi})), [radius, rows, kpi]);

  const currentPage = () =>
    isMerchant(latest().outletType) ? store.getState().merchantPageNumber : latest().pageNumber;

  async function fetchPage({signal, showLoader}: Load, wanted: number, searchText?: string) {
    const {outletType, radius, filterCheckedValue, kpi} = latest();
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
    showLoader();
    const page = await loadPage(wanted, async pageNumber => {
      if (forMerchants) dispatch.saveMerchantPageNumber(pageNumber);
      else change({pageNumber});
      const ask = forMerchants ? callOutletListAPI : retailerListApiCall;
      const reply = await ask({...search, currentLocation, pageNumber}, signal);
      if (reply) change({isFromMapScreen: false});
      else if (!forMerchants && !signal.aborted) change({pageNumber: 1});
      return reply && {entries: reply.actors, totalPage: reply.totalPage};
    });
    if (page) change({records: page.entries, totalPages: page.totalPages});
  }

  const showPage = (page: number, searchText?: string) =>
    loads.start(load => fetchPage(load, page, searchText));

  const showOutletType = () =>
    loads.start(async load => {
      load.showLoader();
      const config = await loadOutletConfig({outletType: latest().outletType}, load.signal);
      if (!config) return;
      const {isFromMapScreen, rows, kpi} = latest();
      change(
        configure(latest(), config, {keepsRows: isFromMapScreen && rows.length > 0, keepsKpi: !kpi.kpiData}),
      );
      if (config.firstRadius) await fetchPage(load, currentPage());
    });

  useOnFirstShow(showOutletType);

  function chooseOutletType({value: outletType, label}: Option) {
    const before = latest();
    change({outletType, filterCheckedValue: [], ...(!isMerchant(outletType) && {pageNumber: 1})});
    dispatch.saveActorDropdownValue(label);
    dispatch.saveActorDropdownKey(outletType);
    track(EventConst.CLICK_MARKETVIEW_LIST_OUTLET_DROPDOWN_BUTTON);
    if (outletType === before.outletType) return;
    change({...noRows, records: undefined});
    outletSheet.onClose();
    if (before.isFromMapScreen) loads.stop();
    else void showOutletType();
  }

  const refresh = useDelayedRefresh(() => showPage(currentPage()));
  const search = useMerchantSearch(
    number => showPage(1, number),
    () => {
      // A search finds one outlet at most. If there are more, the whole list is shown already.
      if ((latest().records?.length ?? 0) <= 1) void showPage(currentPage());
    },
  );

  return {
    state,
    merchantPageNumber,
    outletSheet,
    refresh,
    search,
    chooseOutletType,
    change,
    resetFilters: () => change(applied(withTicks(latest().rows, []))),
    applyFilters() {
      change(applied(latest().rows));
      void showPage(latest().pageNumber);
    },
    showPage,
    handleItemPress: (outlet: MarketViewActor) =>
      void openOutlet({outlet, outletType: latest().outletType, currentLocation}),
    navigateToMap: () =>
      openRoute('MapWithOutlets', {
        isFromListScreen: true,
        isBackButtonClickedOnListScreen: false,
        ...handOver(latest()),
      }),
  };
}
