import {onBackBtnHandler} from '../core/onBackBtnHandler';
import {signedOutRoutes} from './routes';
import {stackOf} from './stackOf';

export const AutheticationStackNavigator = stackOf(signedOutRoutes, onBackBtnHandler, {animation: 'none'});
