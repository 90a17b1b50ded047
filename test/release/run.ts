// Runs the bundle of `npm run bundle`, unchanged, on a simulated phone: `npm run test:bundle`. Nothing else runs the
// files of src/device and their libraries.
import {ok} from 'node:assert';
import {readBundle} from '../../sandbox/android/bundle';
import {type Phone, turnOn} from '../../sandbox/android/phone';

const bundle = readBundle();

let passed = 0;

async function check(what: string, run: () => Promise<unknown>) {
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
  await type('Mobile number', '9000000001');
  await type('Password', 'Agent@123');
  await press('Log in');
  await until('Outlet Business Summary');
}

async function useDeviceFile(phone: Phone, name: string) {
  const use = phone.load('test/release/device').checks[name];
  ok(use, 'It has no check in test/release/device.tsx');
  await phone.finish(use(phone));
}

async function main() {
  await check('the sign-in', () => signIn(turnOn(bundle)));
  for (const file of bundle.files) {
    const name = /^src\/device\/(\w+)\./.exec(file)?.[1];
    if (name) await check(file, () => useDeviceFile(turnOn(bundle), name));
  }
  console.log(`${passed} checks of the bundle have passed`);
}

void main();
