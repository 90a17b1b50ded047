// The ways out of a step that can't go on.
import {openRoute} from '../../../core/navigation/openRoute';

/** Closes every step. It needs none of them to be open still. */
export const toFirstScreen = () => openRoute('appTabs');

/** `mobileNo` is the masked number that some of the messages quote. */
export const openFailure = (parseError: string | undefined, mobileNo?: string) =>
  openRoute('FailureScreen', {parseError, mobileNo});
