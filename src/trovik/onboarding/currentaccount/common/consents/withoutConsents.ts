import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';

export const withoutConsents = (
  list: readonly ConsentRecord[],
  ...ids: (string | false)[]
): ConsentRecord[] => list.filter(({consentId}) => !ids.includes(consentId));
