import {toForm} from '../../../shared/requests/photoForm';
import {refreshLocation} from '../../core/phone/positions';
import {getApiUrl} from '../../core/requests/endpoints';
import {initiateOpenApiCall} from '../../core/requests/initiateAPICall';
import {load} from '../../core/requests/load';
import {getAPITechnicalError} from '../../core/requests/onboardingRequests';
import type {ServiceResponse} from '../../core/requests/replies';
import {dispatch} from '../../core/state/store';

const headers = {'Content-Type': 'multipart/form-data'};

const picture = (uri: string, name = 'image.jpg') => ({uri, type: 'multipart/form-data', name});

/** Gives the id that the bank files the photos under, or nothing after a failure, which the user has been told of. */
async function capture(form: FormData): Promise<string | undefined> {
  dispatch.toggleLoader(true);
  if (!(await refreshLocation())) return undefined;
  return load(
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
}

export const uploadPhoto = (type: string, outletNo: string, photo: string) =>
  capture(toForm({type, outletNo, file: picture(photo)}));

export const uploadBranding = (outletNo: string, inside: string, outside: string) =>
  capture(toForm({outletNo, file: picture(inside), file2: picture(outside, 'image1.jpg'), type: 'Branding'}));

/** Tells whether the photos are gone. */
export async function deletePhotos(fileId: string): Promise<boolean> {
  const areGone = await load(
    {
      url: getApiUrl('DELETE_COMPLIANCE_IMAGES'),
      headers,
      // The service knows photos of every kind by this type.
      payload: toForm({type: 'Branding', fileId}),
      whenIdle: 'deletion of visit photos',
      read: () => true,
    },
    initiateOpenApiCall,
  );
  return !!areGone;
}
