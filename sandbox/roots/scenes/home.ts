import type {homeRoutes, pageRoutes} from '@/trovik/home/routes';
import {AGENTS} from '../../bank/numbers';
import type {Scenes} from '../scene';

export const home: Scenes<typeof homeRoutes & typeof pageRoutes> = {
  Dashboard: {},
  'Dashboard:metro': {mobileNo: AGENTS.atMetroStations},
  CustomWebView: {params: {formlink: 'https://pages.trovik.example/forms/Market%20feedback'}},
  fastag: {},
  Help: {},
  TutorialModule: {},
};
