import {recordsIn} from '../../../shared/asSent';
import type {DateRange} from '../../common/dates/dateRange';
import {getApiUrlOnb} from '../../core/requests/endpoints';
import {load} from '../../core/requests/load';
import type {ServiceResponse} from '../../core/requests/replies';
import {onSessionEnd} from '../../core/session';
import type {RetailerStatusRecord} from '../../core/state/areas/rekyc';
import {dispatch} from '../../core/state/store';
import {toServiceDate} from '../../core/utilities';

/** With a number the dates don't count. */
export interface RetailerSearch extends DateRange {
  retailerNumber?: string;
}

/** A call that has had to wait asks for what is wanted by then. */
let wanted: object | undefined;

export async function loadRetailers({from, to, retailerNumber = ''}: RetailerSearch): Promise<void> {
  const day = (date: Date) => (retailerNumber ? '' : toServiceDate(date));
  wanted = {fromDate: day(from), toDate: day(to), retailerNumber};
  await load({
    url: getApiUrlOnb('RET_ONB_STATUS'),
    payload: () => wanted,
    whenIdle: "retailers' stages",
    read({data}: ServiceResponse<{retailers?: RetailerStatusRecord[] | null}>) {
      if (!data) throw new TypeError('The reply has no data');
      dispatch.getRetOnbStatus(recordsIn(data.retailers));
    },
  });
}

onSessionEnd(() => {
  wanted = undefined;
});
