// The requests of the onboarding flows about the open application. After a failure a request returns nothing, or false,
// and the user has been told. The agent's own sign-up uses the same endpoints in auth/signUp.

import {settings} from '@/settings';
import {type Headers, jsonHeaders, mergeHeaders} from '@/shared/requests/http';
import {photoForm} from '@/shared/requests/photoForm';
import {generateNumber, generateRandomFeSessionId, timeStamp} from '@/shared/requests/random';
import {appVersion} from '@/trovik/core/environment';
import {positionHeaders} from '@/trovik/core/phone/positionHolder';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {getOnbApiUrl} from '@/trovik/core/requests/onboardingEndpoints';
import {
  accessToken,
  exactPosition,
  hasId,
  initiateAPICall,
  requestOrTell,
} from '@/trovik/core/requests/parallelRequests';
import {fetchNativeHeaders, getDeviceID, getUpdatedDeviceModel} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {MessageConst} from '@/trovik/texts/MessageConst';
import type {OnboardingAppState} from './applicationState';

/** "PRM": an agent's own application. "RET": that of a retailer whom the agent onboards. */
export type AppType = 'PRM' | 'RET';

const newSessionId = () => generateRandomFeSessionId(12);

export const applicationHeaders = (own: Headers) =>
  mergeHeaders({...jsonHeaders, channel: 'PAPP'}, accessToken(), {contentid: generateNumber(5, true)}, own);

/**
 * Adds the headers that describe the phone, without the agent's number. `own` wins over them, as they may hold the
 * agent's own app type.
 */
const withPhoneHeaders = (own: Headers) =>
  mergeHeaders({...fetchNativeHeaders(), customerhandlenumber: undefined}, applicationHeaders(own));

/** The fields that all bodies share: whose application it is, and the tokens with which it was opened. */
export function commonBody(feSessionId = newSessionId()) {
  const {onBoardData, verificationToken, authToken} = store.getState();
  return {
    customerId: onBoardData?.onboardingMobileNo,
    feSessionId,
    langId: '001',
    ver: '1.0',
    verToken: verificationToken,
    channel: 'PAPP',
    authToken,
    timeStamp: timeStamp(),
  };
}

interface Applicant {
  appType: AppType;
  mobileNo: string;
  /** Once it has ended, the replies are dropped: another customer's application may be open by then. */
  signal?: AbortSignal;
}

/**
 * Opens a customer's application and sends them an OTP. Returns whether it was sent. Unless the same application was
 * open already, `onOtherApplication` runs before the OTP is sent.
 */
export async function fetchAppState(applicant: Applicant, onOtherApplication?: () => void): Promise<boolean> {
  const {appType, mobileNo, signal} = applicant;
  const data = await requestOrTell<{appId: string}>({
    url: getOnbApiUrl('FETCH_APP_STATE', appType),
    headers: () =>
      withPhoneHeaders({
        ...positionHeaders(),
        apptype: appType,
        customerhandlenumber: mobileNo,
        feSessionId: newSessionId(),
      }),
    payload: '',
    signal,
  });
  if (!data || !hasId(data.appId)) return false;
  if (data.appId !== store.getState().onBoardData?.appId) onOtherApplication?.();
  dispatch.saveOnboardData({onboardingMobileNo: mobileNo, appId: data.appId});
  dispatch.saveLatestCustomer(mobileNo);
  return sendOTP(applicant);
}

