/*
 * Pins down how visibleTasks filters and sorts, using small tasks built from bare values. Each row
 * of the table applies one choice to a list of one-field tasks and states the values expected to
 * remain, in order. A separate test combines two sorts, because there the order of the choices
 * decides the result. The helpers build choices and tasks with just the fields that visibleTasks
 * reads.
 */
import type {TaskValue} from './taskRequests';
import {type TaskChipChoice, visibleTasks} from './visibleTasks';

/**
 * Undefined stands for a field that is there but has no value.
 */
type Value = TaskValue | undefined;

/**
 * The chip has no type, so it counts as a filter. Its key is 'A' while the tasks use 'a', so each
 * row also checks that the case of keys is ignored.
 */
const filter = (value: Value): TaskChipChoice => ({chip: {key: 'A'}, option: {label: '', value}});
/**
 * The filterType selects how values are read for comparing; the value gives the direction, where
 * exactly 'asc' means upwards and anything else downwards.
 */
const sort = (filterType: string, value: string, key = 'A'): TaskChipChoice => ({
  chip: {key, type: 'sort', filterType},
  option: {label: '', value},
});

/**
 * The position of a value picks its key: toTask(1, 2) has 1 under 'a' and 2 under 'b'. There are
 * keys for two values at most.
 */
const toTask = (...values: Value[]) => ({
  taskContent: values.map((value, index) => ({key: 'ab'[index], value})),
});

// Each row holds a title, the choice, the values put in and those expected. The date row shows
// that the day comes first: 12/01/2024 is 12 January and so stands before 1 February. In the
// number rows '1,05,000' counts as 105000 and follows 800, and '10' beats '9' by size, which a
// comparison of texts would reverse. Values that can't be read stay in their given order at the
// end, as undefined before 'x'.
test.each<[string, TaskChipChoice, Value[], Value[]]>([
  ['texts, in any case', filter('Done'), ['done', 'open', undefined], ['done']],
  ['a number as its digits', filter(0), ['0', 0, 1, ''], ['0', 0]],
  ['a flag only as a flag', filter(false), [false, 'false', true], [false]],
  ['nothing chosen', filter(''), ['a', undefined], ['a', undefined]],
  [
    'dates',
    sort('date', 'asc'),
    ['1/2', '05-03-2024', '2024-02-01T10:00', '12/01/2024'],
    ['12/01/2024', '2024-02-01T10:00', '05-03-2024', '1/2'],
  ],
  [
    'numbers',
    sort('number', 'asc'),
    [undefined, '1,05,000', 'x', '₹ 800', 0],
    [0, '₹ 800', '1,05,000', undefined, 'x'],
  ],
  [
    'downwards, the missing still last',
    sort('number', 'ASC'),
    [undefined, '9', '10'],
    ['10', '9', undefined],
  ],
  ['words after numbers', sort('string', 'asc'), ['B', '', 'a', '10', '9'], ['9', '10', 'a', 'B', '']],
  ['an unknown kind', sort('colour', 'asc'), [2, 1], [2, 1]],
])('%s', (_, choice, values, expected) => {
  const tasks = values.map(value => toTask(value));
  // Compares whole tasks in order, so a lost, altered or misplaced task fails the row.
  expect(visibleTasks(tasks, [choice])).toEqual(expected.map(value => toTask(value)));
});

// Sorting by 'a' gives (1,2), (1,1), (2,1). Sorting that by 'b' gives (1,1), (2,1), (1,2): the two
// tasks with 1 under 'b' keep the order that the first sort gave them.
test('the sort that was added last gives the main order', () => {
  const tasks = [toTask(1, 2), toTask(2, 1), toTask(1, 1)];
  // The order of this array is what is being tested. With the two swapped, the result would be
  // (1,1), (1,2), (2,1).
  const choices = [sort('number', 'asc', 'a'), sort('number', 'asc', 'b')];
  expect(visibleTasks(tasks, choices)).toEqual([toTask(1, 1), toTask(2, 1), toTask(1, 2)]);
});
