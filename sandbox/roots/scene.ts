// A sample scene is what a route needs to be opened directly, without the steps that lead there.
import type {LaunchData} from '@/currentaccount/App';
import type {RouteName, RouteParameters} from '@/trovik/core/navigation/routeTypes';
import type {FieldAppState} from '@/trovik/core/state/state';
import {answer} from '../bank/answer';
import {newSession} from '../bank/session';

export interface Scene {
  params?: object;
  /** Runs before the route is opened: for what neither the parameters nor the state hold. */
  prepare?: () => unknown;
}

export interface TrovikScene extends Scene {
  /** The part of the state that differs from that of an agent on the home. */
  state?: Partial<FieldAppState>;
  /** A route to open before that state is set: a list, for instance, that would clear the state of its details. */
  from?: RouteName;
  /** Who is signed in. */
  mobileNo?: string;
}

type Given<Parameters> = undefined extends Parameters ? {params?: Parameters} : {params: Parameters};

/** A scene for each of the routes `Needed`. Further ones of a route are named like 'signup:otp'. */
type Table<Parameters, Needed extends keyof Parameters, Base> = {
  [Name in Needed]: Omit<Base, 'params'> & Given<Parameters[Name]>;
} & {
  [Name in Needed & string as `${Name}:${string}`]: Omit<Base, 'params'> & Given<Parameters[Name]>;
};

/** The scenes of a feature of the field-force app; `Rows` are its rows of the route table. */
export type Scenes<Rows> = Table<RouteParameters, keyof Rows & RouteName, TrovikScene>;

/** How a host starts the other root. */
export interface Way extends LaunchData {
  /** What the host answers on this way, if not the usual. */
  answers?: Record<string, unknown>;
}

/** A stack of the other root; `Parameters` tells what each of its routes is opened with. */
export interface Stack<Parameters> {
  /** The ways, by the names that the preview lists. The scenes are opened on the first way. */
  ways: Record<string, Way>;
  scenes: Table<Parameters, keyof Parameters, Scene>;
}

export const routeOf = (sceneName: string) => sceneName.split(':')[0];

/** What the bank usually replies, so that a scene needn't repeat it. */
export function replyTo<Reply>(path: string, body: object = {}, mobileNo?: string): Reply {
  const request = {method: 'POST', host: '', path, query: {}, headers: {}, body: JSON.stringify(body)};
  return answer(request, newSession(mobileNo)).body as Reply;
}
