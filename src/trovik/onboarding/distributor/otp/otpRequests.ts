import {generateRandomFeSessionId} from '@/shared/requests/random';
import {setAppType, setCustomerToken} from '@/trovik/core/session';
import type {DistApplication} from '@/trovik/core/state/areas/distributor';
import {dispatch} from '@/trovik/core/state/store';
import {requestOtp} from '@/trovik/onboarding/common/otp/otpRequests';
import {fetchData, showSomethingWentWrong} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

const {VERSION: ver, LANGUAGE_ID, CHANNEL: channel} = OnboardingConst;

export const sendOTP = (customerId: string) => requestOtp(OnboardingConst.REQUEST_TYPE_2, customerId);

interface OtpProof {
  verificationToken?: string;
  authToken?: string;
}

export const verifyOTP = (otpCode: string, customerId: string, verificationToken: string) =>
  fetchData<OtpProof>({
    endpoint: 'verifyOTP',
    body: {
      ver,
      feSessionId: generateRandomFeSessionId(12),
      verificationToken,
      languageId: LANGUAGE_ID,
      customerId,
      otpCode,
    },
    encrypted: true,
    locates: true,
  });

/** Creates the application or resumes it. From then on the flow's requests are sent with its token. */
export async function createAppId(
  otpCode: string,
  customerId: string,
  verToken: string,
  signal: AbortSignal,
) {
  const data = await fetchData<DistApplication>({
    endpoint: 'createAppId',
    headers: {customerHandleNumber: customerId},
    body: {
      customerId,
      feSessionId: generateRandomFeSessionId(15),
      ver,
      langId: LANGUAGE_ID,
      verToken,
      otpCode,
      channel,
      appType: OnboardingConst.APP_TYPE_DST,
    },
    encrypted: true,
    signal,
  });
  if (!data) return undefined;
  const {appId, authToken} = data;
  if (!appId || !authToken) return showSomethingWentWrong();

  const application = {
    customerId: data.customerId || customerId,
    appId,
    appType: data.appType || OnboardingConst.APP_TYPE_DST,
    authToken,
  };
  dispatch.saveDistOnboardData(application);
  dispatch.saveLatestCustomer(application.customerId);
  setCustomerToken(authToken);
  setAppType(application.appType);
  // The step states of the former application must not decide which step of this one comes next.
  dispatch.saveDistributorAppStates(null);
  return application;
}
