/*
 * Ties each tab of the team's task list to its label, its count field, its picture and the event
 * tracked when it is chosen. Code that needs one of these looks it up by tab, so the tabs'
 * differences stay in this one table. getTaskCount goes from the tab to the name of its count
 * field, and from there to the number in the given counts.
 */
import type {PictureName} from '@/trovik/assets/pictures';
import type {TaskCounts, TaskTab} from '@/trovik/core/state/areas/team';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';

/**
 * What one tab needs in order to be shown, counted and tracked. The texts come from constants, so
 * the table itself holds no wording.
 */
interface Tab {
  name: string;
  /**
   * Being a key of TaskCounts, a misspelled field name fails to compile instead of quietly
   * counting as 0.
   */
  count: keyof TaskCounts;
  /** The label of the count on a category's card, beside `picture`. */
  countName: string;
  picture: PictureName;
  /**
   * Sent by selectTab in useTaskCategories before the store takes over the new tab.
   */
  event: string;
}

/**
 * The Record type demands an entry for each TaskTab, so a tab added to that type doesn't compile
 * until it is described here.
 */
export const taskTabs: Record<TaskTab, Tab> = {
  all: {
    name: text.ALL_C,
    count: 'totalCount',
    countName: text.TOTALTASKS,
    picture: 'allTasks',
    event: EventConst.TVK_C_TM_ALLTAB_BUTTON,
  },
  pending: {
    name: text.PENDING_C,
    count: 'pendingCount',
    countName: text.PENDING_C,
    picture: 'pendingTasks',
    event: EventConst.TVK_C_TM_PENDINGTAB_BUTTON,
  },
  completed: {
    name: text.COMPLETED_C,
    count: 'completedCount',
    countName: text.COMPLETED_C,
    picture: 'completedTasks',
    event: EventConst.TVK_C_TM_COMPLETEDTAB_BUTTON,
  },
};

/**
 * A count that is missing or null reads as 0. With {pendingCount: 3}, 'pending' gives 3 and
 * 'completed' gives 0, so callers can compare or show the result without a check of their own.
 */
export const getTaskCount = (counts: TaskCounts, tab: TaskTab) => counts[taskTabs[tab].count] ?? 0;
