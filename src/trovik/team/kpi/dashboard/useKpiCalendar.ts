/*
 * Keeps the month that the calendar shows and fetches the values for it. Month and filters go into
 * one query, which `useAnswer` passes to `fetchCalendarData`; the fields of the answer are
 * returned next to the month and its setter.
 */
import {useState} from 'react';
import {track} from '@/shared/track';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {EventConst} from '@/trovik/texts/EventConst';
import {thisMonth} from '../../months';
import {useAnswer} from '../../useAnswer';
import type {Choices} from '../kpiFilters';
import {type CalendarQuery, fetchKpiCalendarView} from '../kpiRequests';

export interface CalendarSubject {
  /** The person found by the search. Missing: the user. */
  person?: KpiTeamMember;
  chosen: Choices;
  /** The filters have stopped changing. */
  isSettled: boolean;
}

/**
 * A request that was aborted or brought no values isn't tracked as a view.
 */
async function fetchCalendarData(query: CalendarQuery, signal: AbortSignal) {
  const calendar = await fetchKpiCalendarView(query, signal);
  if (calendar?.values && !signal.aborted) track(EventConst.TVK_V_KPI_CALENDARVIEW);
  return calendar;
}

export function useKpiCalendar({person, chosen, isSettled}: CalendarSubject) {
  const {category, circle, market, kpi, view} = chosen;
  const [shown, handleDateChange] = useState(thisMonth);
  // Without a query nothing is requested, so choices made in quick succession don't each cost a
  // call.
  const query = isSettled ? {person, category, circle, market, kpi, view, shown} : undefined;
  const {answer} = useAnswer(query, fetchCalendarData);
  return {shown, handleDateChange, ...answer};
}
