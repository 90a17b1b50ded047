import type {DistApplication} from '@/trovik/core/state/areas/distributor';
import {store} from '@/trovik/core/state/store';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

/**
 * For handlers and requests, not for rendering. There always is an application: no step opens before an OTP has been
 * accepted.
 */
export function currentApplication(): DistApplication {
  const application = store.getState().distonBoardData;
  if (!application) throw new Error('No application is open');
  return application;
}

export const isRekyc = (application: DistApplication | null) =>
  application?.appType === OnboardingConst.DIST_REKYC;

export const customerHeader = () => ({customerHandleNumber: currentApplication().customerId});
