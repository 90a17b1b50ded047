import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {track} from '@/shared/track';
import type {DateRange} from '@/trovik/common/dates/dateRange';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {type ActivityFilter, activityFilters} from './activityFilters';
import {type Choice, fetchKPIActivity, type UserActivity} from './activityRequests';

interface Timeline {
  /** The choice for which the entries were loaded. Later pages are loaded for the same one. */
  choice: Choice;
  entries: UserActivity[];
  page: number;
  pageCount: number;
}

function choose(filter: ActivityFilter): Choice {
  const today = new Date();
  const range = activityFilters.find(({value}) => value === filter)?.range?.(today);
  return {filter, ...(range ?? {from: today, to: today})};
}

export function useMyActivity() {
  // The header shows a new choice at once. The entries change only when they have been loaded for it.
  const [choice, setChoice] = useState(() => choose('today'));
  const [timeline, setTimeline] = useState<Timeline>({choice, entries: [], page: 1, pageCount: 0});
  const [isFilterShown, showFilter] = useState(false);

  /** If loading fails for a new choice, the header returns to the choice whose entries are still shown. */
  const load = async (wanted: Choice, page: number) => {
    const reply = await fetchKPIActivity(wanted, page);
    if (!reply || 'notFound' in reply) {
      if (reply) onErrorHandler({message2: reply.notFound});
      if (page === 1) setChoice(timeline.choice);
      else if (reply) setTimeline(before => ({...before, page}));
      return;
    }
    const {entries, isEmpty, pageCount} = reply;
    if (page === 1 && isEmpty) onErrorHandler({message2: CommonConst.NO_RECORDS_FOUND});
    setTimeline(before => ({
      choice: wanted,
      entries: page === 1 ? entries : [...before.entries, ...entries],
      page,
      pageCount,
    }));
  };

  useOnFirstShow(() => load(choice, 1));

  return {
    choice,
    entries: timeline.entries,
    loadMore: () => {
      const {choice: shown, page, pageCount} = timeline;
      // One page more than the bank reported, since there may be new entries meanwhile.
      if (shown.filter !== 'today' && pageCount > 1 && page <= pageCount) void load(shown, page + 1);
    },
    isFilterShown,
    openFilter: () => {
      track(EventConst.CLICK_MY_ACTIVITIES_CHANGE_BUTTON);
      showFilter(true);
    },
    /** Undoes a choice for which nothing was loaded. */
    closeFilter: () => {
      showFilter(false);
      setChoice(timeline.choice);
    },
    onFilterSelected: (filter: ActivityFilter, range?: DateRange) => setChoice({...choose(filter), ...range}),
    applyFilter: () => {
      showFilter(false);
      // The days are computed again, as the screen may have been open since yesterday. Days that the user chose stay.
      const wanted = choice.filter === 'customDate' ? choice : choose(choice.filter);
      setChoice(wanted);
      void load(wanted, 1);
    },
  };
}
