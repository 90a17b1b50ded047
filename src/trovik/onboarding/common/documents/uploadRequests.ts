// PDF files are sent as plain forms, by core/requests/parallelRequests instead of the request service.
import type {Headers} from '@/shared/requests/http';
import {toForm} from '@/shared/requests/photoForm';
import {generateNumber, generateRandomFeSessionId} from '@/shared/requests/random';
import {setLocation} from '@/trovik/core/phone/positionHolder';
import {initiateDistAPICall} from '@/trovik/core/requests/parallelRequests';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {addressOf, distributorAppType} from '../service/RestApiService';
import {refreshServicePosition} from '../service/servicePosition';

export interface PdfFile {
  path: string;
  /** With its extension. */
  name: string;
}

export interface UploadReply {
  fileRequestId?: string | null;
  shopPhotoResponseModel?: unknown;
}

/** Returns nothing after a failure; the user has then been told. */
export async function uploadPdf({path, name}: PdfFile, url: string, headers: Headers) {
  const position = await refreshServicePosition();
  if (!position) return undefined;
  // `initiateDistAPICall` sends the core's position, which may be old or missing.
  setLocation(position);
  return initiateDistAPICall<UploadReply>(
    url,
    {
      'Content-Type': 'multipart/form-data',
      fesessionid: generateRandomFeSessionId(12),
      channel: OnboardingConst.CHANNEL,
      ...headers,
      contentid: generateNumber(5, true),
    },
    toForm({file: {uri: `file://${path}`, type: 'application/pdf', name}}),
  );
}

export const uploadDocumentFile = (file: PdfFile) =>
  uploadPdf(file, addressOf({endpoint: 'uploadDocFile'}), {appType: distributorAppType()});

export function uploadShopDocumentFile(file: PdfFile, appId: string, manualVerification: string) {
  const actor = {appType: OnboardingConst.RET, actorType: OnboardingConst.RET};
  return uploadPdf(
    file,
    addressOf({endpoint: 'uploadFile', query: {...actor, appId, manualVerification}}),
    actor,
  );
}
