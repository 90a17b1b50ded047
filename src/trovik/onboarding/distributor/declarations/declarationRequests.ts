import {serviceAuaRequest} from '@/trovik/onboarding/common/authentication/auaRequest';
import type {Capture} from '@/trovik/onboarding/common/capture/capture';
import type {ConsentItem} from '@/trovik/onboarding/common/consents/consents';
import {fetchData, isAccepted} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentApplication} from '../application';
import {getConsentData, saveConsent} from '../stepRequests';

/** For the four steps after the review. */
export const declarationRequests = {
  read: getConsentData,
  write: (consents: ConsentItem[]) => saveConsent(consents, {noReplyText: null}),
};

export async function getApplicantName(signal: AbortSignal) {
  const data = await fetchData<{profileData: {name?: string | null} | null}>({
    endpoint: 'getProfileDetails',
    id: currentApplication().appId,
    encrypted: true,
    signal,
  });
  return data?.profileData?.name;
}

const AUA_VERSION = '6.5.0';

/** `auaType` tells whose finger it is: the distributor's, or the agent's. */
export function saveAUABiometricData(capture: Capture, auaType: 'DST' | 'PRM') {
  const {appId, customerId} = currentApplication();
  return isAccepted({
    endpoint: 'saveAUABiometricData',
    id: appId,
    body: serviceAuaRequest(capture, {
      appId,
      customerId,
      custType: OnboardingConst.DST,
      auaType,
      ver: AUA_VERSION,
    }),
    encrypted: true,
    locates: true,
  });
}
