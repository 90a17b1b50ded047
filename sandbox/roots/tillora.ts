// Ways into the merchant's and retailer's root that skip the road there.
import {navigationRef} from '../../src/currentaccount/navigationRef';
import {until} from './until';

/** Goes to any screen of the stack that the host has started. */
export async function openInTillora(route: string, parameters?: object): Promise<void> {
  await until(navigationRef.isReady);
  navigationRef.navigate(route, parameters, {pop: true});
}
