// The body of an Aadhaar authentication (AUA).
import {generateRandomFeSessionId} from '@/shared/requests/random';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {biometricType, type Capture, captureFields} from '../capture/capture';

interface Parties {
  /** Missing in a shop update, which has no application. */
  appId?: string;
  /** `custType`: whose application it is. `auaType`: who proves their identity for it. */
  custType: 'RET' | 'DST' | 'PRM';
  auaType: 'RET' | 'DST' | 'PRM';
}

/** The fields that every flow sends. A flow's own fields win over them. */
export const auaRequest = (capture: Capture, parties: Parties) => ({
  ...parties,
  consentFlag: true,
  userIdentifierType: OnboardingConst.USER_IDENTIFIER,
  serviceCode: 2,
  ...captureFields(capture),
  biometricType: biometricType(capture),
});

/** The whole body, for the flows that ask through the request service. */
export const serviceAuaRequest = (capture: Capture, own: Parties & {customerId?: string; ver: string}) => ({
  ...auaRequest(capture, own),
  feSessionId: generateRandomFeSessionId(12),
  langId: OnboardingConst.LANGUAGE_ID,
  channel: OnboardingConst.CHANNEL_PAPP,
});
