/*
 * Runs the details of one KPI: which KPI is selected, under which filters, and the rows below it.
 * There are two stages. A new category first loads its figures, stores them and selects a KPI from
 * them; then `useAnswer` fetches the rows for that KPI and scope. Choosing another KPI of the same
 * category goes straight to the second stage. A press on a row retains the filters and opens that
 * person.
 */
import {useState} from 'react';
import {useNewest} from '@/shared/hooks/useNewest';
import {track} from '@/shared/track';
import type {RouteParameters} from '@/trovik/core/navigation/routeTypes';
import type {KpiPerformanceRow} from '@/trovik/core/state/areas/team';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {useAnswer} from '../../useAnswer';
import {fetchFigures, storeFigures} from '../fetchFigures';
import type {Choices} from '../kpiFilters';
import {type Figures, fetchDirectReporteeKpiApi, outletwiseOBSDataApi} from '../kpiRequests';
import {keepOwnCircle, openPerson} from '../openPerson';

/** The chosen KPI, and whether the KPIs of its category are loaded: the list waits for them. */
interface Selection {
  kpi?: KpiPerformanceRow;
  isLoaded: boolean;
  /**
   * Set when the category's figures failed or were empty. As soon as `rows` exist, their number
   * decides instead.
   */
  hasNoData?: boolean;
}

/**
 * For outlets the category is on the reply, for persons on each row. Rows without a name are
 * passed over, because the list is requested by that name.
 */
function firstKpiOf({rows, reply}: Figures, category: string, isObsData: boolean) {
  return rows.find(row =>
    isObsData
      ? row.baseKpiName && reply.baseKpiCategoryName === category
      : row.displayKpiName && row.baseKpiCategoryName === category,
  );
}

export function useKpiCardDetails({kpiCardDetails, initial, isObsData}: RouteParameters['KpiCardDetails']) {
  // Kept from the start: opening a person from here changes the store's person while this screen is still closing.
  const [person] = useState(useAppState('kpiFilterResponse').kpiUserInfo);
  const outlets = useAppState('fetchRetHeirarchyList');
  const kpisOfPerson = useAppState('fetchKpiDashboardResponse')?.userPerformaceFetchDTOList;
  const kpisOfOutlet = useAppState('fetchObsResponse')?.outletSummaryKpiDataList;
  const [chosen, setChosen] = useState(initial);
  // The KPI that was pressed on the dashboard counts as loaded, so its rows are requested at once,
  // without fetching the category again.
  const [selection, select] = useState<Selection>({kpi: kpiCardDetails, isLoaded: true});
  const beginCategory = useNewest();

  const {category, circle, market, metrics} = chosen;
  const {kpi} = selection;
  const scope = {person, category, circle, market};
  // Outlets are looked up by the base name, persons by the displayed one; `firstKpiOf` checks the
  // same two fields.
  const kpiName = isObsData ? kpi?.baseKpiName : kpi?.displayKpiName;
  const {answer: rows} = useAnswer(selection.isLoaded ? {scope, kpiName} : undefined, (_, signal) =>
    isObsData
      ? outletwiseOBSDataApi(outlets ?? [], category, kpiName)
      : fetchDirectReporteeKpiApi(scope, kpiName, signal),
  );

  const loadCategory = async ({category, circle, market}: typeof chosen) => {
    const signal = beginCategory();
    // Drops the old KPI at once, so that no rows are requested for it under the new category.
    select({isLoaded: false});
    const figures = await fetchFigures({person, category, circle, market}, isObsData, signal);
    // A newer category has taken over, or the answer is marked `isNotFound`: the selection stays
    // unloaded and without a message.
    if (signal.aborted || figures?.isNotFound) return;
    if (!figures) return select({isLoaded: false, hasNoData: true});
    // Stored before the selection, because `kpis` for the chooser come from the store and should
    // match the new KPI.
    storeFigures(figures, isObsData);
    select({
      kpi: firstKpiOf(figures, category, isObsData),
      isLoaded: true,
      hasNoData: figures.rows.length === 0,
    });
  };

  return {
    kpi,
    kpis: (isObsData ? kpisOfOutlet : kpisOfPerson) ?? [],
    chooseKpi: (row: KpiPerformanceRow) => select({kpi: row, isLoaded: true}),
    chosen,
    // `setChosen` takes effect in the next render, so `loadCategory` gets `next`, not `chosen`. If
    // the category is loaded, a new circle or market merely changes `scope`, which makes a new
    // query for the rows.
    choose: (change: Partial<Choices>) => {
      const next = {...chosen, ...change};
      setChosen(next);
      if (change.circle) dispatch.saveOldSelectedCircle(change.circle);
      // A category that isn't loaded yet is requested again with each change, except a change of the columns.
      if (change.category || (!selection.isLoaded && !change.metrics)) void loadCategory(next);
    },
    rows,
    hasNoData: rows ? rows.length === 0 : !!selection.hasNoData,
    onClickKpiCard: (row: KpiPerformanceRow) => {
      // Without a number the service would answer with the user's own figures.
      if (!row.userNo) return;
      track(EventConst.TVK_C_KPI_TEAM_BUTTON);
      keepOwnCircle(circle);
      // `useKpiFilters` takes category, columns and market from the retained filter, so the
      // dashboard can show the person with the choices made here.
      dispatch.saveKpiRetainFilter({category, metric: metrics, market, kpi: kpi?.displayKpiName});
      openPerson(row);
    },
  };
}
