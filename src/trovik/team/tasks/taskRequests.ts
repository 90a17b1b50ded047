// The requests of the task screens. Each returns nothing after a failure, of which the user has been told.
import {twoDigits} from '@/shared/twoDigits';
import {listOf, type ServiceResponse} from '@/trovik/core/requests/replies';
import type {TaskDashboard, TaskTab} from '@/trovik/core/state/areas/team';
import {callTeamService} from '../callTeamService';
import type {Month} from '../months';

export type TaskValue = string | number | boolean;

export interface TaskField {
  key?: string;
  label?: string;
  value?: TaskValue | null;
  color?: string;
}

export interface TaskStatusChip {
  value?: string;
  color?: string;
  backgroundColor?: string;
}

/** A task as the service lays it out. */
export interface TaskItem {
  taskHeaders?: {
    taskHeading?: TaskField;
    HeadersDes?: string;
    taskSubHeading?: TaskField[];
    buttonStatus?: TaskStatusChip[] | null;
  };
  /** What the chips filter and sort by. */
  taskContent?: TaskField[];
  taskFooters?: {
    taskDescription?: TaskField & {extradis?: string};
    buttonStatus?: TaskStatusChip[] | null;
    mapDescription?: {
      locationDescription?: TaskField;
      locationConfig?: {lat?: number | string; lon?: number | string; label?: string; color?: string};
    };
  };
}

export interface TaskFilterOption {
  label: string;
  /** What a task must have; for a sort chip, the direction. */
  value?: TaskValue | null;
  /** What a sort chip shows once this option is chosen. */
  sortValue?: string;
}

export interface TaskCategoryFilter {
  key: string;
  label?: string;
  /** "sort", or anything else for a filter. */
  type?: string;
  /** How a sort compares: "date", "number" or "string". */
  filterType?: string;
  options?: TaskFilterOption[];
}

/** For example "2025-03". */
export const getMonthYear = ({year, month}: Month) => `${year}-${twoDigits(month)}`;

export const fetchTaskCategorys = (selectedMonth: string) =>
  callTeamService('taskCategories', {
    body: {selectedMonth},
    read: ({data}: ServiceResponse<TaskDashboard>): TaskDashboard => ({
      ...data,
      taskCategoryInfo: listOf(data?.taskCategoryInfo),
    }),
  });

export interface TaskQuery {
  selectedMonth: string;
  taskCategory: string;
  taskStatus: TaskTab;
}

export const fetchTaskDetailList = (body: TaskQuery) =>
  callTeamService('tasks', {
    body,
    read: ({data}: ServiceResponse<{taskList?: TaskItem[]; taskCategoryFilters?: TaskCategoryFilter[]}>) =>
      data?.taskList ? {tasks: listOf(data.taskList), chips: listOf(data.taskCategoryFilters)} : null,
  });
