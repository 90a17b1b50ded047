// The ways out of a step.
import {openRoute} from '@/trovik/core/navigation/openRoute';

/** Closes every step. It also works if none is open any more. */
export const toFirstScreen = () => openRoute('appTabs');

/** `mobileNo` is the masked number that some of the messages quote. */
export const openFailure = (parseError: string | undefined, mobileNo?: string) =>
  openRoute('FailureScreen', {parseError, mobileNo});

/** Leads out of a step, once its work has ended. */
export type Exit = () => void;

export const toFailure =
  (...failure: Parameters<typeof openFailure>): Exit =>
  () =>
    openFailure(...failure);
