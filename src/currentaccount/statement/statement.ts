// A statement as it is listed: its entries under a heading for each day.
import {monthNames} from '@/shared/monthNames';
import {readTime} from '@/shared/readTime';

/** Of either account. Its fields are shown as they are sent; `cardFields.ts` names them. */
export type StatementEntry = Partial<Record<string, string | number | null>>;

export type Account = 'current' | 'sweep';

/** A text is a day's heading. */
type StatementRow = StatementEntry | string;

export interface Statement {
  /** Tells it from every other, so that its list begins at the top with all cards closed. */
  id: number;
  account: Account;
  rows: readonly StatementRow[];
}

export const noStatement: Statement = {id: 0, account: 'current', rows: []};

const dateFields = {current: 'TRAN_DATE', sweep: 'postedTxnDate'};

const headingOf = (day: Date) =>
  `${day.getDate()}-${monthNames[day.getMonth()].toUpperCase()}-${day.getFullYear()}`;

interface Dated {
  entry: StatementEntry;
  time: number;
}

let lastId = 0;

/**
 * The current account's entries stand newest first, the sweep account's as they came; a day's entries are gathered
 * where it first occurs. Those without a readable date stand last, without a heading. Each date is read once.
 */
export function toStatement(account: Account, entries: readonly StatementEntry[]): Statement {
  const dateField = dateFields[account];
  const dated: Dated[] = [];
  const undated: StatementEntry[] = [];
  const times = entries.map(entry => entry[dateField]).map(readTime);
  times.forEach((time, place) => {
    // Neither NaN nor the zero that stands for no date passes.
    if (time > 0) dated.push({entry: entries[place], time});
    else undated.push(entries[place]);
  });
  if (account === 'current') dated.sort((one, other) => other.time - one.time);
  lastId += 1;
  return {id: lastId, account, rows: ([] as StatementRow[]).concat(...byDay(dated), undated)};
}

/** The rows of each day, its heading first. The calendar is asked only where the day changes. */
function byDay(dated: readonly Dated[]) {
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
