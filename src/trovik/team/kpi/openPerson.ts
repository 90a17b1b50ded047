import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {KpiTeamMember, ObsStaticConfig} from '@/trovik/core/state/areas/team';
import {dispatch, store} from '@/trovik/core/state/store';

/** Before the user leaves their own figures: they return to this circle. */
export function keepOwnCircle(circle: string): void {
  if (!store.getState().kpiFilterResponse.kpiUserInfo) dispatch.saveOldSelectedCircle(circle);
}

/** Turns the dashboard to the person of a card; with the settings for outlets, to that retailer's outlet. */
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
