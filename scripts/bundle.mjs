// Builds what goes into the Android apps: `npm run bundle -- --settings production.json`
// Without settings it builds the same for the sandbox, in a folder of its own.
import {execFileSync} from 'node:child_process';
import {mkdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {resolve} from 'node:path';
import {parseArgs} from 'node:util';
import {checkRelease, checkSettings} from './checkSettings.js';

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
const isForSandbox = resolve(file) === resolve(standard);
const development = read(standard);
const misfits = checkSettings(settings, development);
const faults = misfits.length > 0 || isForSandbox ? misfits : checkRelease(settings, development);
if (faults.length > 0) stop(`does not fit:\n- ${faults.join('\n- ')}`);

const folder = isForSandbox ? 'build/sandbox' : 'build/android';
const bundle = `${folder}/index.android.bundle`;
/** A host app copies this folder over its own `src/main`. React Native looks for the bytecode by the bundle's name. */
const main = `${folder}/main`;
// An older release goes too: nobody may copy it in place of what this run builds.
for (const old of [folder, 'build/android']) rmSync(old, {recursive: true, force: true});
mkdirSync(`${main}/assets`, {recursive: true});

// Metro watches the whole folder of the settings file. A release's own file may be in a very large folder, so it is
// copied into one of ours.
const copy = 'build/settings.json';
if (!isForSandbox) writeFileSync(copy, JSON.stringify(settings));

const env = {...process.env, CHECKED_SETTINGS: isForSandbox ? standard : copy};
const run = (command, ...options) => execFileSync(command, options, {stdio: 'inherit', env});
run(
  process.execPath,
  ...['node_modules/react-native/cli.js', 'bundle'],
  ...['--platform', 'android', '--dev', 'false', '--entry-file', 'index.js'],
  ...['--bundle-output', bundle, '--sourcemap-output', `${bundle}.map`, '--assets-dest', `${main}/res`],
);

const compiler = {linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe'};
run(
  `node_modules/hermes-compiler/hermesc/${compiler[process.platform]}`,
  ...['-w', '-O', '-emit-binary', '-out', `${main}/assets/index.android.bundle`, bundle],
);

console.log(
  isForSandbox
    ? `\nNOT A RELEASE: ${folder} has the development settings and reaches only the sandbox's hosts.
For a host app: npm run bundle -- --settings production.json`
    : `\n${folder} holds a "${settings.buildType}" build with the settings of ${file}.`,
);
