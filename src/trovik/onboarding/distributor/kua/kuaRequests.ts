import type {FingerprintPid} from '@/host/KestrovaApp';
import {generateRandomFeSessionId} from '@/shared/requests/random';
import {biometricType, type Capture, captureFields} from '@/trovik/onboarding/common/capture/capture';
import {isAccepted, runQuietly, showSomethingWentWrong} from '@/trovik/onboarding/common/service/runRequest';
import {refreshServicePosition} from '@/trovik/onboarding/common/service/servicePosition';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentApplication} from '../application';

export function saveKUADetailsAPI(userIdentifier: string, pid: FingerprintPid): Promise<boolean> {
  const {appId, customerId} = currentApplication();
  const capture: Capture = {by: 'BIOMETRIC_AUTHENTICATION', pid};
  return isAccepted({
    endpoint: 'KUAdetails',
    body: {
      serviceCode: OnboardingConst.CODE_2,
      consentFlag: true,
      panAckDate: '',
      feSessionId: generateRandomFeSessionId(12),
      // A virtual ID has the same type here.
      userIdentifierType: OnboardingConst.USER_IDENTIFIER,
      langId: OnboardingConst.LANGUAGE_ID,
      ver: '5.7.32',
      appId,
      custType: OnboardingConst.DST,
      customerId,
      userIdentifier,
      biometricType: biometricType(capture),
      ...captureFields(capture),
    },
    encrypted: true,
    locates: true,
  });
}

/** Creates the customer. A refusal with `data` counts as success: the customer may exist already. */
export async function createCustomer(): Promise<boolean> {
  const position = await refreshServicePosition();
  if (!position) return false;
  const {appId, appType} = currentApplication();
  const customer = {appId, appType, latlong: `${position.latitude},${position.longitude}`};
  const {end, value} = await runQuietly({
    endpoint: 'createnewCustomer',
    headers: customer,
    body: customer,
    encrypted: true,
  });
  if (!value && end !== 'stopped') showSomethingWentWrong();
  return !!value;
}
