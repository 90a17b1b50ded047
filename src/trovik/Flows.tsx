// Everything after the splash screen: a navigation container with the navigator of the current flow.

import {DefaultTheme, NavigationContainer} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {trackScreen} from '@/shared/track';
import {Boundary} from '@/shared/ui/Boundary';
import {COLORS} from '@/trovik/core/look/colors';
import {navigationRef} from '@/trovik/core/navigation/openRoute';
import {stopWaitingCalls} from '@/trovik/core/requests/initiateAPICall';
import {useAppState} from '@/trovik/core/state/store';
import {AutheticationStackNavigator} from '@/trovik/navigation/AutheticationStackNavigator';
import {DrawerNavigator} from '@/trovik/navigation/DrawerNavigator';
import {toSignIn} from '@/trovik/navigation/toSignIn';

const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, background: COLORS.screenBackground}};

export function Flows() {
  const appFlow = useAppState('appFlow');
  const shownRoute = useRef<string | undefined>(undefined);

  // Waiting calls must not be sent if the host closes the app and starts it again in the same run.
  useEffect(() => stopWaitingCalls, []);

  const logRoute = () => {
    const name = navigationRef.getCurrentRoute()?.name;
    const former = shownRoute.current;
    if (!name || name === former) return;
    // Set at once, since one step may call this function several times.
    shownRoute.current = name;
    void trackScreen(name).then(isLogged => {
      // If the view wasn't logged, the next change may try again.
      if (!isLogged && shownRoute.current === name) shownRoute.current = former;
    });
  };

  return (
    // The key gives each flow new navigation, without the former routes.
    <Boundary key={appFlow} wayBack={toSignIn}>
      <NavigationContainer
        ref={navigationRef}
        theme={theme}
        navigationInChildEnabled
        onReady={logRoute}
        onStateChange={logRoute}
      >
        {appFlow === 'AUTHENTICATION' && <AutheticationStackNavigator />}
        {appFlow === 'DASHBOARDFLOW' && <DrawerNavigator />}
      </NavigationContainer>
    </Boundary>
  );
}
