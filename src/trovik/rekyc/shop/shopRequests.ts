import {asText, recordsIn} from '@/shared/asSent';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {ShopAddress} from '@/trovik/core/state/areas/rekyc';
import {dispatch} from '@/trovik/core/state/store';
import {type PdfFile, uploadPdf} from '@/trovik/onboarding/common/documents/uploadRequests';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {addressOf} from '@/trovik/onboarding/common/service/RestApiService';
import {
  isAccepted,
  runQuietly,
  runRequest,
  showSomethingWentWrong,
} from '@/trovik/onboarding/common/service/runRequest';
import {restoreToken} from '../currentRetailer';
import {forRetailer, type RequestRow, rekycRequests, shopEditRequests} from '../requestTables';
import type {blankDetails, Shop, ShopLists} from './shopFields';

/**
 * Whether the agent is at the retailer's shop. If the bank doesn't say so, a popup tells the reason, and its button
 * calls `onRefused`.
 */
export async function checkDeviation(signal: AbortSignal, onRefused: () => void): Promise<boolean> {
  const {end, message} = await runQuietly(forRetailer(rekycRequests.checkDeviation, {signal}));
  if (message) onErrorHandler({message2: message, callbackfn: onRefused});
  return end === 'accepted';
}

interface StaticContents {
  natureOfBusinesses?: {natureOfBusinessId: string | number; natureOfBusiness: string}[] | null;
  tenureOfShops?: {tentureOfBusiness: string}[] | null;
}

/** `natureOfBusiness` is missing if the reply, which may be a refusal, doesn't contain it. */
export async function getShopLists(row: RequestRow, signal: AbortSignal): Promise<ShopLists> {
  const {end, value} = await runQuietly<StaticContents>(forRetailer(row, {signal}));
  const {natureOfBusinesses: natures, tenureOfShops: tenures} = value ?? {};
  // The form can't be completed without them.
  if (end !== 'stopped' && !natures) showSomethingWentWrong();
  return {
    natureOfBusiness: natures
      ? recordsIn(natures).map(row => ({value: asText(row.natureOfBusiness), option: row.natureOfBusinessId}))
      : undefined,
    tenureOfShop: recordsIn(tenures).map(row => ({value: asText(row.tentureOfBusiness)})),
  };
}

export interface SavedShop extends Saved<typeof blankDetails> {
  /** The id of an entry in the list. */
  natureOfBusiness?: string | number | null;
  docStatus?: string | number | null;
  reason?: string | null;
}

export function getSavedShop(signal: AbortSignal) {
  restoreToken();
  return runRequest<SavedShop>(forRetailer(rekycRequests.getShopDetails, {signal}));
}

export const uploadDocumentFile = (file: PdfFile) =>
  uploadPdf(file, addressOf({endpoint: 'uploadShopFile'}), {});

export function saveRekycShop(shop: Shop) {
  const body = {
    fileRequestId: shop.fileRequestId,
    natureOfBusiness: shop.natureOfBusinessId,
    shopName: shop.shopName,
    shopNumber: shop.shopNumber,
    street: shop.street,
    area: shop.area,
    addressLine2: shop.addressLine2,
    landMark: shop.landMark,
    pinCode: shop.pinCode,
    district: shop.district,
    city: shop.city,
    state: shop.state,
  };
  restoreToken();
  return isAccepted(forRetailer(rekycRequests.saveDistOfficeLocationDetails, {body}));
}

/** Stores the address for the summary, even if the bank refuses it. */
export async function saveShopAddress(address: ShopAddress) {
  restoreToken();
  const request = forRetailer(shopEditRequests.saveDistOfficeLocationDetails, {body: address});
  const outcome = await runRequest(request);
  if (outcome.end !== 'stopped') dispatch.saveShopDetailsData(address);
  return outcome.end === 'accepted';
}
