import {onBackBtnHandler} from '@/trovik/core/navigation/onBackBtnHandler';
import {signedOutRoutes} from './routes';
import {stackOf} from './stackOf';

export const AutheticationStackNavigator = stackOf(signedOutRoutes, onBackBtnHandler, {animation: 'none'});
