/*
 * Drives the overview of task categories for one month. On mount it resets the tab and loads the
 * present month; showMonth loads another one, and an answer counts only while its request is still
 * the current one. The counts and the chosen tab live in the app's store and so outlast the
 * screen, while the shown month is local to it. The categories are derived anew on each render
 * from the stored counts and the tab, so changing the tab needs no request. Choosing a category
 * opens the details route with the month and the tab shown at that moment.
 */
import {useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {useNewest} from '@/shared/hooks/useNewest';
import {track} from '@/shared/track';
import {logFirebaseEvent} from '@/trovik/core/logFirebaseEvent';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {TaskCategorySummary, TaskTab} from '@/trovik/core/state/areas/team';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {type Month, months, monthsBetween, thisMonth} from '../months';
import {fetchTaskCategorys, getMonthYear} from './taskRequests';
import {getTaskCount, taskTabs} from './taskTabs';

export function useTaskCategories() {
  // This and the tab come from the store, so on mount they may still hold what an earlier visit
  // left there.
  const dashboard = useAppState('allTasks');
  const tab = useAppState('selectedTaskTab');
  // Passing the function itself makes React call it for the initial state and keep the result. The
  // title and the first load thus use the same month, even if the calendar moves on while the
  // screen is open.
  const [present] = useState(thisMonth);
  const [month, setMonth] = useState(present);
  // A ref, since nothing on the screen depends on it directly. It tells whether this mount has
  // shown an answer yet, which decides what a failure does to the stored counts.
  const hasLoaded = useRef(false);
  const beginLoad = useNewest();

  /** The month's name and its counts change together: if a month fails to load, the former one stays. */
  const showMonth = async (chosen: Month) => {
    // Taken before the request starts, so that the answer can be checked against it afterwards.
    const signal = beginLoad();
    // The request isn't given the signal: a superseded one runs to its end, and just its answer is
    // dropped.
    const answer = await fetchTaskCategorys(getMonthYear(chosen));
    // Must stand before any state is touched. Without it, a slow answer for March could arrive
    // after the one for April and replace it.
    if (signal.aborted) return;
    if (answer) {
      // From now on a failed load leaves the stored counts alone, because they belong to the month
      // that is shown.
      hasLoaded.current = true;
      setMonth(chosen);
      dispatch.setTaskData(answer);
      // Tracked for each month that loads and is still wanted, not just for the first one; a
      // failed load sends nothing.
      track(EventConst.TVK_V_TM_TASK_VIEW);
    } else if (!hasLoaded.current) {
      // Tasks from an earlier visit may belong to another month.
      dispatch.setTaskData({});
    }
  };

  // As an effect event it can use the current showMonth without being a dependency, so the effect
  // below needs no list of them and doesn't load again on each render.
  const getMyTaskData = useEffectEvent(() => {
    // Comes before the load, so the tab is already reset while the request is under way.
    dispatch.setSelectedTab('all');
    void showMonth(present);
  });
  // A layout effect: otherwise the first frame would show the tab of an earlier visit.
  useLayoutEffect(() => getMyTaskData(), []);

  // The title turns month.month into an index by taking 1 away, so months are counted from 1:
  // month 3 reads months[2]. The categories leave out those whose count for the tab is 0 or
  // missing, and are an empty list as long as the store holds no taskCategoryInfo.
  return {
    month,
    title:
      monthsBetween(month, present) === 0
        ? CommonConst.THISMONTH
        : `${months[month.month - 1]} ${month.year}`,
    showMonth,
    dashboard,
    tab,
    // Changes no more than the stored tab. The next render filters the counts already at hand by
    // the new tab's field.
    selectTab: (chosen: TaskTab) => {
      track(taskTabs[chosen].event);
      dispatch.setSelectedTab(chosen);
    },
    categories: dashboard.taskCategoryInfo?.filter(category => getTaskCount(category, tab) > 0) ?? [],
    // Passes on the month whose counts are shown, not one that is still loading, so the details
    // match the card that was pressed. In useTaskList the tab becomes the taskStatus of the query
    // and taskCategoryKey its taskCategory.
    onClickTask: ({taskCategory, taskCategoryType, taskCategoryKey}: TaskCategorySummary) => {
      logFirebaseEvent(taskCategory);
      openRoute('TaskManagementDetails', {
        category: taskCategory,
        tabType: tab,
        taskCategoryType,
        taskCategoryKey,
        monthyear: getMonthYear(month),
      });
    },
  };
}
