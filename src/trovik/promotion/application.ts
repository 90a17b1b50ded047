// What the steps of an FSE registration share beyond their screens: the app type of all requests, and the store's rows.

import {frameLife} from '@/trovik/core/frameLife';
import {refreshNativeHeaders} from '@/trovik/core/session';
import {promotion} from '@/trovik/core/state/areas/promotion';
import {resetAreas} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';

/** From now on requests go out as those of an FSE. Nobody needs to wait: only the phone's details come later. */
export function enterRegistration(): void {
  void refreshNativeHeaders({apptype: CommonConst.PRM_FSE});
  frameLife().addEventListener('abort', forgetApplication);
}

/** Requests go out as a promoter's again. */
export const leaveRegistration = (): void => void refreshNativeHeaders({apptype: CommonConst.PRM});

/** The next agent must find nothing of this one's. */
function forgetApplication(): void {
  leaveRegistration();
  resetAreas(promotion);
}
