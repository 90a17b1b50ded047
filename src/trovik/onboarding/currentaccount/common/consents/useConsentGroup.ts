import {recordsIn} from '@/shared/asSent';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {useAppState} from '@/trovik/core/state/store';

/** The server's consents for a step; none if the group is missing. */
export function useConsentGroup(screenKey: string): readonly ConsentRecord[] {
  return recordsIn(useAppState('caConsentPrismicRecord')[screenKey]);
}
