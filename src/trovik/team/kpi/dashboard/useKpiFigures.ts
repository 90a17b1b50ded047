/*
 * Loads the KPI figures of a person or an outlet and handles the presses on them. Once the filters
 * have settled, `useAnswer` fetches the figures, and after that the groups of the team are
 * requested through `useHierarchy`. A press on a KPI card stores the figures and opens that KPI's
 * details; a press on a member opens that person.
 */
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {checkUserType} from '@/trovik/core/roles';
import type {KpiPerformanceRow, KpiTeamMember} from '@/trovik/core/state/areas/team';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {useAnswer} from '../../useAnswer';
import {fetchFigures, storeFigures} from '../fetchFigures';
import {fetchObsStaticConfigApi} from '../kpiRequests';
import {keepOwnCircle, openPerson} from '../openPerson';
import {useHierarchy} from './useHierarchy';
import type {KpiFilters} from './useKpiFilters';

export interface FiguresSubject {
  /** Their `person` doesn't change as long as the component exists. */
  filters: KpiFilters;
  isObsData: boolean;
  /** The filters have stopped changing. */
  isSettled: boolean;
}

export function useKpiFigures({filters: {person, offers, chosen}, isObsData, isSettled}: FiguresSubject) {
  const {category, circle, market, metrics} = chosen;
  const user = useAppState('userDetails');
  const life = useLifetime();
  // Without a chosen person, the user is the lead of the team.
  const hierarchy = useHierarchy(person ?? {userNo: user?.mobileNo, userType: user?.promoterType});

  // The bank has no KPIs for this role yet, but knows its team.
  const isComingSoon = checkUserType(person?.userType);
  // An empty category holds back only a person's KPIs: outlets and the role without KPIs go ahead
  // with it.
  const canAsk = isSettled && (isComingSoon || isObsData || category !== '');
  const {answer: figures, hasFailed} = useAnswer(
    canAsk ? {person, category, circle, market} : undefined,
    async (scope, signal) => {
      const answer = isComingSoon ? undefined : await fetchFigures(scope, isObsData, signal);
      // Runs even if there are no figures, since the team doesn't depend on them. Each change of
      // the filters calls it again, but `getUserGroups` returns at once when a listing exists.
      if (!signal.aborted) void hierarchy.getUserGroups();
      return answer;
    },
  );
  // Figures that are still missing don't count as empty, since `undefined === 0` is false.
  const hasNoData = hasFailed || (figures?.rows.length === 0 && !figures.isNotFound);

  // The details list a KPI by team member, and a promoter has no team.
  const hasDetails = isObsData || user?.promoterType !== CommonConst.PR;
  const onClickKpiCard = (kpiCardDetails: KpiPerformanceRow) => {
    track(EventConst.TVK_C_KPI_KPICARD_BUTTON);
    if (!hasDetails || !figures) return;
    // Has to come before the route opens: the details take the KPIs for their chooser from the
    // store.
    storeFigures(figures, isObsData);
    openRoute('KpiCardDetails', {
      kpiCardDetails,
      offers,
      initial: {category, circle, market, metrics},
      timeStamp: figures.lastUpdate,
      isObsData,
    });
    track(EventConst.TVK_V_KPI_KPIVIEW);
  };

  // A retailer needs the static configuration first; if it is missing, or the component is gone by
  // then, nothing opens. Other members open at once.
  const handleCardPress = useSingleRun(async (member: KpiTeamMember) => {
    track(EventConst.TVK_C_KPI_TEAM_BUTTON);
    keepOwnCircle(circle);
    // `useKpiFilters` reads another person's circle from `circle`, so the member's `circleName` is
    // put there.
    const opened = {...member, circle: member.circleName};
    if (member.userType !== CommonConst.RET) return openPerson(opened);
    const obsStaticData = await fetchObsStaticConfigApi();
    if (obsStaticData && !life.aborted) openPerson(opened, obsStaticData);
  });

  return {
    figures,
    noDataText: isComingSoon ? CommonConst.KPI_ERROR_MESSAGE1 : hasNoData && CommonConst.KPI_ERROR_MESSAGE2,
    hasDetails,
    onClickKpiCard,
    hierarchy,
    handleCardPress,
  };
}
