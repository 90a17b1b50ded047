import {failureFromContent} from '../content/failureFromContent';
import {Cont} from '../tables/Cont';

/** The failure that the profile and address steps show if the bank has given no reason. */
export const generalFailure = (code?: string) =>
  failureFromContent(Cont.basicDetailsError, Cont.somethingWentWrong, code);
