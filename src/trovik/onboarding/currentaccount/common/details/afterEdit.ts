import {openRoute} from '@/trovik/core/navigation/openRoute';
import {store} from '@/trovik/core/state/store';
import {returnToReview} from '../../review/returnToReview';
import type {Exit} from '../steps/exits';

/** Leads from a saved edit back to the review if that opened it, otherwise on to `next`. */
export const afterEdit = (next: 'BusinessDetails' | 'NomineeDetails'): Exit =>
  store.getState().editReviewFlag ? returnToReview : () => openRoute(next, {fromScreen: next});
