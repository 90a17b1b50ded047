// Runs the bundle of `npm run bundle`, unchanged, on a simulated phone: `npm run test:bundle`. Nothing else runs the
// files of src/device and their libraries. `-- WORD` runs only the checks with that word in their name.

import {equal, ok, rejects, throws} from 'node:assert';
import {readBundle} from '~sandbox/android/bundle';
import {type Phone, turnOn} from '~sandbox/android/phone';
import {textOf, type View} from '~sandbox/android/views';
import {AGENTS, PROMOTERS} from '~sandbox/bank/numbers';

const bundle = readBundle();

const wanted = process.argv.slice(2).join(' ').toLowerCase();

let passed = 0;
let latest = 'none';
let isComplete = false;

// Node ends with success as soon as nothing is left to do, even if a check still awaits a promise of the app.
process.on('exit', () => {
  if (isComplete) return;
  console.error(`FAILED The run has ended too early. Its latest check: ${latest}`);
  process.exitCode = 1;
});

async function check(what: string, run: () => Promise<unknown>) {
  if (!what.toLowerCase().includes(wanted)) return;
  latest = what;
  try {
    await run();
    passed += 1;
  } catch (reason) {
    console.error(`FAILED ${what}\n${(reason as Error)?.stack ?? JSON.stringify(reason)}\n`);
    process.exitCode = 1;
  }
}

async function signIn({start, until, type, press}: Phone) {
  start('trovik');
  await until('Log in');
  await type('Mobile number', AGENTS.teamLead);
  await type('Password', 'Agent@123');
  await press('Log in');
  await until('Outlet Business Summary');
}

/** A press on a list closes the keyboard. Here the field that the keyboard belongs to has gone. */
async function openListWithoutField(phone: Phone) {
  await phone.load('sandbox/android/visit').visit(phone, 'PanGstRetailerDetails');
  const isField = ({name}: View) => name === 'AndroidTextInput';
  phone.emit(phone.find('field', isField), 'topFocus');
  await phone.press('I have a PAN card.');
  throws(() => phone.find('field', isField));
  await phone.press('Other income');
  await phone.until('No income');
}

/** On a phone a window begins below the status bar, and its touches are heard by the root too. */
async function tapOnWhileWindowOpens(phone: Phone) {
  const {visit} = phone.load('sandbox/android/visit');
  await visit(phone, 'Dashboard', {mobileNo: PROMOTERS.becomingFse});
  await phone.tap('Upgrade to Distributor', 424);
  const window = phone.find(
    'window',
    view => view.name === 'RNCSafeAreaProvider' && textOf([view]).endsWith('Yes'),
  );
  phone.emit(window, 'topInsetsChange', {insets: {top: 0, left: 0, right: 0, bottom: 0}, frame: {}});
  await phone.wait(300);
  await phone.tap('Yes', 360);
  await phone.press('Yes');
  await phone.until('You are a distributor now.');
}

/** If the message's window or the sheet's were created twice, the first one would stay, and take every touch. */
async function failInOverlays(phone: Phone) {
  const {visit} = phone.load('sandbox/android/visit');
  const {onErrorHandler} = phone.load('src/trovik/core/overlays/onErrorHandler');
  const {showSheet} = phone.load('src/trovik/core/overlays/bottomSheet');
  await visit(phone, 'Help');
  const odd = {odd: true};
  for (const open of [() => onErrorHandler({message1: odd}), () => showSheet(odd)]) {
    const before = phone.windows.length;
    open();
    await rejects(phone.wait(100), /odd/);
    equal(phone.windows.length - before, 1);
    await phone.press('Go back');
  }
}

async function useDeviceFile(phone: Phone, name: string) {
  const use = phone.load('test/release/device').checks[name];
  ok(use, 'It has no check in test/release/device.tsx');
  await phone.finish(use(phone));
}

/** The routes share a phone until one fails, because turning a phone on takes as long as opening several routes. */
async function openRoutes() {
  let phone: Phone | undefined;
  const scenes: {address: string}[][] = Object.values(
    turnOn(bundle).load('sandbox/roots/addresses').addressesByFeature(),
  );
  for (const {address} of scenes.flat()) {
    const {open, way} = Object.fromEntries(new URLSearchParams(address));
    if (!open) continue;
    await check(way ? `${open} (${way})` : open, async () => {
      const used = phone ?? turnOn(bundle);
      phone = undefined;
      const {visit, leave} = used.load('sandbox/android/visit');
      await visit(used, open, {way});
      await leave(used);
      phone = used;
    });
  }
}

async function main() {
  await check('the sign-in', () => signIn(turnOn(bundle)));
  await check('a list after its field has gone', () => openListWithoutField(turnOn(bundle)));
  await check('an impatient finger', () => tapOnWhileWindowOpens(turnOn(bundle)));
  await check('a popup and a sheet that fail to draw', () => failInOverlays(turnOn(bundle)));
  for (const file of bundle.files) {
    const name = /^src\/device\/(\w+)\./.exec(file)?.[1];
    if (name) await check(file, () => useDeviceFile(turnOn(bundle), name));
  }
  await openRoutes();
  console.log(`${passed} checks of the bundle have passed`);
  if (passed === 0) process.exitCode = 1;
  isComplete = true;
}

main().catch(console.error);
