// The end of an agent's sign-up: the profile photo, if there is one, and the registration at the agent's address.
// Each step tells whether it succeeded; the user has been told of a failure.

import {settings} from '@/settings';
import {mergeHeaders} from '@/shared/requests/http';
import {photoForm} from '@/shared/requests/photoForm';
import {generateNumber} from '@/shared/requests/random';
import {appVersion} from '@/trovik/core/environment';
import {getLocation, positionHeaders} from '@/trovik/core/phone/positionHolder';
import {getAddress, refreshLocation} from '@/trovik/core/phone/positions';
import {initEncryption} from '@/trovik/core/requests/encryption';
import {fillIn, getApiUrl} from '@/trovik/core/requests/endpoints';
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

/** How far a registration has come. The photo step keeps it, so that the next try begins there. */
export interface Registration {
  /** The photo that the application has. */
  photo?: string;
  /** Whether the bank has accepted it, or may have: its answer was lost. */
  end?: 'accepted' | 'in doubt';
}

/** Registers the agent, with the photo if there is one. */
export async function registerAgent(registration: Registration, photo?: string): Promise<boolean> {
  if (registration.end) {
    const state = await finalalizePhoneState('PRM');
    if (!state) return false;
    if (registration.end === 'accepted' || state.appState === '7003') return true;
  }
  if (photo && photo !== registration.photo) {
    if (!(await uploadFiles(photo))) return false;
    registration.photo = photo;
  }
  return prmSignup(registration, !!photo);
}

async function uploadFiles(uri: string): Promise<boolean> {
  if (!(await refreshLocation())) return false;
  const file = await requestOrTell<{fileRequestId: string}>(
    'POST',
    getOnbApiUrl('UPLOAD_FILES', 'PRM'),
    async () => [
      mergeHeaders(
        standardHeaders,
        positionHeaders(),
        {'Content-Type': 'multipart/form-data'},
        accessToken(),
      ),
      photoForm(uri),
    ],
  );
  return !!file && hasId(file.fileRequestId) && uploadProfileDocument(file.fileRequestId);
}

async function uploadProfileDocument(fileRequestId: string): Promise<boolean> {
  const document = await requestOrTell('POST', getOnbApiUrl('UPLOAD_DOCS', 'PRM'), async () => [
    mergeHeaders(standardHeaders, {appType: 'PRM'}, positionHeaders(), accessToken()),
    await initEncryption({
      fileRequestId,
      docNumber: `PRM-PROFILE-PHOTO-${settings.codes.profilePhotoDocument}`,
      docType: 'PRM-PROFILE-PHOTO',
      metaRequestDTO: {appType: 'PRM', applicationId: store.getState().onBoardData?.appId},
      ...common(),
    }),
  ]);
  return !!document;
}

const signUpHeaders = () =>
  mergeHeaders(
    standardHeaders,
    {apptype: 'PRM', contentid: generateNumber(5, true), feSessionId: generateNumber(5, true)},
    positionHeaders(),
    accessToken(),
  );

/** Registers the agent at the address where they are. */
async function prmSignup(registration: Registration, isProfilePhoto: boolean): Promise<boolean> {
  const position = getLocation();
  const address = position && (await getAddress(position.latitude, position.longitude));
  if (!address?.pin) {
    getAPITechnicalError();
    return false;
  }
  const circle = await requestOrTell<{state: string}>(
    'GET',
    getOnbApiUrl('RET_GET_CIRCLE', 'RET') + encodeURIComponent(address.pin),
    async () => [signUpHeaders()],
  );
  if (!circle) return false;

  const {onBoardData, customerID} = store.getState();
  const url = fillIn(getOnbApiUrl('PRM_SIGNUP', 'PRM'), {customerId: customerID});
  const signedUp = await requestQuietly('POST', url, async () => [
    signUpHeaders(),
    await initEncryption({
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
    }),
  ]);
  if (signedUp.end !== 'accepted') {
    // A refusal may mean that the one before has worked.
    if (signedUp.end === 'lost') registration.end = 'in doubt';
    tellFailure(signedUp);
    return false;
  }
  registration.end = 'accepted';
  return !!(await finalalizePhoneState('PRM'));
}

/** The photo of an agent who joins without an identity check. */
export async function uploadSelfie(uri: string): Promise<boolean> {
  if (!(await refreshLocation())) return false;
  const {end} = await initiateAPICall({
    url: getApiUrl('SELFIE_UPLOAD'),
    headers: {Accept: 'application/json', 'Content-Type': 'multipart/form-data'},
    payload: photoForm(uri, 'multipart/form-data'),
    opensSignUp: true,
    whenIdle: 'selfie',
  });
  return end === 'accepted';
}
