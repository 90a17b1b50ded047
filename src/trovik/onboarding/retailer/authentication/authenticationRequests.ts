import type {Headers} from '@/shared/requests/http';
import {generateNumber} from '@/shared/requests/random';
import {track} from '@/shared/track';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {agentNumber} from '@/trovik/core/session';
import {auaRequest} from '@/trovik/onboarding/common/authentication/auaRequest';
import {type Capture, captureFields, deviceHeaders} from '@/trovik/onboarding/common/capture/capture';
import {EventConst} from '@/trovik/texts/EventConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentApplication, identityNumber} from '../application';
import {post, stepBody} from '../retailerRequests';
import type {Consent} from './authenticationDeclarations';

function logIfAccepted(reply: unknown, event: string): boolean {
  if (reply) track(event);
  return !!reply;
}

async function postConsentRecord(
  consents: Consent[],
  type: string,
  signal: AbortSignal,
  mobileNumber?: string,
  headers?: Headers,
) {
  if (!(await refreshLocation(signal))) return undefined;
  const now = Date.now();

  return post('RET_AUA_CONSENT', {
    headers: {Accept: undefined, 'User-Agent': 'Android', feSessionId: generateNumber(12, false), ...headers},
    body: {
      data: {
        consents: consents.map((entry, index) => ({
          consent: true,
          consentType: `${type}_${now + index + 1}`,
          consentMode: OnboardingConst.RET_AUTH_CONSENT_MODE,
          mobileNumber,
          ...entry,
        })),
      },
      meta: {appId: currentApplication().appId, appType: MessageConst.APP_TYPE_VALUE},
      ...stepBody(),
    },
    signal,
  });
}

export const saveRetailerConsents = async (consents: Consent[], signal: AbortSignal) =>
  logIfAccepted(
    await postConsentRecord(
      consents,
      OnboardingConst.RET_AUTH_CONSENT_TYPE,
      signal,
      currentApplication().mobileNo,
    ),
    EventConst.RKYC_RET_AUA_CHECK_RET_CONSENT,
  );

export const saveAgentConsents = async (consents: Consent[], signal: AbortSignal) =>
  logIfAccepted(
    await postConsentRecord(consents, 'PHYSICAL-PRESENCE-OF-RETAILER', signal, agentNumber(), {
      feSessionId: undefined,
    }),
    EventConst.RKYC_TROVIK_AUA_CHECK_AGENT_CONSENT,
  );

function postCapture(capture: Capture, auaType: 'RET' | 'PRM', own: object) {
  const {appId} = currentApplication();
  return post('RET_AUA_BIOMETRIC_DATA', {
    suffix: `?appId=${encodeURIComponent(appId)}`,
    headers: deviceHeaders(captureFields(capture)),
    body: {...auaRequest(capture, {appId, auaType, custType: 'RET'}), ...own, ...stepBody()},
  });
}

export const authenticateRetailer = async (capture: Capture) =>
  logIfAccepted(
    await postCapture(capture, 'RET', {userIdentifierType: identityNumber().length === 12 ? 'A' : 'V'}),
    EventConst.RKYC_RET_AUA_VERIFY_RET_AUTH,
  );

export const authenticateAgent = async (capture: Capture) =>
  logIfAccepted(
    await postCapture(capture, 'PRM', {promoterNumber: agentNumber()}),
    EventConst.RKYC_TROVIK_AUA_VERIFY_AGENT_AUTH,
  );
