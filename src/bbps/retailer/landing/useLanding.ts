/*
 * Joins the bill handling of the landing with the categories it requests, and logs the first show.
 */
import {useCategories} from '@/bbps/common/landing/useCategories';
import {logEvent} from '@/host/RNFirebaseAnalyticsBridge';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {Constants} from '../Constants';
import {getCategories} from '../requests/billRequests';
import type {RetailerNavigation} from '../routeTypes';
import {useRetailerBills} from './useRetailerBills';

export function useLanding(navigation: RetailerNavigation) {
  useOnFirstShow(() => logEvent(Constants.CATEGORY_LIST_LANDING));
  const edition = useRetailerBills(navigation);
  // The edition's own status is used, so bills and categories share one loader and one error.
  const categoryResponseList = useCategories(edition.status, getCategories);
  return {...edition, categoryResponseList};
}
