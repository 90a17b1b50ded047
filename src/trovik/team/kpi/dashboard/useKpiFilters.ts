/*
 * Holds the dashboard's filter choices and derives from them what is shown and requested. The
 * settings in the store supply the offers and defaults, and `stored` keeps what was chosen.
 * Changes from outside are found during rendering by comparing `now` with `before`, and go through
 * `choose` like the user's own. The resulting `chosen` is `stored` with another person's circle
 * and a default KPI filled in.
 */
import {useState} from 'react';
import {shallowEqual} from 'react-redux';
import type {KpiFilterResponse, KpiRetainFilter, KpiTeamMember} from '@/trovik/core/state/areas/team';
import {useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {type Choices, findIgnoringCase, getBaseKPINamesLists, offersOf} from '../kpiFilters';

/** What other screens and the header can change while the dashboard is open. */
interface OutsideState {
  person: KpiTeamMember | null | undefined;
  retained: KpiRetainFilter | null;
  isObsData: boolean;
  isCalendar: boolean;
}

/**
 * With no names at all this gives an empty string, for which `useKpiFigures` doesn't request a
 * person's KPIs.
 */
const firstCategory = (names: string[]) =>
  findIgnoringCase(names, CommonConst.THROUGHPUT_KEY) ?? names[0] ?? '';

/**
 * A default market or view is used only if the offers have any to choose from; otherwise the
 * filter stays empty.
 */
function defaultsOf(settings: KpiFilterResponse, isObsData: boolean): Choices {
  const {markets, views} = settings.kpiStaticConfigData;
  const offers = offersOf(settings, isObsData);
  return {
    circle: findIgnoringCase(offers.circle, CommonConst.ALL_KEY) ?? offers.circle[0],
    category: firstCategory(offers.category),
    market: offers.market.length > 0 ? (markets?.defaultmarket ?? '') : '',
    view: offers.view.length > 0 ? (views?.defaultview ?? '') : '',
    metrics: [],
    kpi: '',
  };
}

/** Heads of hubs and clusters have more than one circle. */
const circleOf = ({userType, circle = ''}: KpiTeamMember) =>
  userType === CommonConst.HH || userType === CommonConst.CH ? CommonConst.ALL_LABEL : circle;

/**
 * The dashboard's filters. The only circle that it stores is the user's own. Another person's circle is read from that
 * person, so the order in which the changes arrive doesn't matter.
 */
export function useKpiFilters(isObsData: boolean, isCalendar: boolean) {
  const settings = useAppState('kpiFilterResponse');
  const retained = useAppState('kpiRetainFilter');
  const oldSelectedCircle = useAppState('oldSelectedCircle');
  const person = settings.kpiUserInfo;
  const offers = offersOf(settings, isObsData);
  const defaults = defaultsOf(settings, isObsData);

  // The defaults count for the first render only: settings that arrive later don't replace what is
  // stored.
  const [stored, setStored] = useState(defaults);
  // A new category clears the KPI, which belonged to the old one. A `kpi` in the same change would
  // still win, because `change` is spread last.
  const choose = (change: Partial<Choices>) =>
    setStored(former => ({...former, ...('category' in change && {kpi: ''}), ...change}));

  const now: OutsideState = {person, retained, isObsData, isCalendar};
  const [before, setBefore] = useState(now);
  // Setting state here makes React render again at once, before the children are drawn with
  // outdated filters. Without `setBefore` the comparison would fail on each pass and the rendering
  // would never end.
  if (!shallowEqual(before, now)) {
    setBefore(now);
    if (retained && retained !== before.retained) {
      choose({category: retained.category, metrics: retained.metric, market: retained.market});
    }
    if (isObsData !== before.isObsData) {
      choose({
        category: defaults.category,
        metrics: stored.metrics.filter(name => offers.metrics.includes(name)),
      });
    }
    // Only `null` following a person brings the circle back; `undefined` leaves it alone.
    if (person === null && before.person && oldSelectedCircle) choose({circle: oldSelectedCircle});
    if (isCalendar && !before.isCalendar) choose({view: defaults.view});
  }

  const kpis = getBaseKPINamesLists(settings.kpiConfigData, stored.category);
  // An empty `kpi` stands for the first of the category: with the KPIs A and B, '' becomes A,
  // while a stored B stays.
  const chosen: Choices = {
    ...stored,
    circle: person ? circleOf(person) : stored.circle,
    kpi: stored.kpi || (kpis[0] ?? ''),
  };
  return {person, offers: {...offers, kpi: kpis}, chosen, choose};
}

export type KpiFilters = ReturnType<typeof useKpiFilters>;
