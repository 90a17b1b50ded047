import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {KpiTeamMember, ObsStaticConfig} from '@/trovik/core/state/areas/team';
import {dispatch, store} from '@/trovik/core/state/store';

/** Call this before another person's figures open: the user's own figures return to this circle. */
export function keepOwnCircle(circle: string): void {
  if (!store.getState().kpiFilterResponse.kpiUserInfo) dispatch.saveOldSelectedCircle(circle);
}

/** Shows a card's person on the dashboard. With the settings for outlets, it shows that retailer's outlet. */
export function openPerson(kpiUserInfo: KpiTeamMember, obsStaticData?: ObsStaticConfig): void {
  const screenName = 'KpiSearchResult';
  const context = store.getState().kpiFilterResponse;
  dispatch.saveKpiFilterResponse({
    ...context,
    kpiUserInfo,
    obsStaticData,
    screenName,
    screenType: 'cardClick',
  });
  openRoute('KpiDashboard', obsStaticData ? {screenName, isObsData: true} : {screenName});
}
