import type {captureRoutes} from '@/trovik/onboarding/common/routes';
import type {Scenes} from '../scene';

export const capture: Scenes<typeof captureRoutes> = {FaceAuthenticationConsent: {}};
