import type {distributorRoutes} from '../../../src/trovik/onboarding/distributor/routes';
import type {Scenes} from '../scene';

export const distributor: Scenes<typeof distributorRoutes> = {};
