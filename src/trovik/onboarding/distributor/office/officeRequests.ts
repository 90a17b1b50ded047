import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import type {Saved} from '../../common/form/form';
import {reasonOf, runRequest} from '../../common/service/runRequest';
import {currentApplication, customerHeader} from '../application';
import type {Office} from './officeForm';

interface SavedOffice {
  distOfficeData?: Saved<Office> | null;
  /** Of the photos' document, and why it was rejected. */
  docId?: string | null;
  reason?: string | null;
}

/** After a failure the record is empty; there is none only if the step can't go on at all. */
export async function getShopDetails(): Promise<SavedOffice | undefined> {
  const {end, data} = await runRequest<SavedOffice>({
    endpoint: 'getDistributorShopDetails',
    id: currentApplication().appId,
    headers: customerHeader(),
    locates: true,
  });
  return end === 'stopped' ? undefined : (data ?? {});
}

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
