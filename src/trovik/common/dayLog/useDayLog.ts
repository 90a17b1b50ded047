import {startOfMonth} from 'date-fns/startOfMonth';
import {subDays} from 'date-fns/subDays';
import {useState} from 'react';
import {useNewest} from '@/shared/hooks/useNewest';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {track} from '@/shared/track';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {AttendanceEntry} from '@/trovik/core/state/areas/visits';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {EventConst} from '@/trovik/texts/EventConst';
import {type DateRange, faultOfRange} from '../dates/dateRange';
import {CUSTOM, FIRST_DAYS_BACK} from '../dates/rangeTabs';
import {fetchDayLog, type LoggedPerson, type LogQuery, openSelfie} from './dayLogRequests';
import {nameDay} from './toEveryDay';

export interface DayLogEvents {
  shown: string;
  /** One event for each tab. */
  tabs: [string, string, string];
  /** Whether each turn of a date wheel is logged, not only its opening. */
  countsTurns?: boolean;
}

const PAGE_SIZE = 20;

export function useDayLog(person: LoggedPerson, events: DayLogEvents) {
  const [tab, setTab] = useState(0);
  /** The day of the last choice of a tab: the log may stay open past midnight. */
  const [today, setToday] = useState(() => new Date());
  const [chosen, setChosen] = useState<DateRange>();
  const range = chosen ?? {from: today, to: today};

  const beginLoad = useNewest();
  const [shown, setShown] = useState<LogQuery>();
  const stored = useAppState('viewAttendance');
  // Before the first reply the stored log may be another person's, or one that can't be rendered.
  const log = shown && stored?.data;

  /** Shows a new range only together with its log. If that fails, the old days keep their own dates above them. */
  const load = async (query: LogQuery, choice = chosen) => {
    const signal = beginLoad();
    const reply = await fetchDayLog(person, query, events.shown);
    if (!reply || signal.aborted) return;

    setChosen(choice);
    setShown(query);
    dispatch.fetchAttendanceLog(reply);
  };

  const select = (selected: number) => {
    dispatch.fetchAttendanceLog(null);
    setTab(selected);
    const now = new Date();
    setToday(now);
    if (selected === CUSTOM) void load({...(chosen ?? {from: now, to: now}), page: 0});
    else void load({from: selected === 0 ? subDays(now, FIRST_DAYS_BACK) : startOfMonth(now), to: now});
  };
  useOnFirstShow(() => select(0));

  const rows = log?.attendance ?? [];
  const page = shown?.page;
  return {
    tab,
    select: (selected: number) => {
      track(events.tabs[selected]);
      select(selected);
    },
    range,
    /** Keeps the old range if the new one can't have entries. */
    chooseRange: (next: DateRange) => {
      const fault = faultOfRange(next);
      if (fault) return onErrorHandler({message2: fault});
      void load({...next, page: 0}, next);
    },
    /** The page that is shown, counted from 1. */
    page: (page ?? 0) + 1,
    rows: page === undefined ? rows : rows.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE),
    pageCount: log?.totalPageCount ?? 0,
    showPage: (number: number) => void load({...range, page: number - 1}),
    open: ({dateTime, attendanceId, displayDate}: AttendanceEntry) => {
      if (dateTime) {
        void openSelfie(attendanceId, person.mobileNo);
        return;
      }
      const isToday = displayDate === nameDay(new Date());
      const message = isToday ? log?.attendViewAbsentPresentDayMsg : log?.attendViewAbsentOldDayMsg;
      if (message) onErrorHandler({message2: message});
      track(
        isToday
          ? EventConst.VIEW_STARTDAYREPORT_PRESENTDAY_ERROR
          : EventConst.VIEW_STARTDAYREPORT_PASTDAY_ERROR,
      );
    },
  };
}
