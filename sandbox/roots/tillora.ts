// Opens any screen of the merchant's and retailer's root directly.
import type {LaunchData} from '@/currentaccount/App';
import {navigationRef} from '@/currentaccount/navigationRef';
import {tilloraStacks} from './allScenes';
import {routeOf, type Way} from './scene';
import {until} from './until';

export const allWays = (): Record<string, Way> =>
  Object.assign({}, ...Object.values(tilloraStacks).map(({ways}) => ways));

/** Several stacks have routes of the same name, so the host's screen name decides whose scenes are meant. */
const scenesFor = ({screenName}: LaunchData) =>
  Object.values(tilloraStacks).find(({ways}) =>
    Object.values(ways).some(way => way.screenName === screenName),
  )?.scenes ?? {};

/** The names of the routes of the stack that the host has started, and of their further scenes. */
export function tilloraRoutes(launchData: LaunchData): string[] {
  const drawn = navigationRef.isReady() ? navigationRef.getRootState()?.routeNames : [];
  return [...new Set([...Object.keys(scenesFor(launchData)), ...(drawn ?? [])])];
}

/** Goes to any screen of the stack that the host has started. Without parameters it uses the sample scene. */
export async function openInTillora(launchData: LaunchData, name: string, params?: object): Promise<void> {
  const scene = params ? {params} : scenesFor(launchData)[name];
  await until(navigationRef.isReady);
  await scene?.prepare?.();
  navigationRef.navigate(routeOf(name), scene?.params, {pop: true});
}
