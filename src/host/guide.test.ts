// Compares the guide for host apps with the code. Its readers have nothing else, and would find a difference only on a
// phone.
import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import firebase from '@react-native-firebase/app/package.json';
import {Typography} from '@/bbps/common/shell/tokens';
import {fontFamily} from '@/currentaccount/look/theme';
import {settings} from '@/settings';
import {FONT_FAMILY} from '@/trovik/core/look/fonts';
import {signatures} from '~sandbox/host/signatures';
import {dependencies} from '../../package.json';

const read = (file: string) => readFileSync(join(__dirname, file), 'utf8');
const find = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name]) => name);
const sorted = (names: string[]) => [...new Set(names)].sort();

const files = readdirSync(__dirname).filter(file => /(?<!\.test)\.ts$/.test(file));
const hostCode = files.map(read).join('\n');

const guide = read('README.md');
const sections = guide.split(/^## /m);

/** The names that stand in the tables of a section. */
function namesIn(title: string): string[] {
  const section = sections.find(text => text.startsWith(`${title}\n`)) ?? '';
  return sorted(find(find(section, /^(\|.*)$/gm).join('\n'), /`([\w-]+)`/g));
}

const ownFonts = Object.values(settings.fonts);

test.each([
  ['Settings', Object.keys(settings.codes)],
  [
    'Native modules',
    [
      ...find(hostCode, /NativeModules\.(\w+)/g),
      ...find(hostCode, /NativeModules\.\w+\.([A-Z]\w+)/g),
      ...find(hostCode, /onHostEvent\('([\w-]+)'/g),
      ...find(hostCode, /^ {2}(send\w+): /gm),
    ],
  ],
  [
    'Fonts',
    [FONT_FAMILY, Typography, fontFamily]
      .flatMap(Object.values<string>)
      .filter(name => !ownFonts.includes(name)),
  ],
  ['Start', ['screenName', 'screenData', ...find(read('../currentaccount/App.tsx'), /case '(\w+)'/g)]],
])('the tables under "%s" name what the app uses, and nothing else', (title, used) => {
  expect(namesIn(title)).toEqual(sorted(used));
});

test('the list of methods has what the app calls, and nothing else', () => {
  const called = find(hostCode, /NativeModules\.(\w+\??\.[a-z]\w+)/g).map(name => name.replace('?', ''));
  const uncalled = 'RNBridge.getFirebaseExperimentValue';
  expect(sorted(Object.keys(signatures))).toEqual(sorted(called).filter(name => name !== uncalled));
});

test("the guide tells what each of the bank's hosts serves", () => {
  const [serving = ''] = find(guide, /^- `hosts`.*? The hosts serve (.*)$/gm);
  expect(sorted(find(serving, /`(\w+)`/g))).toEqual(sorted(Object.keys(settings.hosts)));
});

test('the Android project is made for the installed libraries', () => {
  expect(guide).toContain(`template@${dependencies['react-native']}\n`);
  expect(guide).toContain(`google-services:${firebase.sdkVersions.android.gmsGoogleServicesGradle}"`);
});
