import {recordsIn} from '@/shared/asSent';
import type {DateRange} from '@/trovik/common/dates/dateRange';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrlOnb} from '@/trovik/core/requests/endpoints';
import type {ServiceResponse} from '@/trovik/core/requests/replies';
import {onSessionEnd} from '@/trovik/core/session';
import type {RetailerStatusRecord} from '@/trovik/core/state/areas/rekyc';
import {dispatch} from '@/trovik/core/state/store';
import {toServiceDate} from '@/trovik/core/utilities';

/** If there is a number, the dates don't count. */
export interface RetailerSearch extends DateRange {
  retailerNumber?: string;
}

/** The body of the latest search. A call that had to wait sends this one, not the one that it was made for. */
let latestBody: object | undefined;

export async function loadRetailers({from, to, retailerNumber = ''}: RetailerSearch): Promise<void> {
  const day = (date: Date) => (retailerNumber ? '' : toServiceDate(date));
  latestBody = {fromDate: day(from), toDate: day(to), retailerNumber};
  await callOrTell({
    url: getApiUrlOnb('RET_ONB_STATUS'),
    payload: () => latestBody,
    whenIdle: "retailers' stages",
    read({data}: ServiceResponse<{retailers?: RetailerStatusRecord[] | null}>) {
      if (!data) throw new TypeError('The reply has no data');
      dispatch.getRetOnbStatus(recordsIn(data.retailers));
    },
  });
}

onSessionEnd(() => {
  latestBody = undefined;
});
