// The entries of a holder's statements. The same days always have the same ones.
const DAY = 86_400_000;

/** All days from the first to the last, written like "2026-03-07". */
function daysOf(from: string, to: string): string[] {
  const count = (Date.parse(to) - Date.parse(from)) / DAY + 1;
  return Array.from({length: count}, (_, at) =>
    new Date(Date.parse(from) + at * DAY).toISOString().slice(0, 10),
  );
}

const narrations = ['UPI-Ravi Kumar-Groceries', 'IMPS-Shree Ganesh Wholesale Traders', 'QR-Daily settlement'];

const dayFirst = (day: string) => day.split('-').reverse().join('/');

const isSunday = (day: string) => new Date(day).getUTCDay() === 0;

export const currentEntry = (day: string, number: number) => ({
  TRAN_DATE: `${day} ${10 + (number % 12)}:${10 + (number % 50)}:00`,
  postedTxnDate: dayFirst(day),
  CR_DR_INDICATOR: number % 3 === 1 ? 'DR' : 'CR',
  TRAN_AMT: (((number * 7919) % 24_000) + 150).toFixed(2),
  TRAN_PARTICULARS: narrations[number % 3],
  TRAN_ID: `S${number}`,
  SERVICE_CHARGE: number % 3 === 1 ? '5.00' : '0.00',
  GST: number % 3 === 1 ? '0.90' : '0.00',
  TDS: '0.00',
});

/** Two entries a day. On Sundays the shop is closed. */
export const currentEntries = (from: string, to: string) =>
  daysOf(from, to)
    .filter(day => !isSunday(day))
    .flatMap(day => [0, 1].map(turn => currentEntry(day, (Date.parse(day) / DAY) * 2 + turn)));

/** The sweep account has entries on Sundays only. Its service writes dates with the day first. */
export function sweepEntries(fromDate: string, toDate: string) {
  const [from, to] = [fromDate, toDate].map(day => day.split('/').reverse().join('-'));
  return daysOf(from, to)
    .filter(isSunday)
    .reverse()
    .map((day, at) => ({
      typeOfTransaction: at % 3 === 2 ? 'D' : 'C',
      txnAmount: (25_000 + 3500 * at).toFixed(2),
      doriDescription: at % 3 === 2 ? 'Sweep in to current account' : 'End of day sweep out',
      txnSequence: String(Date.parse(day) / DAY),
      postedTxnDate: dayFirst(day),
      valueDate: dayFirst(day),
    }));
}
