import type {Failure} from '../widgets/ErrorLines';
import {errorPrismicValue} from './errorPrismicValue';

/** A failure with its message from the server's content. */
export const failureFromContent = (groupKey: string, errorId: string, code?: string): Failure => ({
  code,
  message: errorPrismicValue(groupKey, errorId),
});
