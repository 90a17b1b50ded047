import type {rekycRoutes} from '../../../src/trovik/rekyc/routes';
import type {Scenes} from '../scene';

export const rekyc: Scenes<typeof rekycRoutes> = {};
