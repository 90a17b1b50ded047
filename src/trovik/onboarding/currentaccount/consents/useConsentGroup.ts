import type {ConsentRecord} from '../../../core/state/areas/currentAccount';
import {useAppState} from '../../../core/state/store';

/** The consents that the server's content has for a step. A missing group asks nothing. */
export function useConsentGroup(screenKey: string): readonly ConsentRecord[] {
  const group = useAppState('caConsentPrismicRecord')[screenKey];
  return Array.isArray(group) ? group.filter(Boolean) : [];
}
