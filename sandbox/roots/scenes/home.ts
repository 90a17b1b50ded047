import type {homeRoutes, pageRoutes} from '@/trovik/home/routes';
import type {Scenes} from '../scene';

export const home: Scenes<typeof homeRoutes & typeof pageRoutes> = {
  Dashboard: {},
  'Dashboard:metro': {mobileNo: '9000000003'},
  CustomWebView: {params: {formlink: 'https://pages.trovik.example/forms/Market%20feedback'}},
  fastag: {},
  Help: {},
  TutorialModule: {},
};
