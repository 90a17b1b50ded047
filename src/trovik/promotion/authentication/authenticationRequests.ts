// The requests of the authentication. Each returns false after a failure, of which the user has been told.
import {jsonHeaders} from '@/shared/requests/http';
import {generateNumber, timeStamp} from '@/shared/requests/random';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {docBasicAuthorization, fseBasicAuthorization} from '@/trovik/core/requests/authorization';
import {initiateAPICall} from '@/trovik/core/requests/parallelRequests';
import {agentNumber} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {auaRequest} from '@/trovik/onboarding/common/authentication/auaRequest';
import type {Capture} from '@/trovik/onboarding/common/capture/capture';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {applicantHeaders, newFeSessionId} from '../service/fseHeaders';
import {getFseOnbApiUrl} from '../service/getFseOnbApiUrl';
import {fseDeclarations} from './fseDeclarations';

/** The part that all request bodies share while the screen is open. */
export const newCommonPart = () => ({
  customerId: agentNumber(),
  feSessionId: generateNumber(12, false),
  langId: MessageConst.LANGUAGE_ID,
  ver: '1.0',
});

type CommonPart = ReturnType<typeof newCommonPart>;

export async function saveConsentData(common: CommonPart, signal: AbortSignal): Promise<boolean> {
  if (!(await refreshLocation(signal))) return false;
  const consents = fseDeclarations.map(declaration => ({
    consent: true,
    consentType: text.FSE_REGISTRATION,
    consentMode: text.TROVIK_APP,
    mobileNumber: common.customerId,
    consentPurpose: text.FSE_AUTHENTICATION,
    consentDescription: declaration.text,
  }));
  const meta = {appId: store.getState().fseAppId, appType: text.PRM_FSE};
  const saved = await initiateAPICall(
    getFseOnbApiUrl('FSE_AUA_CONSENT'),
    async () => ({
      'Content-Type': MessageConst.CONTENT_TYPE_VALUE,
      'User-Agent': 'Android',
      ...applicantHeaders(),
      Authorization: await fseBasicAuthorization(),
      feSessionId: newFeSessionId(),
    }),
    {data: {consents}, meta, timeStamp: timeStamp(), ...common},
    signal,
  );
  return !!saved;
}

export async function authenticate(capture: Capture, common: CommonPart): Promise<boolean> {
  const appId = store.getState().fseAppId;
  const accepted = await initiateAPICall(
    `${getFseOnbApiUrl('FSE_AUA_BIOMETRIC')}?appId=${encodeURIComponent(appId)}`,
    async () => ({
      ...jsonHeaders,
      ...applicantHeaders(),
      Authorization: await docBasicAuthorization(),
      feSessionId: newFeSessionId(),
      customerhandletype: text.PRM,
    }),
    {
      ...auaRequest(capture, {appId, auaType: 'PRM', custType: 'PRM'}),
      promoterNumber: common.customerId,
      timeStamp: timeStamp(),
      ...common,
    },
  );
  return !!accepted;
}
