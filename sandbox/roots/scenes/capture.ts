import type {captureRoutes} from '../../../src/trovik/onboarding/common/routes';
import type {Scenes} from '../scene';

export const capture: Scenes<typeof captureRoutes> = {FaceAuthenticationConsent: {}};
