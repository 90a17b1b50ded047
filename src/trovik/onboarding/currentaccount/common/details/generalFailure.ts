import {toldFailure} from '../content/toldFailure';
import {Cont} from '../tables/Cont';

/** What the profile and the address say when the bank has not. */
export const generalFailure = (code?: string) =>
  toldFailure(Cont.basicDetailsError, Cont.somethingWentWrong, code);
