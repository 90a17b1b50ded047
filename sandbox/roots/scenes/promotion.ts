import type {promotionRoutes} from '../../../src/trovik/promotion/routes';
import type {Scenes} from '../scene';

export const promotion: Scenes<typeof promotionRoutes> = {};
