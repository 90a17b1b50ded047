/**
 * Describes one key of the state: the name of the `dispatch` function that changes it, the type of its action, and its
 * initial value. `field` is the member of the action that holds the new value.
 */
export const key = <const Creator extends string, Value>(
  creator: Creator,
  type: string,
  initial: Value,
  field = 'payload',
) => ({creator, type, initial, field});
