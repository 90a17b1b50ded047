import {recordsIn} from '@/shared/asSent';
import {store} from '@/trovik/core/state/store';

/** The server's message for a failure, from the content that the login has loaded; empty if it has none. */
export function errorPrismicValue(groupKey: string, errorId: string): string {
  const group = store.getState().caErrorPrismicRecord[groupKey];
  const message = recordsIn(group).find(record => record.errorId === errorId)?.errorMessage;
  return typeof message === 'string' ? message : '';
}
