// The rows of the market view's drop-downs.

export interface Row<Value = unknown> {
  key: Value;
  value: unknown;
}

export const village: Row<string>[] = [
  {key: 'None', value: 'None'},
  {key: 'P1P2', value: 'P1/P2 Villages'},
  {key: 'ALL', value: 'All Villages'},
];

/** The record maps a label to a radius. */
export const getKilometerArray = (radii: Record<string, number>): Row<number>[] =>
  Object.entries(radii).map(([value, key]) => ({key, value}));

export const getKilometerArrayRet = (radii: Record<string, number>): Row<number>[] =>
  getKilometerArray(radii).sort((one, other) => one.key - other.key);

export const getUseCaseArray = (records: Record<string, unknown>[]): Row<string>[] =>
  records.flatMap(record => Object.entries(record).map(([key, value]) => ({key, value})));

export const getActorDataArray = (
  records: Record<string, unknown>[],
  actor: {lastTxnDate?: unknown},
): Row<string>[] => [
  ...getUseCaseArray(records),
  ...(actor.lastTxnDate == null ? [] : [{key: 'Not Active Since', value: [actor.lastTxnDate]}]),
];
