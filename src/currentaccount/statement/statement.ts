// A statement as it is listed: its entries under a heading for each day.
import {monthNames} from '@/shared/monthNames';
import {readTime} from '@/shared/readTime';

/** An entry of either account. Its fields are shown as they are sent; `cardFields.ts` names them. */
export type StatementEntry = Partial<Record<string, string | number | null>>;

export type Account = 'current' | 'sweep';

/** An entry, or the text of a day's heading. */
type StatementRow = StatementEntry | string;

export interface Statement {
  /** Different for every statement, so that each list begins at the top with all cards closed. */
  id: number;
  account: Account;
  rows: readonly StatementRow[];
}

export const noStatement: Statement = {id: 0, account: 'current', rows: []};

const dateFields = {current: 'TRAN_DATE', sweep: 'postedTxnDate'};

const headingOf = (day: Date) =>
  `${day.getDate()}-${monthNames[day.getMonth()].toUpperCase()}-${day.getFullYear()}`;

interface DatedEntry {
  entry: StatementEntry;
  time: number;
}

let lastId = 0;

/**
 * Entries of the current account are sorted, newest first; those of the sweep account keep the bank's order. All
 * entries of a day stand where that day first occurs. Entries without a readable date come last, without a heading. For
 * speed, each date is read only once.
 */
export function toStatement(account: Account, entries: readonly StatementEntry[]): Statement {
  const dateField = dateFields[account];
  const dated: DatedEntry[] = [];
  const undated: StatementEntry[] = [];
  const times = entries.map(entry => entry[dateField]).map(readTime);
  times.forEach((time, place) => {
    // False for NaN, and for the 0 that some entries have in place of a date.
    if (time > 0) dated.push({entry: entries[place], time});
    else undated.push(entries[place]);
  });
  if (account === 'current') dated.sort((one, other) => other.time - one.time);
  lastId += 1;
  return {id: lastId, account, rows: ([] as StatementRow[]).concat(...byDay(dated), undated)};
}

/** The rows of each day, its heading first. For speed, a day's limits are computed only when the day changes. */
function byDay(dated: readonly DatedEntry[]) {
  const days = new Map<number, StatementRow[]>();
  let day = {start: 0, end: 0, rows: [] as StatementRow[]};
  for (const {entry, time} of dated) {
    if (time < day.start || time >= day.end) {
      const date = new Date(time);
      const start = date.setHours(0, 0, 0, 0);
      const rows = days.get(start) ?? [headingOf(date)];
      days.set(start, rows);
      day = {start, end: date.setHours(24), rows};
    }
    day.rows.push(entry);
  }
  return days.values();
}
