/**
 * One row of the state: the name of what changes it, the type of its action and its initial value, whose type is the
 * key's. `field` names the member of the action that carries the new value.
 */
export const key = <const Creator extends string, Value>(
  creator: Creator,
  type: string,
  initial: Value,
  field = 'payload',
) => ({creator, type, initial, field});
