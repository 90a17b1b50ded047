// Converts the shop form into the record that a shop update sends, and back. The record has names of its own.
import type {ShopAddress} from '@/trovik/core/state/areas/rekyc';
import type {TextOf} from '@/trovik/onboarding/common/form/FormField';
import type {Shop} from './shopFields';

const fieldOf: Record<keyof ShopAddress, TextOf<Shop>> = {
  fileRequestID: 'fileRequestId',
  natureOfBusiness: 'natureOfBusiness',
  tenureOfTheShop: 'tenureOfShop',
  shopName: 'shopName',
  shopDisplayName: 'shopDisplayName',
  addressLine1: 'shopNumber',
  addressLine2: 'street',
  addressLine3: 'area',
  landMark: 'landMark',
  pinCode: 'pinCode',
  district: 'district',
  city: 'city',
  state: 'state',
  autoPopulatedAddress: 'addressLine2',
  fileName: 'fileName',
};

const names = Object.keys(fieldOf) as (keyof ShopAddress)[];

export const toShopAddress = (shop: Shop) =>
  Object.fromEntries(names.map(name => [name, shop[fieldOf[name]]])) as Record<keyof ShopAddress, string>;

export const fromShopAddress = (address: Partial<ShopAddress>): Partial<Shop> =>
  Object.fromEntries(names.flatMap(name => (name in address ? [[fieldOf[name], address[name]]] : [])));
