// What the app's start is compared with: one small screen in a drawer, a stack and tabs of the same libraries.
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {configureStore} from '@reduxjs/toolkit';
import {AppRegistry, DrawerLayoutAndroid, Text} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';

/**
 * The reducer returns its state as it is, so the store stays an empty object. `Provider` can't do
 * without a store.
 */
const store = configureStore({reducer: (state: object = {}) => state});
/**
 * Made once, outside the components, as a navigator made anew in a render would lose its screens'
 * state.
 */
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

const Hello = () => <Text>Hello</Text>;

const TabNavigator = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="hello" component={Hello} />
  </Tabs.Navigator>
);

/**
 * The navigators have to be inside `NavigationContainer`. The initial metrics let the safe area
 * render its children at once, without waiting to be measured.
 */
const SmallApp = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <Provider store={store}>
      <NavigationContainer>
        <DrawerLayoutAndroid drawerWidth={300} renderNavigationView={() => <Text>Menu</Text>}>
          <Stack.Navigator>
            <Stack.Screen name="tabs" component={TabNavigator} />
          </Stack.Navigator>
        </DrawerLayoutAndroid>
      </NavigationContainer>
    </Provider>
  </SafeAreaProvider>
);

// The app has to be started under this name.
AppRegistry.registerComponent('small', () => SmallApp);
