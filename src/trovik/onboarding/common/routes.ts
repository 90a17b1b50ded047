import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {FaceAuthenticationConsent} from './capture/FaceAuthenticationConsent';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    FaceAuthenticationConsent: undefined;
  }
}

export const captureRoutes = {
  FaceAuthenticationConsent: {
    header: 'feature',
    title: () => CommonConst.FACE_AUTHENTICATION_LABEL,
    screen: () => FaceAuthenticationConsent,
  },
} satisfies Routes;
