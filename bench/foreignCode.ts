// What a start must leave unloaded, for the scenes' `without`. Each pattern names what is allowed, so that a new
// feature or library is caught without being listed.
import {dependencies} from '../package.json';

/** Both roots need these for their first frame. */
const groundLibraries = [
  'react',
  'react-native',
  '@react-native-firebase/analytics',
  '@react-native-firebase/app',
  '@react-navigation/native',
  '@react-navigation/native-stack',
  'lucide-react-native',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
];

export const storeLibraries = ['@reduxjs/toolkit', 'react-redux'];

/** The libraries of `package.json` beyond the ground and those named. */
export function librariesBut(...used: string[]): RegExp {
  const others = Object.keys(dependencies).filter(name => ![...groundLibraries, ...used].includes(name));
  return new RegExp(`^node_modules/(${others.join('|')})/`);
}

/** All in the folders of the field-force app but its ground, the tables of routes, and the paths named. */
export function featuresBut(...opened: string[]): RegExp {
  const ground = ['core/', 'navigation/(?!KpiHeader)', 'assets/pictures', '.*[rR]outes\\.ts$'];
  return new RegExp(`^src/trovik/(?!${[...ground, ...opened].join('|')}).*/`);
}

/** Its host modules begin with "RN". */
export const tillora = /^src\/(bbps\/|currentaccount\/|host\/(RN|sha512lib))/;

export const trovik = /^src\/trovik\//;

export const besideBills = (edition: 'retailer' | 'merchant') => ({
  'the other root': trovik,
  'the other edition': new RegExp(`^src/bbps/(?!common/|${edition}/)`),
  // The root's switch stands in its folder.
  'self-service': /^src\/currentaccount\/(?!App\.|navigationRef)/,
});
