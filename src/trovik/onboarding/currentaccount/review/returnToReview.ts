import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch} from '@/trovik/core/state/store';

/** Ends a saved edit. The review closed itself before the edit opened, so a new one reads the application again. */
export function returnToReview(): void {
  dispatch.editReviewFlag(false);
  navigationRef.goBack();
  openRoute('ReviewScreen', {fromScreen: 'ReviewScreen'});
}
