// Where a saved edit leads.
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch, store} from '@/trovik/core/state/store';
import type {Exit} from '../steps/exits';

/** The review closed itself before the edit opened, so a new one reads the application again. */
export function returnToReview(): void {
  dispatch.editReviewFlag(false);
  navigationRef.goBack();
  openRoute('ReviewScreen', {fromScreen: 'ReviewScreen'});
}

/** Leads back to the review if that opened the edit, otherwise on to `next`. */
export const afterEdit = (next: 'BusinessDetails' | 'NomineeDetails'): Exit =>
  store.getState().editReviewFlag ? returnToReview : () => openRoute(next, {fromScreen: next});
