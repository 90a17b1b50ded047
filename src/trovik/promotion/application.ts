// What the steps of an FSE registration share beyond their screens: the app type of all requests, and the store's rows.

import {frameLife} from '../core/frameLife';
import {refreshNativeHeaders} from '../core/session';
import {promotion} from '../core/state/areas/promotion';
import {resetAreas} from '../core/state/store';
import {CommonConst} from '../texts/CommonConst';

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
