// The four lists of the bank directory: where each is requested, and how its reply is read.
import type {Option} from '../ui/OptionList';

/** In the order in which the user chooses. */
export const LEVELS = ['bank', 'state', 'district', 'branch'] as const;

export type Level = (typeof LEVELS)[number];

/** `value` is the entry's position in the reply, as names and codes may repeat. The code of a branch is its IFSC. */
export interface Entry extends Option<number> {
  code: string;
}

export interface DirectoryReply {
  meta?: {status?: unknown};
  data?: unknown;
}

export interface BankDirectory {
  /** `path` is added to the address of the list of banks, and is empty for that list itself. May reject. */
  get: (path: string) => Promise<DirectoryReply | undefined>;
  /** The events that are logged before a list is requested, and after it has come. */
  events?: Record<Level, {before: string; after: string}>;
}

interface ListRule {
  /** Comes after the code of the choice above. */
  path: string;
  /** The key of `data` that holds the list, unless `data` is the list. */
  list?: string;
  name: string;
  code: string;
  isSorted?: boolean;
}

const rules: Record<Level, ListRule> = {
  bank: {path: '', name: 'name', code: 'bankCode'},
  state: {path: 'states', list: 'state', name: 'stateName', code: 'stateCode', isSorted: true},
  district: {path: 'districts', list: 'district', name: 'name', code: 'districtId', isSorted: true},
  branch: {path: 'branches', list: 'branches', name: 'branchName', code: 'ifsc'},
};

/** The path of the list that comes after these choices. */
export const pathBelow = (chosen: readonly Entry[]) =>
  chosen.map(({code}, depth) => `/${encodeURIComponent(code)}/${rules[LEVELS[depth + 1]].path}`).join('');

type Item = Record<string, unknown>;

const byCharacterCodes = ({label: one}: Entry, {label: other}: Entry) =>
  Number(one > other) - Number(one < other);

/** Throws if the reply lacks its list. */
export function entriesOf(level: Level, data: unknown): Entry[] {
  const {list, name, code, isSorted} = rules[level];
  const items = (list ? (data as Item)[list] : data) as Item[];
  const entries = items.map((item, value) => ({
    value,
    label: String(item[name] ?? ''),
    code: String(item[code] ?? ''),
  }));
  return isSorted ? entries.sort(byCharacterCodes) : entries;
}
