// The first requests of an agent's own sign-up: for an application and an OTP. Those for a retailer are in
// onboarding/common/application/applicationRequests.ts, and go to the same endpoints.

import {mergeHeaders} from '@/shared/requests/http';
import {generateNumber, timeStamp} from '@/shared/requests/random';
import {appVersion} from '@/trovik/core/environment';
import {refreshLocationOrUseLast} from '@/trovik/core/phone/positions';
import {getOnbApiUrl} from '@/trovik/core/requests/onboardingEndpoints';
import {exactPosition, hasId, requestOrTell, standardHeaders} from '@/trovik/core/requests/parallelRequests';
import {fetchNativeHeaders, refreshNativeHeaders} from '@/trovik/core/session';
import {dispatch} from '@/trovik/core/state/store';

interface ApplicationRequest {
  appType: string;
  requestType: string;
  mobileNo: string;
  /** Ends with the step. The next applicant may begin then. */
  signal?: AbortSignal;
}

/** Creates an agent's application and asks for an OTP. Returns true if the OTP was sent. */
export async function fetchAppState(request: ApplicationRequest): Promise<boolean> {
  const {appType, mobileNo, signal} = request;
  if (!(await refreshLocationOrUseLast(signal)) || signal?.aborted) return false;
  const data = await requestOrTell<{appId: string}>({
    url: getOnbApiUrl('FETCH_APP_STATE', appType),
    async headers() {
      await refreshNativeHeaders({apptype: 'PRM'});
      return mergeHeaders(standardHeaders, {apptype: appType}, exactPosition(), fetchNativeHeaders(), {
        customerhandlenumber: mobileNo,
      });
    },
    payload: {appType, timeStamp: Date.now()},
    signal,
  });
  if (!data || !hasId(data.appId)) return false;
  dispatch.saveOnboardData({onboardingMobileNo: mobileNo, appId: data.appId});
  return sendOTP(request);
}

export async function sendOTP({
  appType,
  requestType,
  mobileNo,
  signal,
}: ApplicationRequest): Promise<boolean> {
  const data = await requestOrTell<{verificationToken: string}>({
    url: getOnbApiUrl('SEND_OTP', appType),
    headers: () =>
      mergeHeaders(standardHeaders, fetchNativeHeaders(), {apptype: appType}, exactPosition(), {
        customerhandlenumber: mobileNo,
      }),
    payload: {
      requestType,
      ver: appVersion,
      feSessionId: generateNumber(12, false),
      languageId: '001',
      customerId: mobileNo,
      tempDataModel: '',
      timeStamp: timeStamp(),
    },
    signal,
  });
  if (!data) return false;
  dispatch.saveVerificationToken(data.verificationToken);
  return true;
}
