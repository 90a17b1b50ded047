import {toForm} from '@/shared/requests/photoForm';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {callOrTell} from '@/trovik/core/requests/callOrTell';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateOpenApiCall} from '@/trovik/core/requests/initiateAPICall';
import {getAPITechnicalError} from '@/trovik/core/requests/parallelRequests';
import type {ServiceResponse} from '@/trovik/core/requests/replies';

const headers = {'Content-Type': 'multipart/form-data'};

const picture = (uri: string, name = 'image.jpg') => ({uri, type: 'multipart/form-data', name});

/**
 * Uploads photos. Returns the id that the bank has given them, or nothing after a failure, which was shown to the user.
 */
const capture = (form: FormData): Promise<string | undefined> =>
  underLoader(async () => {
    if (!(await refreshLocation())) return undefined;
    return callOrTell(
      {
        url: getApiUrl('CAPTURE_COMPLIANCE'),
        headers,
        payload: form,
        whenIdle: 'visit photo',
        read: ({data}: ServiceResponse<{documentId?: string}>) => {
          if (!data?.documentId) getAPITechnicalError();
          return data?.documentId;
        },
      },
      initiateOpenApiCall,
    );
  });

export const uploadPhoto = (type: string, outletNo: string, photo: string) =>
  capture(toForm({type, outletNo, file: picture(photo)}));

export const uploadBranding = (outletNo: string, inside: string, outside: string) =>
  capture(toForm({outletNo, file: picture(inside), file2: picture(outside, 'image1.jpg'), type: 'Branding'}));

/** Deletes photos, and returns whether that has worked. */
export async function deletePhotos(fileId: string): Promise<boolean> {
  const {end} = await initiateOpenApiCall({
    url: getApiUrl('DELETE_COMPLIANCE_IMAGES'),
    headers,
    // The service expects this type for photos of every kind.
    payload: toForm({type: 'Branding', fileId}),
    whenIdle: 'deletion of visit photos',
  });
  return end === 'accepted';
}
