import {differenceInCalendarDays} from 'date-fns/differenceInCalendarDays';
import {CommonConst} from '@/trovik/texts/CommonConst';

/** Both days belong to it. */
export interface DateRange {
  from: Date;
  to: Date;
}

/** Why there can be no entries for a range, in words for the user. */
export function faultOfRange({from, to}: DateRange): string | undefined {
  if (differenceInCalendarDays(from, to) > 0) return CommonConst.START_DATE_Error;
  if (differenceInCalendarDays(to, new Date()) > 0) return CommonConst.END_DATE_Error;
  return undefined;
}
