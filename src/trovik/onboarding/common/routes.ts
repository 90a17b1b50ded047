import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {FaceAuthenticationConsent} from './capture/FaceAuthenticationConsent';

declare module '../../core/navigation/routeTypes' {
  interface RouteParameters {
    FaceAuthenticationConsent: undefined;
  }
}

export const captureRoutes = {
  FaceAuthenticationConsent: {
    header: 'feature',
    title: 'Face Authentication',
    screen: () => FaceAuthenticationConsent,
  },
} satisfies Routes;
