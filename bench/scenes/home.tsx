/*
 * Compares opening a form from a dashboard tile with opening an almost empty screen in a bare
 * stack. Each step runs from the press to the first text of the new screen and is measured once,
 * since a repeat would start from a screen that is already open.
 */
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {Pressable, Text} from 'react-native';
import type {Scenes} from '../scene';

function TwoScreens() {
  const Stack = createNativeStackNavigator();
  return (
    <Stack.Navigator>
      <Stack.Screen name="First">
        {({navigation}) => (
          <Pressable onPress={() => navigation.navigate('Empty')}>
            <Text>Open</Text>
          </Pressable>
        )}
      </Stack.Screen>
      <Stack.Screen name="Empty">{() => <Text>Nothing here</Text>}</Stack.Screen>
    </Stack.Navigator>
  );
}

export const scenes: Scenes = {
  'From a tile to the first frame of a form / a stack that opens an empty screen': {
    async own({open, measure, press, until}) {
      await open('Dashboard');
      await measure(() => press('Outlet Business Summary').then(() => until('Search')));
    },
    // The stack mounts its second screen on navigation, so the awaited text can't be there before
    // the press.
    async against({draw, measure, press, until}) {
      await draw(<TwoScreens />);
      await measure(() => press('Open').then(() => until('Nothing here')));
    },
  },
};
