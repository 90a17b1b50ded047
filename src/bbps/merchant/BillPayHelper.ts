// What the merchant edition asks of its host, and how it writes dates.

import {isDebuggable, openUrlWith} from '@/host/RNUtils';
import {twoDigits} from '@/shared/twoDigits';

let isTestBuild = false;

const months = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sept', 'oct', 'nov', 'dec'];

export const BillPayHelper = {
  /** Whether the host is a test build. Only a yes is remembered. */
  isDebug(): boolean {
    isTestBuild ||= isDebuggable();
    return isTestBuild;
  },

  openDeeplink: ({uri}: {uri: string}): void => openUrlWith(uri),

  /** "5 sept 2024" */
  convertStampDate(time: Date | number): string {
    const date = new Date(time);
    return `${date.getDate()} ${months[date.getMonth()]} ${date.getFullYear()}`;
  },

  /** "2024-03-5 14:7:9.534+0530", as the history service wants it: the end is fixed. "toDate" gives the day's end. */
  convertFormatDate(time: Date | number, kind?: 'fromDate' | 'toDate'): string {
    const date = new Date(time);
    const month = twoDigits(date.getMonth() + 1);
    const clock =
      kind === 'toDate' ? '23:59:00' : `${date.getHours()}:${date.getMinutes()}:${date.getSeconds()}`;
    return `${date.getFullYear()}-${month}-${date.getDate()} ${clock}.534+0530`;
  },
};
