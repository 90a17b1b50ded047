// Reads dates as the services send them, in many formats. Hermes itself reads only ISO dates.
import {parseISO} from 'date-fns/parseISO';
import {monthNames} from './monthNames';

const MONTHS = monthNames.map(name => name.toUpperCase());

const CLOCK = /(?:[T, ]+(\d\d?):(\d\d?)(?::(\d\d?(?:\.\d+)?))? ?([AP]M)? ?(Z|[+-]\d\d:?\d\d)?)?$/;

const form = (day: RegExp, places: {year: number; month: number; day: number}) => ({
  pattern: new RegExp(day.source + CLOCK.source, 'i'),
  places,
});

/** For such a text the engine's own parser is several times as fast. It needs the "T". */
const ISO = /^\d{4}-\d\d-\d\d[T ]\d\d:\d\d:\d\d(?:\.\d{3})?(?:Z|[+-]\d\d:\d\d)?$/;

const MILLISECONDS = /^\d{12,}$/;

/** For example 2024-03-07; 07/03/2024 or 7-MAR-2024; Mar 7, 2024; 7-MAR-24. */
const forms = [
  form(/^(\d{4})[-/](\d\d?)[-/](\d\d?)/, {year: 1, month: 2, day: 3}),
  form(/^(\d\d?)[-/ ](\d\d?|[a-z]{3,9})[-/, ]+(\d{4})/, {day: 1, month: 2, year: 3}),
  form(/^([a-z]{3,9}) (\d\d?),? (\d{4})/, {month: 1, day: 2, year: 3}),
  form(/^(\d\d?)[-/ ]([a-z]{3,9})[-/, ]+(\d\d)/, {day: 1, month: 2, year: 3}),
];

const MOST_YEARS_AHEAD = 20;

/** A year of two digits is at most `MOST_YEARS_AHEAD` years ahead; otherwise it is of the century before. */
function yearOf(digits: string) {
  if (digits.length > 2) return Number(digits);
  const today = new Date().getFullYear();
  const year = today - (today % 100) + Number(digits);
  return year > today + MOST_YEARS_AHEAD ? year - 100 : year;
}

const monthIndexOf = (month: string) =>
  Number(month) ? Number(month) - 1 : MONTHS.findIndex(name => name.startsWith(month.toUpperCase()));

/** Milliseconds ahead of UTC. */
function offsetOf(zone: string) {
  const minutes = zone.length > 1 ? 60 * Number(zone.slice(1, 3)) + Number(zone.slice(-2)) : 0;
  return (zone[0] === '-' ? -minutes : minutes) * 60_000;
}

/** Returns milliseconds since 1970, or NaN if the time can't be read. A date without a zone is local time. */
export function readTime(sent: unknown): number {
  if (typeof sent === 'number') return sent;
  if (typeof sent !== 'string') return Number.NaN;
  if (ISO.test(sent)) return Date.parse(sent.replace(' ', 'T'));
  const text = sent.trim();
  return MILLISECONDS.test(text) ? Number(text) : readForm(text);
}

function readForm(text: string): number {
  for (const {pattern, places} of forms) {
    const parts = pattern.exec(text);
    if (!parts) continue;
    const year = yearOf(parts[places.year]);
    const month = monthIndexOf(parts[places.month]);
    const day = Number(parts[places.day]);
    const {4: hour = 0, 5: minute = 0, 6: second = 0, 7: half, 8: zone} = parts;
    const hours = half ? (Number(hour) % 12) + (half.toUpperCase() === 'PM' ? 12 : 0) : Number(hour);
    const clock = [hours, Number(minute), 0, Number(second) * 1000] as const;
    const local = new Date(year, month, day, ...clock);
    // A day that doesn't exist, such as 31 February, has become a day of the next month.
    if (local.getMonth() !== month) return Number.NaN;
    return zone ? Date.UTC(year, month, day, ...clock) - offsetOf(zone) : local.getTime();
  }
  // The rarer ISO forms, such as 20240307T2320.
  return parseISO(text).getTime();
}
