import {useState} from 'react';
import {track} from '@/shared/track';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {EventConst} from '@/trovik/texts/EventConst';
import {thisMonth} from '../../calendar/months';
import {useAnswer} from '../../useAnswer';
import type {Choices} from '../kpiFilters';
import {type CalendarQuestion, fetchKpiCalendarView} from '../kpiRequests';

export interface CalendarSubject {
  /** Somebody who was found by the search, in place of the user. */
  person?: KpiTeamMember;
  chosen: Choices;
  /** The filters have stopped changing. */
  isSettled: boolean;
}

async function fetchCalendarData(question: CalendarQuestion, signal: AbortSignal) {
  const calendar = await fetchKpiCalendarView(question, signal);
  if (calendar?.values && !signal.aborted) track(EventConst.TVK_V_KPI_CALENDARVIEW);
  return calendar;
}

export function useKpiCalendar({person, chosen, isSettled}: CalendarSubject) {
  const {category, circle, market, kpi, view} = chosen;
  const [shown, handleDateChange] = useState(thisMonth);
  const question = isSettled ? {person, category, circle, market, kpi, view, shown} : undefined;
  const {answer} = useAnswer(question, fetchCalendarData);
  return {shown, handleDateChange, ...answer};
}
