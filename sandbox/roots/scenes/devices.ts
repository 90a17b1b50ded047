import type {deviceRoutes} from '../../../src/trovik/devices/routes';
import type {Scenes} from '../scene';

export const devices: Scenes<typeof deviceRoutes> = {};
