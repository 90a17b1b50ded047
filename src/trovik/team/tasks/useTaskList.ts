/*
 * Loads the tasks of one category and holds what the user does with its filter and sort chips. The
 * route's parameters form the query that useAnswer sends; the list that comes back is then
 * filtered and sorted locally by visibleTasks, so a chip never causes a request. Choices are
 * collected in a map by chip, and their order matters to the sorting. Opening a chip, choosing an
 * option and clearing a chip just change local state, from which the next render derives the
 * visible tasks.
 */
import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {getRetailerOutletDetails} from '@/trovik/common/outlet/retailers';
import {logFirebaseEvent} from '@/trovik/core/logFirebaseEvent';
import type {RouteParameters} from '@/trovik/core/navigation/routeTypes';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {useAnswer} from '../useAnswer';
import {
  fetchTaskDetailList,
  type TaskCategoryFilter,
  type TaskFilterOption,
  type TaskItem,
  type TaskQuery,
} from './taskRequests';
import {isSort, type TaskChipChoice, visibleTasks} from './visibleTasks';

/**
 * The ask function for useAnswer. An undefined list is passed on as it is, since useAnswer takes
 * that for a failure.
 */
async function getMyTaskDetailList(query: TaskQuery, signal: AbortSignal) {
  const list = await fetchTaskDetailList(query);
  // The signal is aborted once the query changes or the screen goes away, so a list that nobody
  // sees any more isn't tracked as viewed.
  if (list && !signal.aborted) track(EventConst.TVK_V_TM_OUTLETLIST_VIEW);
  return list;
}

/**
 * Until a list has arrived, and also after a failed request, both chips and tasks are undefined.
 * An empty array of tasks therefore means that the list came but nothing is in it or passes the
 * choices.
 */
export function useTaskList({monthyear, taskCategoryKey, tabType}: RouteParameters['TaskManagementDetails']) {
  // The query object is new on each render, which is harmless because useAnswer compares queries
  // by their JSON.
  const {answer: list} = useAnswer(
    {selectedMonth: monthyear, taskCategory: taskCategoryKey, taskStatus: tabType},
    getMyTaskDetailList,
  );
  /** Keyed by chip, in the order of first use, since the last sort decides. A key that is set again keeps its place. */
  const [choices, setChoices] = useState(new Map<string, TaskChipChoice>());
  // Follows the sort chips alone. It doesn't affect the order of the tasks, which visibleTasks
  // takes from the choices.
  const [lastSortValue, setLastSortValue] = useState<TaskFilterOption['value']>(CommonConst.OLDTORECENT);
  // The chip whose options are being shown, or undefined if none is open.
  const [opened, setOpened] = useState<TaskCategoryFilter>();

  // The promise lasts until getRetailerOutletDetails has ended, so the hook around it can tell how
  // long a run takes.
  const onClickInTask = useSingleRun(async ({taskContent}: TaskItem) => {
    // The key is compared exactly here, whereas visibleTasks ignores the case of keys. A task
    // without content or without this field gives undefined.
    const number = taskContent?.find(({key}) => key === CommonConst.RETAILERMSISDN)?.value;
    // A field's value may be a number, a text or a flag, hence the conversion. A task without a
    // number does nothing when pressed.
    if (number) await getRetailerOutletDetails(String(number), CommonConst.TASTMANAGEMENTDETAILS);
  });

  return {
    chips: list?.chips,
    tasks: list && visibleTasks(list.tasks, [...choices.values()]),
    choices,
    opened,
    lastSortValue,
    // The event's name joins the category's key and the chip's label with an underscore, so it is
    // logged only if both are there. The chip opens in either case.
    open: (chip: TaskCategoryFilter) => {
      if (taskCategoryKey && chip.label) logFirebaseEvent(`${taskCategoryKey}_${chip.label}`);
      setOpened(chip);
    },
    close: () => setOpened(undefined),
    // Stores the choice and closes the chip in one step; there is no separate confirmation.
    onSelectOption: (chip: TaskCategoryFilter, option: TaskFilterOption) => {
      if (isSort(chip)) setLastSortValue(option.value);
      // A copy, because React compares state by identity and would not render again for the same
      // map changed in place. With sorts A and then B chosen, a new option for A leaves B as the
      // main order.
      setChoices(new Map(choices).set(chip.key, {chip, option}));
      setOpened(undefined);
    },
    // Removes the chip's key altogether, so its place is lost too. With sorts A and then B,
    // clearing A and choosing it again puts it after B, and A becomes the main order.
    clear: (chip: TaskCategoryFilter) =>
      setChoices(new Map([...choices].filter(([key]) => key !== chip.key))),
    onClickInTask,
  };
}
