import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {SimAuthenticationWrapper} from './binding/SimAuthenticationWrapper';
import {LoginComp} from './signIn/LoginComp';
import {SignUpComp} from './signUp/SignUpComp';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    login: undefined;
    signup: {fromScreen: string};
    simauthentication: {vmnResp: {vmn: string}; mobileNo: string};
  }
}

/** The first route is the one that opens. */
export const authRoutes = {
  login: {header: 'none', screen: () => LoginComp},
  signup: {header: 'none', screen: () => SignUpComp},
  simauthentication: {header: 'none', screen: () => SimAuthenticationWrapper},
} satisfies Routes;
