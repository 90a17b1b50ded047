import {useCategories} from '@/bbps/common/landing/useCategories';
import {getCategories} from '../requests/billRequests';
import type {MerchantNavigation} from '../routeTypes';
import {useMerchantBills} from './useMerchantBills';

export function useLanding(navigation: MerchantNavigation) {
  const edition = useMerchantBills(navigation);
  const categoryResponseList = useCategories(edition.status, getCategories);
  return {...edition, categoryResponseList};
}
