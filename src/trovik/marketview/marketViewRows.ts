// The rows of the market view's drop-downs and details.
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {MarketViewActor, OutletDetailRow, Profile} from './records';

interface Row<Key> {
  key: Key;
  value: string;
}

export const village: Row<string>[] = [
  {key: CommonConst.NONE, value: 'None'},
  {key: CommonConst.P1P2, value: 'P1/P2 Villages'},
  {key: CommonConst.ALL, value: 'All Villages'},
];

/** `radii` maps a label to each radius. */
export const getKilometerArray = (radii: Record<string, number>): Row<number>[] =>
  Object.entries(radii).map(([value, key]) => ({key, value}));

export const getKilometerArrayRet = (radii: Record<string, number>): Row<number>[] =>
  getKilometerArray(radii).sort((one, other) => one.key - other.key);

export const getUseCaseArray = (profile: Profile): OutletDetailRow[] =>
  profile.flatMap(record =>
    Object.entries(record).map(
      ([key, value]): OutletDetailRow => ({key, value: Array.isArray(value) ? value : [value]}),
    ),
  );

export function getActorDataArray(profile: Profile, {lastTxnDate}: MarketViewActor): OutletDetailRow[] {
  const rows = getUseCaseArray(profile);
  return lastTxnDate == null
    ? rows
    : [...rows, {key: CommonConst.LABEL_NOT_ACTIVE_SINCE, value: [lastTxnDate]}];
}
