import {frameLife} from '@/trovik/core/frameLife';
import {oneAtATime} from '@/trovik/core/oneAtATime';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {endSession} from '@/trovik/core/session';
import {upgradeToDistributor} from './distributorUpgradeRequests';

/** The rights of a distributor need a new sign-up, so a success ends the session. */
export const onUpgradeDistHandler = oneAtATime(async () => {
  const life = frameLife();
  const message2 = await upgradeToDistributor();
  if (message2 === undefined || life.aborted) return;
  onErrorHandler({message2, type: 'success', callbackfn: endSession});
});
