// The distributor's application that is being worked on.
import {setAppType, setCustomerToken} from '@/trovik/core/session';
import type {DistApplication} from '@/trovik/core/state/areas/distributor';
import {dispatch, store} from '@/trovik/core/state/store';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

/** From now on, the flow's requests are sent with the application's token and type. */
export function setCurrentApplication(application: DistApplication): void {
  setCustomerToken(application.authToken);
  setAppType(application.appType);
  dispatch.saveDistOnboardData(application);
  dispatch.saveLatestCustomer(application.customerId);
  // The step states of the former application must not decide which step of this one comes next.
  dispatch.saveDistributorAppStates(null);
}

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
