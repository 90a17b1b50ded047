import {openRoute} from '../../../core/navigation/openRoute';
import type {RouteTaking} from '../../../core/navigation/routeTypes';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import type {ErrorInfo} from '../../../core/state/areas/overlays';

export type StepRoute = RouteTaking<{fromScreen: string}>;

/** The server's state of each step of an application. */
export type StepStates<Key extends string> = Partial<Record<Key, string>>;

/** A row of a step dashboard. */
export interface Step<Key extends string> {
  key: Key;
  title: string;
  /** Missing for a step that only shows its state. */
  route?: StepRoute;
  opens: (own: string | undefined, all: StepStates<Key>) => boolean;
  /** The popup when it doesn't open, if there is one. */
  refusal: (
    own: string | undefined,
    all: StepStates<Key>,
  ) => Pick<ErrorInfo, 'message2' | 'type'> | undefined;
}

export function pressStep<Key extends string>(
  step: Step<Key>,
  states: StepStates<Key>,
  fromScreen: string,
): void {
  const own = states[step.key];
  if (step.opens(own, states)) {
    if (step.route) openRoute(step.route, {fromScreen});
  } else {
    const refusal = step.refusal(own, states);
    if (refusal) onErrorHandler(refusal);
  }
}
