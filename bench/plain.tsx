// What the app is compared with: two small apps of the same libraries.
import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {configureStore} from '@reduxjs/toolkit';
import {type ReactNode, useState} from 'react';
import {AppRegistry, DrawerLayoutAndroid, FlatList, Pressable, Text} from 'react-native';
import {PaperProvider} from 'react-native-paper';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import type {OutletRow} from '../src/trovik/core/state/areas/outlets';
import {Row} from '../src/trovik/outlets/DataTableComp';

/**
 * The reducer returns its state unchanged: the store is there for its cost alone.
 */
const store = configureStore({reducer: (state: object = {}) => state});
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/**
 * The same providers surround both small apps. `initialWindowMetrics` comes from the phone's
 * constants, so the children are drawn in the first frame without waiting for the insets to be
 * measured.
 */
const App = ({children}: {children: ReactNode}) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <Provider store={store}>
      <PaperProvider>
        <NavigationContainer>{children}</NavigationContainer>
      </PaperProvider>
    </Provider>
  </SafeAreaProvider>
);

const Hello = () => <Text>Hello</Text>;

const TabNavigator = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="hello" component={Hello} />
  </Tabs.Navigator>
);

/** One small screen in a drawer, a stack and tabs. */
const OneScreen = () => (
  <App>
    <DrawerLayoutAndroid drawerWidth={300} renderNavigationView={() => <Text>Menu</Text>}>
      <Stack.Navigator>
        <Stack.Screen name="tabs" component={TabNavigator} />
      </Stack.Navigator>
    </DrawerLayoutAndroid>
  </App>
);

/**
 * The routes must equal the names of the screens in `TwoScreens`. The benchmark finds the buttons
 * by the labels made from them, "Open Empty" and "Open List".
 */
const Home = ({navigation}: {navigation: {navigate: (route: string) => void}}) =>
  ['Empty', 'List'].map(route => (
    <Pressable key={route} onPress={() => navigation.navigate(route)}>
      <Text>Open {route}</Text>
    </Pressable>
  ));

function List() {
  const [rows, showOutlets] = useState<OutletRow[]>([]);
  // The benchmark fills the list through this global, which has the same name in the app's bundle,
  // so one function can time both. It exists only once this screen has been rendered, so the list
  // must be opened first.
  Object.assign(globalThis, {showOutlets});
  // With a fixed height the list computes positions instead of measuring rows: the row with index
  // 3 starts at 180.
  return (
    <FlatList
      data={rows}
      getItemLayout={(_, index) => ({length: 60, offset: 60 * index, index})}
      renderItem={({item, index}) => <Row row={item} number={index + 1} click={() => undefined} />}
    />
  );
}

/** A stack that opens an empty screen, and one with nothing but a list. */
const TwoScreens = () => (
  <App>
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Home} />
      <Stack.Screen name="Empty">{() => <Text>Nothing here</Text>}</Stack.Screen>
      <Stack.Screen name="List" component={List} />
    </Stack.Navigator>
  </App>
);

// Registering draws nothing. A root is rendered when `start` is called with its name, so one
// bundle can serve for both apps.
AppRegistry.registerComponent('oneScreen', () => OneScreen);
AppRegistry.registerComponent('twoScreens', () => TwoScreens);
