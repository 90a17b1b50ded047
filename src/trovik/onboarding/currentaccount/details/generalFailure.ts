import {errorPrismicValue} from '../content/errorPrismicValue';
import {Cont} from '../tables/Cont';
import type {Failure} from '../widgets/ErrorLines';

/** What the profile and the address say when the bank has not. */
export const generalFailure = (code?: string): Failure => ({
  code,
  message: errorPrismicValue(Cont.basicDetailsError, Cont.somethingWentWrong),
});
