// Filters and sorts the whole list of tasks on the phone.
import {readFigure} from '@/shared/readFigure';
import {readTime} from '@/shared/readTime';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {TaskCategoryFilter, TaskFilterOption, TaskItem, TaskValue} from './taskRequests';

export interface TaskChipChoice {
  chip: TaskCategoryFilter;
  option: TaskFilterOption;
}

/** False and 0 count as values. */
export const isGiven = (value: TaskValue | null | undefined): value is TaskValue => (value ?? '') !== '';

export const isSort = ({type}: TaskCategoryFilter) => type === CommonConst.SORT;

const lower = (value: unknown) => String(value).toLowerCase();

const getValue = ({taskContent}: TaskItem, key: string) =>
  taskContent?.find(field => lower(field.key) === lower(key))?.value;

function passes(task: TaskItem, {chip, option}: TaskChipChoice): boolean {
  if (isSort(chip) || !isGiven(option.value)) return true;
  const value = getValue(task, chip.key);
  if (typeof option.value === 'boolean') return value === option.value;
  return isGiven(value) && lower(value) === lower(option.value);
}

/** What a value is compared by; NaN if it can't be read. */
type Rank = number | string;

const toNumber = (text: string) => (text.trim() === '' ? Number.NaN : Number(text));

const ranks = new Map<string | undefined, (text: string) => Rank>([
  [CommonConst.DATE, readTime],
  [CommonConst.NUMBER, readFigure],
  [CommonConst.STRING, text => (Number.isNaN(toNumber(text)) ? lower(text) : Number(text))],
]);

/** Numbers go before words. */
function compare(one: Rank, other: Rank): number {
  if (typeof one !== typeof other) return typeof one === 'number' ? -1 : 1;
  return one === other ? 0 : one < other ? -1 : 1;
}

/** Equal tasks keep their order, and those without a readable value stand last in both directions. */
function sortBy(tasks: TaskItem[], {chip, option}: TaskChipChoice): TaskItem[] {
  const rankOf = ranks.get(chip.filterType);
  if (!rankOf) return tasks;
  const direction = option.value === CommonConst.ASC ? 1 : -1;
  const ranked = tasks.map(task => {
    const value = getValue(task, chip.key);
    return {task, rank: isGiven(value) ? rankOf(String(value)) : Number.NaN};
  });
  return [
    ...ranked
      .filter(({rank}) => !Number.isNaN(rank))
      .sort((one, other) => direction * compare(one.rank, other.rank)),
    ...ranked.filter(({rank}) => Number.isNaN(rank)),
  ].map(({task}) => task);
}

/** Each sort orders the whole list anew, so the last of `choices` gives the main order. */
export const visibleTasks = (tasks: TaskItem[], choices: TaskChipChoice[]): TaskItem[] =>
  choices
    .filter(({chip}) => isSort(chip))
    .reduce(
      sortBy,
      tasks.filter(task => choices.every(choice => passes(task, choice))),
    );