export async function sendOTP({appType, mobileNo, signal}: Applicant): Promise<boolean> {
  const data = await requestOrTell<{verificationToken: string}>({
    url: getOnbApiUrl('SEND_OTP', appType),
    headers: () => withPhoneHeaders({...positionHeaders(), apptype: appType, feSessionId: newSessionId()}),
    payload: {
      requestType: 'RET_ONB',
      ver: appVersion,
      feSessionId: newSessionId(),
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

/** Reads the state of the application. The request doesn't name it: the service knows it from the session. */
export const finalalizePhoneState = (appType: AppType, signal?: AbortSignal) =>
  requestOrTell<OnboardingAppState>({
    url: getOnbApiUrl('APP_STATE_PHONE', appType),
    headers: () => applicationHeaders({apptype: appType, feSessionId: newSessionId()}),
    signal,
  });

export interface ConsentEntry {
  consent: boolean;
  consentType: string;
  consentMode: string;
  consentPurpose: string;
  consentDescription: string;
}

export async function postConsents(
  appType: AppType,
  entries: ConsentEntry[],
  signal?: AbortSignal,
): Promise<boolean> {
  if (!(await refreshLocation(signal))) return false;
  const {onBoardData} = store.getState();
  const common = commonBody();
  const data = await requestOrTell({
    url: getOnbApiUrl('CONSENT', appType),
    headers: () =>
      applicationHeaders({
        ...exactPosition(),
        customerHandleType: 'MOBILE',
        'user-agent': 'ANDROID',
        feSessionId: common.feSessionId,
        appType,
      }),
    payload: {
      data: {consents: entries.map(entry => ({...entry, mobileNumber: common.customerId}))},
      meta: {appId: onBoardData?.appId, appType},
      ...common,
    },
    signal,
  });
  return !!data;
}

export const postPanConsent = (appType: AppType, signal?: AbortSignal) =>
  postConsents(
    appType,
    [
      {
        consent: true,
        consentType: MessageConst.DOC_TYPE_PAN,
        consentMode: MessageConst.PAN_VERIFICATION,
        consentPurpose: MessageConst.DOC_PURPOSE,
        consentDescription: MessageConst.I_HAVE_PAN_ORIGINAL_LABLE,
      },
    ],
    signal,
  );

interface FileRegistration {
  appType: AppType;
  docType: string;
  fileRequestId: string;
  /** What the bank replied about a shop photo when it was uploaded. */
  shopPhotoInternalResponseModel?: unknown;
}

/**
 * Registers an uploaded file as a document of the application that is open at the call, even if the next one is opened
 * before the request is sent.
 */
export async function uploadShopDetailDoc(registration: FileRegistration): Promise<boolean> {
  const {appType, docType, fileRequestId, shopPhotoInternalResponseModel} = registration;
  const {onBoardData} = store.getState();
  const headers = async () => ({
    ...jsonHeaders,
    deviceId: await getDeviceID(),
    deviceInfo: getUpdatedDeviceModel(),
    imeiInfo: '11123',
    browserType: 'Web-Kit-Flow',
    osVersion: 'ANDROID',
    processorInfo: 'Dual Core',
    customerhandlenumber: onBoardData?.onboardingMobileNo,
    customerhandletype: 'MOBILE',
    channel: 'ANDROID',
    appType: 'RET',
    contentid: generateNumber(5, true),
  });
  const data = await initiateAPICall(getOnbApiUrl('UPLOAD_DOCS', appType), headers, {
    fileRequestId,
    docNumber: settings.codes.placeholderDocumentNumber,
    docType,
    metaRequestDTO: {appType, applicationId: onBoardData?.appId},
    shopPhotoInternalResponseModel,
    ...commonBody(generateNumber(12, false)),
  });
  return !!data;
}

/**
 * Uploads a picture and registers it as a document of the application. It isn't registered if `signal` has ended
 * meanwhile, as another application may be open by then.
 */
export async function uploadFiles(
  uri: string,
  appType: AppType,
  docType: string,
  signal?: AbortSignal,
): Promise<boolean> {
  const file = await initiateAPICall<{fileRequestId: string}>(
    getOnbApiUrl('UPLOAD_FILES', appType),
    {'Content-Type': 'multipart/form-data'},
    photoForm(uri),
    signal,
  );
  return (
    !!file &&
    hasId(file.fileRequestId) &&
    uploadShopDetailDoc({appType, docType, fileRequestId: file.fileRequestId})
  );
}
