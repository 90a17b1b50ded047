import {useTitle} from '@/shared/hooks/useTitle';
import {Screen} from '@/shared/ui/Screen';
import {SkinContext} from '@/shared/ui/skin';
import {RouteConst} from '../constants/RouteConst';
import {cardSkin} from '../look/skins';
import {Mpin} from '../passcode/Mpin';
import type {ScreenProps} from '../routeTypes';
import {BalanceScreen} from './BalanceScreen';
import {ListViewOptions} from './ListViewOptions';
import {TopBalanceView} from './TopBalanceView';
import {usePasscodeLogin} from './usePasscodeLogin';

/** Self-service can only be entered here: every new dashboard asks for the passcode first. */
export function Dashboard({navigation}: ScreenProps<'Dashboard'>) {
  const {isLoggedIn, validateMpin} = usePasscodeLogin();
  useTitle(isLoggedIn ? RouteConst.Current_Account : RouteConst.VerifyPasscode);

  if (!isLoggedIn) return <Mpin handleClick={validateMpin} />;
  return (
    <Screen>
      <SkinContext value={cardSkin}>
        <TopBalanceView navigateToProfile={() => navigation.navigate('ProfileScreen')} />
        <BalanceScreen />
      </SkinContext>
      <ListViewOptions open={route => navigation.navigate(route)} />
    </Screen>
  );
}
