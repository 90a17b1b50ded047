import type {marketViewRoutes} from '../../../src/trovik/marketview/routes';
import type {Scenes} from '../scene';

export const marketView: Scenes<typeof marketViewRoutes> = {};
