import type {currentAccountRoutes} from '../../../src/trovik/onboarding/currentaccount/routes';
import type {Scenes} from '../scene';

export const currentAccount: Scenes<typeof currentAccountRoutes> = {};
