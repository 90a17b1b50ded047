import type {Routes} from '@/trovik/core/navigation/routeTypes';
import {Dashboard} from './Dashboard';
import {CustomWebView} from './pages/CustomWebView';
import {FastTag} from './pages/FastTag';
import {HelpScreen} from './pages/HelpScreen';
import {TutorialModule} from './pages/TutorialModule';

declare module '../core/navigation/routeTypes' {
  interface RouteParameters {
    Dashboard: FromScreen;
    CustomWebView: {formlink: string};
    fastag: undefined;
    Help: undefined;
    TutorialModule: undefined;
  }
}

export const homeRoutes = {
  Dashboard: {header: 'menu', screen: () => Dashboard},
} satisfies Routes;

export const pageRoutes = {
  CustomWebView: {header: 'none', screen: () => CustomWebView},
  fastag: {header: 'none', screen: () => FastTag},
  Help: {header: 'feature', title: 'Help And Support', screen: () => HelpScreen},
  TutorialModule: {header: 'feature', title: 'Tutorial Videos', screen: () => TutorialModule},
} satisfies Routes;
