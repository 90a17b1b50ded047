import {toForm} from '@/shared/requests/photoForm';
import {track} from '@/shared/track';
import type {CorrAddressBody} from '@/trovik/core/state/areas/currentAccountDetails';
import {store} from '@/trovik/core/state/store';
import {firmNameOf, nearestBusinessAddress} from '../common/application/appState';
import {getAppState} from '../common/application/getAppState';
import {saveCustomerRecord} from '../common/details/detailRequests';
import {apiCall} from '../common/service/apiCall';
import {applicant} from '../common/service/applicant';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

/** Address and name of the shop from its business documents; empty if they don't contain them. */
export async function fetchRegisteredShop(): Promise<{address: string; tradeName: string}> {
  const reply = await getAppState(FCont.CA_CORR_ADD_GET_APP_STATE_START);
  if (reply.end !== 'accepted' || !Array.isArray(reply.data?.documents)) return {address: '', tradeName: ''};
  track(FCont.CA_CORR_ADD_GET_APP_STATE_END);
  return {address: nearestBusinessAddress(reply.data), tradeName: firmNameOf(reply.data)};
}

export async function saveCorrAddress(data: CorrAddressBody) {
  const reply = await saveCustomerRecord({
    path: URL.SAVE_CORR_ADDRESS_URL,
    data,
    meta: {appType: Cont.CA_BIOMETRIC},
    start: FCont.CA_BASIC_DETAILS_SAVE_CORRS_ADDRESS_START,
  });
  const isSaved = reply.meta?.code === Err.E_8030 && !!reply.data;
  if (isSaved) track(FCont.CA_BASIC_DETAILS_SAVE_CORRS_ADDRESS_END);
  return {reply, isSaved};
}

export type Side = 'front' | 'inside';

export interface PhotoAttempt {
  shopName: string;
  isSoleProp: boolean;
  needsVerification: boolean;
  /** Counted from 0, first as a sole proprietor and again as an individual. */
  number: number;
  /** Where each photo was taken. Missing if the position isn't known yet when the photo is sent. */
  positions: Partial<Record<Side, {latitude: number; longitude: number}>>;
}

const PARTS = {front: Cont.CAS_PARAM_SHOP_FRONT_IMAGE, inside: Cont.CAS_PARAM_SHOP_INSIDE_IMAGE};

const latLong = (at: PhotoAttempt['positions'][Side]) => `${at?.latitude ?? ''},${at?.longitude ?? ''}`;

export function verifyShopPhoto(side: Side, uri: string, attempt: PhotoAttempt) {
  const {shopName, isSoleProp, needsVerification, number, positions} = attempt;
  const {mobileNumber, appId} = applicant();
  const customerId = store.getState().caCustomerId;
  const part = PARTS[side];
  return apiCall({
    method: 'POST',
    path: URL.VERIFY_IMAGES_URL,
    at: {customerId},
    // There is no content type here: the platform adds it, with the form's boundary.
    headers: {
      mobileNumber,
      shopfrontlatlong: latLong(positions.front),
      shopinsidelatlong: latLong(positions.inside),
    },
    body: toForm({
      ...(shopName && {[Cont.CAS_PARAM_SHOP_NAME]: shopName}),
      [Cont.CAS_PARAM_TRANSACTION_ID]: `${appId}_${isSoleProp ? 's' : 'i'}${number}`,
      [Cont.CAS_PARAM_IS_SOLE_PROP]: String(isSoleProp),
      [part]: {uri, type: Cont.APPLICATION_JPEG, name: `${customerId}${part}${Date.now()}.jpg`},
      [Cont.CAS_PARAM_INDISHOP_VERIENABLED]: String(needsVerification),
    }),
    start: FCont.CA_CORR_ADD_UPLOAD_IMAGES_START,
    success: side === 'inside' ? FCont.CA_CORR_ADD_UPLOAD_IMAGES_END : undefined,
  });
}
