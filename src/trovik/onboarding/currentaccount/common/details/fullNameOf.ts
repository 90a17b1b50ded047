import type {KuaDetails} from '@/trovik/core/state/areas/currentAccount';

/** As the bank is sent it: an empty middle name keeps its blank. */
export const fullNameOf = ({firstName, middleName, lastName}: KuaDetails): string =>
  `${firstName ?? ''}${middleName == null ? '' : ` ${middleName}`} ${lastName ?? ''}`;
