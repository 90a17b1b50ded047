// The host keeps the services' credentials. They are asked for each time, and never stored here.
import {getPromoterKeys, type PromoterKeys} from '@/host/kestrova';

const authorization = (user: keyof PromoterKeys, password: keyof PromoterKeys) => async () => {
  const keys = await getPromoterKeys();
  return `Basic ${btoa(`${keys[user]}:${keys[password]}`)}`;
};

export const basicAuthorization = authorization('PROMOTER_USERNAME', 'PROMOTER_PASSWORD');
export const fseBasicAuthorization = authorization('FSE_USERNAME', 'FSE_PASSWORD');
export const docBasicAuthorization = authorization('DOC_USERNAME', 'DOC_PASSWORD');
