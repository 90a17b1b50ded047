import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {BackHandler} from 'react-native';
import {useCollection} from '../shared/track';
import {Boundary, type WayBack} from '../shared/ui/Boundary';
import {Empty} from '../shared/ui/Empty';
import {Root} from '../shared/ui/Root';
import {Screen} from '../shared/ui/Screen';
import {screenBoundary} from '../shared/ui/screenBoundary';
import {plainSkin} from '../shared/ui/skin';
import {navigationRef} from './navigationRef';

/** What the host hands over when it starts this root. */
export interface LaunchData {
  screenName?: string;
  screenData?: string;
}

const Stack = createNativeStackNavigator();

/** Closes the host's screen. */
const toHost: WayBack = {go: () => BackHandler.exitApp()};

/** What the merchant and retailer apps open by screen name. */
export function App(_: LaunchData) {
  useCollection();
  return (
    <Root skin={plainSkin}>
      <Boundary wayBack={toHost}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{headerShown: false}} screenLayout={screenBoundary(toHost)}>
            <Stack.Screen name="Placeholder" component={Placeholder} />
          </Stack.Navigator>
        </NavigationContainer>
      </Boundary>
    </Root>
  );
}

const Placeholder = () => (
  <Screen>
    <Empty text="This service is not available yet." />
  </Screen>
);
