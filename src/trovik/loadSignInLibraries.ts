import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
// biome-ignore lint/style/noRestrictedImports: loaded here, drawn by the kit
import {Pressable, ScrollView, TextInput} from 'react-native';
import {ScreenStack} from 'react-native-screens';
import {Svg} from 'react-native-svg';

/** The bundler evaluates an import when it is first used: this uses the large ones that the sign-in will need. */
export const loadSignInLibraries = (): unknown[] => [
  NavigationContainer,
  createNativeStackNavigator,
  ScreenStack,
  Svg,
  Pressable,
  ScrollView,
  TextInput,
];
