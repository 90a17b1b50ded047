// The last requests of an agent's sign-up: they send the profile photo, if there is one, register the agent, and end the
// session. Each function returns whether it has worked; a failure was shown to the user. Nothing more is sent once
// `signal` has ended: the next applicant may have begun, and would be registered.

import {settings} from '@/settings';
import {mergeHeaders} from '@/shared/requests/http';
import {photoForm} from '@/shared/requests/photoForm';
import {generateNumber} from '@/shared/requests/random';
import {appVersion} from '@/trovik/core/environment';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {getLocation, positionHeaders} from '@/trovik/core/phone/positionHolder';
import {getAddress, refreshLocation} from '@/trovik/core/phone/positions';
import {fillIn, getApiUrl, SESSION_LOGOUT_UAT_URL} from '@/trovik/core/requests/endpoints';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {getOnbApiUrl} from '@/trovik/core/requests/onboardingEndpoints';
import {
  accessToken,
  getAPITechnicalError,
  hasId,
  requestOrTell,
  requestQuietly,
  standardHeaders,
  tellFailure,
} from '@/trovik/core/requests/parallelRequests';
import {store} from '@/trovik/core/state/store';
import {finalalizePhoneState} from '@/trovik/onboarding/common/application/applicationRequests';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {forgetCustomerId} from './customerIds';
import {logoutSession} from './sessionLogout';

const common = () => {
  const {onBoardData, verificationToken, authToken} = store.getState();
  return {
    timeStamp: Date.now(),
    feSessionId: generateNumber(12, false),
    ver: appVersion,
    verToken: verificationToken,
    channel: 'PAPP',
    authToken,
    customerId: onBoardData?.onboardingMobileNo,
  };
};

/** How far a registration has come. The photo step keeps this, and the next try continues there. */
export interface Registration {
  /** The photo that the bank has already stored. */
  photo?: string;
  /** "in doubt": the answer was lost, so the bank may have accepted it. */
  end?: 'accepted' | 'in doubt';
}

/** Completes the sign-up, with or without a photo. */
export async function signUp(
  registration: Registration,
  signal: AbortSignal,
  photo?: string,
): Promise<boolean> {
  if (!store.getState().merSignUp) return registerAgent(registration, signal, photo);
  // Without an identity check only the photo is left to be sent.
  return !photo || uploadSelfie(photo, signal);
}

/** Doesn't repeat what an earlier try has done. */
async function registerAgent(
  registration: Registration,
  signal: AbortSignal,
  photo?: string,
): Promise<boolean> {
  if (registration.end) {
    const state = await finalalizePhoneState('PRM', signal);
    if (!state) return false;
    if (registration.end === 'accepted' || state.appState === '7003') return true;
  }
  if (photo && photo !== registration.photo) {
    if (!(await uploadFiles(photo, signal))) return false;
    registration.photo = photo;
  }
  return prmSignup(registration, signal, !!photo);
}

async function uploadFiles(uri: string, signal: AbortSignal): Promise<boolean> {
  if (!(await refreshLocation(signal))) return false;
  const file = await requestOrTell<{fileRequestId: string}>({
    url: getOnbApiUrl('UPLOAD_FILES', 'PRM'),
    headers: () =>
      mergeHeaders(
        standardHeaders,
        positionHeaders(),
        {'Content-Type': 'multipart/form-data'},
        accessToken(),
      ),
    payload: photoForm(uri),
    signal,
  });
  return !!file && hasId(file.fileRequestId) && uploadProfileDocument(file.fileRequestId, signal);
}

async function uploadProfileDocument(fileRequestId: string, signal: AbortSignal): Promise<boolean> {
  const document = await requestOrTell({
    url: getOnbApiUrl('UPLOAD_DOCS', 'PRM'),
    headers: () => mergeHeaders(standardHeaders, {appType: 'PRM'}, positionHeaders(), accessToken()),
    payload: {
      fileRequestId,
      docNumber: `PRM-PROFILE-PHOTO-${settings.codes.profilePhotoDocument}`,
      docType: 'PRM-PROFILE-PHOTO',
      metaRequestDTO: {appType: 'PRM', applicationId: store.getState().onBoardData?.appId},
      ...common(),
    },
    signal,
  });
  return !!document;
}

const signUpHeaders = () =>
  mergeHeaders(
    standardHeaders,
    {apptype: 'PRM', contentid: generateNumber(5, true), feSessionId: generateNumber(5, true)},
    positionHeaders(),
    accessToken(),
  );

/** Sends the registration, with the agent's present address. */
async function prmSignup(
  registration: Registration,
  signal: AbortSignal,
  isProfilePhoto: boolean,
): Promise<boolean> {
  const position = getLocation();
  const address = position && (await getAddress(position.latitude, position.longitude));
  if (signal.aborted) return false;
  if (!address?.pin) {
    getAPITechnicalError();
    return false;
  }
  const circle = await requestOrTell<{state: string}>({
    url: getOnbApiUrl('RET_GET_CIRCLE', 'RET') + encodeURIComponent(address.pin),
    headers: signUpHeaders,
    signal,
  });
  if (!circle) return false;

  const {onBoardData, customerID} = store.getState();
  const url = fillIn(getOnbApiUrl('PRM_SIGNUP', 'PRM'), {customerId: customerID});
  const registering = await requestQuietly({
    url,
    headers: signUpHeaders,
    payload: {
      appId: onBoardData?.appId,
      promoterNumber: onBoardData?.onboardingMobileNo,
      reverseGeoAddress: {
        shopAddress: address.address,
        landMark: '',
        city: address.city,
        district: address.district || 'NA',
        state: address.mystate || circle.state,
        pinCode: address.pin,
      },
      ...common(),
      isProfilePhoto,
    },
  });
  // This also counts if the agent has left meanwhile, so the request doesn't take the signal.
  if (registering.end === 'accepted') void forgetCustomerId(onBoardData?.onboardingMobileNo);
  if (signal.aborted) return false;
  const {end} = tellFailure(registering);
  // A refusal changes nothing here: it may come because an earlier, unanswered try has worked.
  if (end === 'lost') registration.end = 'in doubt';
  if (end !== 'accepted') return false;
  registration.end = 'accepted';
  return !!(await finalalizePhoneState('PRM', signal));
}

/** Sends the photo of an agent who signs up without an identity check. */
async function uploadSelfie(uri: string, signal: AbortSignal): Promise<boolean> {
  if (!(await refreshLocation(signal))) return false;
  const {end} = await initiateAPICall({
    url: getApiUrl('SELFIE_UPLOAD'),
    headers: {Accept: 'application/json', 'Content-Type': 'multipart/form-data'},
    payload: photoForm(uri, 'multipart/form-data'),
    opensSignUp: true,
    whenIdle: 'selfie',
    signal,
  });
  return end === 'accepted';
}

export async function endSignUpSession(signal: AbortSignal): Promise<boolean> {
  const hasAnswered = await logoutSession({
    ev2: getApiUrl('SESSION_LOGOUT').replace(CommonConst.APP_SERVICES, CommonConst.APP_SERVICES_EV2),
    uat: SESSION_LOGOUT_UAT_URL,
  });
  if (signal.aborted) return false;
  if (!hasAnswered) onErrorHandler({message2: MessageConst.SERVER_CONNECTION_FAILURE});
  return hasAnswered;
}
