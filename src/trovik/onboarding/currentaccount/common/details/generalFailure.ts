import {toldFailure} from '../content/toldFailure';
import {Cont} from '../tables/Cont';

/** The failure that the profile and address steps show if the bank has given no reason. */
export const generalFailure = (code?: string) =>
  toldFailure(Cont.basicDetailsError, Cont.somethingWentWrong, code);
