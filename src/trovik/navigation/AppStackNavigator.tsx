import {onBackBtnHandler} from '@/trovik/core/navigation/onBackBtnHandler';
import {appRoutes} from './routes';
import {stackOf} from './stackOf';
import {TabNavigation} from './TabNavigation';

const routes = {appTabs: {header: 'none', screen: () => TabNavigation}, ...appRoutes} as const;

export const AppStackNavigator = stackOf(routes, onBackBtnHandler);
