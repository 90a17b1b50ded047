// What the steps of an FSE registration share: the app type that all requests send, and the rows of the store.

import {frameLife} from '@/trovik/core/frameLife';
import {refreshNativeHeaders} from '@/trovik/core/session';
import {promotion} from '@/trovik/core/state/areas/promotion';
import {resetAreas} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';

/** From now on, requests are sent as those of an FSE. This counts at once: only the phone's details come later. */
export function enterRegistration(): void {
  void refreshNativeHeaders({apptype: CommonConst.PRM_FSE});
  frameLife().addEventListener('abort', forgetApplication);
}

/** From now on, requests are sent as those of a promoter again. */
export const leaveRegistration = (): void => void refreshNativeHeaders({apptype: CommonConst.PRM});

/** Nothing of this application may be left for the next agent. */
function forgetApplication(): void {
  leaveRegistration();
  resetAreas(promotion);
}
