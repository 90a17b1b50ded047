import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {reasonOf, runRequest} from '@/trovik/onboarding/common/service/runRequest';
import {currentApplication, customerHeader} from '../application';
import type {Office} from './officeForm';

interface SavedOffice {
  distOfficeData?: Saved<Office> | null;
  /** Id of the document with the photos, and why the bank rejected it. */
  docId?: string | null;
  reason?: string | null;
}

export const getShopDetails = (signal: AbortSignal) =>
  runRequest<SavedOffice>({
    endpoint: 'getDistributorShopDetails',
    id: currentApplication().appId,
    headers: customerHeader(),
    locates: true,
    signal,
  });

export async function saveDistOfficeLocationDetails(distOfficeData: Office): Promise<boolean> {
  const outcome = await runRequest({
    endpoint: 'saveDistOfficeDetails',
    body: {appId: currentApplication().appId, distOfficeData},
    encrypted: true,
  });
  if (outcome.end !== 'accepted') return false;
  if (!outcome.data) onErrorHandler({message2: reasonOf(outcome)});
  return !!outcome.data;
}
