// Patterns of files that a start must not load, for the scenes' `without`. They list what is allowed instead of what is
// forbidden, so a new feature or library is caught without being added here.
import {dependencies} from '../package.json';

/** Both roots need these for their first frame. */
const basicLibraries = [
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

/** Matches all libraries of `package.json` except the basic ones and those named here. */
export function librariesExcept(...used: string[]): RegExp {
  const others = Object.keys(dependencies).filter(name => ![...basicLibraries, ...used].includes(name));
  return new RegExp(`^node_modules/(${others.join('|')})/`);
}

/** Matches all folders of the field-force app except the basic files, the route tables and the paths named here. */
export function featuresExcept(...opened: string[]): RegExp {
  const basicFiles = ['core/', 'navigation/(?!KpiHeader)', 'assets/pictures', '.*[rR]outes\\.ts$'];
  return new RegExp(`^src/trovik/(?!${[...basicFiles, ...opened].join('|')}).*/`);
}

/** Matches the other root. Most of its host modules begin with "RN". */
export const tillora = /^src\/(bbps\/|currentaccount\/|host\/(RN|sha512lib))/;

export const trovik = /^src\/trovik\//;

export const outsideBills = (edition: 'retailer' | 'merchant') => ({
  'the other root': trovik,
  'the other edition': new RegExp(`^src/bbps/(?!common/|${edition}/)`),
  // These two files serve the whole root, though they are in this folder.
  'self-service': /^src\/currentaccount\/(?!App\.|navigationRef)/,
});
