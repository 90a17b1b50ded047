import {recordsIn} from '@/shared/asSent';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {useAppState} from '@/trovik/core/state/store';

/** The consents that the server's content has for a step. A missing group asks nothing. */
export function useConsentGroup(screenKey: string): readonly ConsentRecord[] {
  return recordsIn(useAppState('caConsentPrismicRecord')[screenKey]);
}
