// The host app starts one of these roots by name. The bundler loads an import when it is first used, so a
// root's code waits until that root starts. React Native's tools look for a file of this name.
import {AppRegistry} from 'react-native';
import {App} from './src/currentaccount/App';
import {settings} from './src/settings';
import {AppTrovik} from './src/trovik/AppTrovik';

if (settings.debug === false) console.log = () => undefined;

AppRegistry.registerComponent('tillora', () => App);
AppRegistry.registerComponent('trovik', () => AppTrovik);
