import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
// biome-ignore lint/style/noRestrictedImports: loaded here, rendered by the kit
import {Pressable, ScrollView, TextInput} from 'react-native';
import {ScreenStack} from 'react-native-screens';
import {Svg} from 'react-native-svg';

/**
 * Loads the large libraries that the sign-in needs. An import is only loaded when it is first used, so this uses them.
 */
export const loadSignInLibraries = (): unknown[] => [
  NavigationContainer,
  createNativeStackNavigator,
  ScreenStack,
  Svg,
  Pressable,
  ScrollView,
  TextInput,
];
