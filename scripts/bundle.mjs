// Builds what goes into the Android apps: `npm run bundle -- --settings production.json`
import {execFileSync} from 'node:child_process';
import {mkdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {parseArgs} from 'node:util';
import {checkSettings} from './checkSettings.js';

const standard = 'settings/development.json';
const {settings: file} = parseArgs({options: {settings: {type: 'string', default: standard}}}).values;

function stop(why) {
  console.error(`${file} ${why}`);
  process.exit(1);
}

const read = path => JSON.parse(readFileSync(path, 'utf8'));

let settings;
try {
  settings = read(file);
} catch (reason) {
  stop(`cannot be read: ${reason.message}`);
}
const faults = checkSettings(settings, read(standard));
if (faults.length > 0) stop(`does not fit:\n- ${faults.join('\n- ')}`);

const folder = 'build/android';
const bundle = `${folder}/index.android.bundle`;
rmSync(folder, {recursive: true, force: true});
mkdirSync(folder, {recursive: true});
writeFileSync('build/settings.json', JSON.stringify(settings));

const env = {...process.env, SETTINGS: 'build/settings.json'};
const run = (command, ...options) => execFileSync(command, options, {stdio: 'inherit', env});
run(
  'node_modules/.bin/react-native',
  ...['bundle', '--platform', 'android', '--dev', 'false', '--entry-file', 'index.ts'],
  ...['--bundle-output', bundle, '--assets-dest', `${folder}/res`],
);

const compiler = {linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe'};
run(
  `node_modules/hermes-compiler/hermesc/${compiler[process.platform]}`,
  ...['-w', '-O', '-emit-binary', '-out', `${folder}/index.android.hbc`, bundle],
);
