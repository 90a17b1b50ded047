// The ways out of a step.
import {openRoute} from '@/trovik/core/navigation/openRoute';

/** Closes every step. It needs none of them to be open still. */
export const toFirstScreen = () => openRoute('appTabs');

/** `mobileNo` is the masked number that some of the messages quote. */
export const openFailure = (parseError: string | undefined, mobileNo?: string) =>
  openRoute('FailureScreen', {parseError, mobileNo});

/** It is taken once the loader is off, since the next screen may switch that on again. */
export type Exit = () => void;

export const toFailure =
  (...failure: Parameters<typeof openFailure>): Exit =>
  () =>
    openFailure(...failure);
