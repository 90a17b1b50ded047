import type {retailerRoutes} from '../../../src/trovik/onboarding/retailer/routes';
import type {Scenes} from '../scene';

export const retailer: Scenes<typeof retailerRoutes> = {};
