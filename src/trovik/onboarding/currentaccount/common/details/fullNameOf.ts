import type {KuaDetails} from '@/trovik/core/state/areas/currentAccount';

/** The full name as it is sent to the bank: an empty middle name keeps its space. */
export const fullNameOf = ({firstName, middleName, lastName}: KuaDetails): string =>
  `${firstName ?? ''}${middleName == null ? '' : ` ${middleName}`} ${lastName ?? ''}`;
