// An agent at work: on the simulated host and phone, with a bank that is asked over real HTTP.
import {createServer} from 'node:http';
import {setTimeout as wait} from 'node:timers/promises';
import bank from '../sandbox/bank/server.js';
import {bundle, onSandbox} from './bundle.mjs';
import {turnOn} from './phone.mjs';
import {median, medians, ratio, row} from './table.mjs';

/** What a call takes during the sign-in, in milliseconds, as over a good mobile connection. */
const LATENCY = 100;

/** The host reports the positions of these agents during a visit. */
const METRO_AGENT = '9000000003';

/**
 * The server reads this anew for each call, so `signIn` can slow down just the part that it times.
 */
let latency = 0;
/**
 * A call that the bank passes on gets an empty reply, so it isn't left hanging. Port 0 lets the
 * system pick a free port, which `toBank` looks up.
 */
const server = createServer(async (request, reply) => {
  await wait(latency);
  bank(request, reply, () => reply.end());
}).listen(0);

/**
 * The host name of the address becomes the first folder under `/bank/`, so one server can answer
 * for several hosts.
 */
const toBank = url => url.replace('https://', `http://localhost:${server.address().port}/bank/`);

/** A call without the app. */
const call = async (url, message) => (await fetch(url, message)).text();

async function timeOf(run) {
  const began = performance.now();
  await run();
  return performance.now() - began;
}

/**
 * The button is looked up before the clock starts, so the walk through the views isn't timed.
 */
function timePress(phone, label, text) {
  const button = phone.button(label);
  return phone.timeTo(text, () => phone.press(button));
}

async function startPlain(plain) {
  const phone = turnOn();
  await phone.timeTo('Open List', () => phone.start(plain, 'twoScreens'));
  return phone;
}

/** Starts the app and signs in. Gives the time that the app took beside its calls, as a share of what they take. */
async function signIn(app) {
  const phone = turnOn();
  let calls = [];
  await phone.timeTo('trovik', () => phone.start(app, 'trovik'));
  // This comes after the start because React Native installs a `fetch` of its own while it loads.
  // The calls are kept so that they can be repeated without the app.
  phone.world.fetch = (url, {method, headers, body} = {}) => {
    calls.push([toBank(url), {method, headers, body}]);
    return fetch(...calls.at(-1));
  };
  await phone.timeTo('Log in', phone.world.showLogin);
  await wait(300);
  phone.type('Mobile number', METRO_AGENT);
  phone.type('Password', 'Agent@123');
  await wait(50);

  // The replaced `fetch` reads this variable, so from here on it fills the new list, which begins
  // with the calls that the press causes.
  calls = [];
  latency = LATENCY;
  const whole = await timePress(phone, 'Log in', 'Hello, ');
  // The home asks for more, later.
  const chain = calls.slice(0, 2);
  await wait(700);
  // The calls go one after the other, so two of them take a little over 200 ms. With a `whole` of
  // 260 ms and a `bare` of 208 ms, the share is 52 / 208 = 0.25.
  const bare = await timeOf(async () => {
    for (const one of chain) await call(...one);
  });
  latency = 0;
  return {phone, share: (whole - bare) / bare};
}

/** Signs in again and again, and opens a feature each time; gives the last phone. */
async function measureScreens(app, plain) {
  const shares = [];
  let phone;
  let loaded;

  const {tile, empty} = await medians(9, {
    async tile() {
      // The phone of the round before is turned off here, at the start of the next. The last one
      // therefore stays on, signed in, for the measurements that follow.
      phone?.turnOff();
      const signedIn = await signIn(app);
      phone = signedIn.phone;
      shares.push(signedIn.share);
      // The difference covers just the modules evaluated between the press and the form's first
      // frame. Each round overwrites `loaded`, so the last one is reported.
      const before = phone.modules.evaluated;
      const time = await timePress(phone, 'Outlet Business Summary', 'Search');
      loaded = phone.modules.evaluated - before;
      return time;
    },
    async empty() {
      const other = await startPlain(plain);
      await wait(300);
      const time = await timePress(other, 'Open Empty', 'Nothing here');
      other.turnOff();
      return time;
    },
  });

  row(`"Log in" to home: own time / its calls, ${LATENCY} ms each`, median(shares).toFixed(2));
  row('Tile to first frame of a form / a stack to an empty screen', ratio(tile, empty));
  row('Modules evaluated for that form', `${loaded} of ${phone.modules.all}`);
  return phone;
}

async function measureRequests({world}) {
  const url = 'https://services.trovik.example/app-services/v1/users/user-profile';
  const payload = {mobileNo: METRO_AGENT};
  const body = `data=${encodeURIComponent(btoa(JSON.stringify(payload)))}&key=sandbox`;
  // Both sides go through `toBank` with the same payload while `latency` is 0, so the ratio shows
  // what the app adds to a call.
  const {request, bare} = await medians(300, {
    request: () => timeOf(() => world.request({url, payload})),
    bare: () => timeOf(() => call(toBank(url), {method: 'POST', body})),
  });
  row('A request to the bank / a bare HTTP call', ratio(request, bare), 'about 1');
}

/**
 * The height of a row, from which the scroll positions follow. The plain list's `getItemLayout`
 * counts with the same 60.
 */
const ROW = 60;
/**
 * The full stop closes the number, so a search for "Outlet number 1." doesn't stop at row 10.
 */
const rows = Array.from({length: 10_000}, (_, index) => ({
  id: String(index),
  name: `Outlet number ${index + 1}.`,
  outletType: 'RET',
}));

/**
 * This needs drawn rows, since `find` throws when nothing matches. `measureList` therefore fills
 * both lists before it scrolls them.
 */
const findList = ({find, textOf}) =>
  find(view => view.name === 'RCTScrollView' && textOf([view]).includes('Outlet number'));

/**
 * Without emptying the list first, the first row would still be drawn, and the next frame of any
 * kind would end the timing.
 */
const timeRows = phone => async () => {
  phone.world.showOutlets([]);
  await wait(50);
  return phone.timeTo('Outlet number 1.', () => phone.world.showOutlets(rows));
};

/** Each step goes to rows that weren't there before. */
function timeSteps(phone) {
  const layoutMeasurement = {width: 360, height: 480};
  const contentSize = {width: 360, height: ROW * rows.length};
  const list = findList(phone);
  // Nothing lays out views here, so the list has to be told its sizes: a window of 480 holds 8
  // rows, and the content is 60 × 10,000 = 600,000 high.
  phone.send(list, 'topLayout', {layout: layoutMeasurement});
  phone.send(list.children[0], 'topLayout', {layout: contentSize});
  let top = 0;
  return async () => {
    await wait(100);
    // The first step scrolls to 60 × 200 = 12,000 and waits for "Outlet number 201."
    top += 200;
    const scrolled = {contentOffset: {x: 0, y: ROW * top}, contentSize, layoutMeasurement};
    return phone.timeTo(`Outlet number ${top + 1}.`, () => phone.send(list, 'topScroll', scrolled));
  };
}

async function measureList(phone, plain) {
  const other = await startPlain(plain);
  phone.press(phone.button('Metro Stations'));
  other.press(other.button('Open List'));
  await wait(500);

  const frame = await medians(21, {own: timeRows(phone), plain: timeRows(other)});
  const step = await medians(21, {own: timeSteps(phone), plain: timeSteps(other)});
  await wait(500);
  // A text with n occurrences splits into n + 1 pieces.
  const mounted = phone.textOf([findList(phone)]).split('Outlet number').length - 1;
  row('10,000 outlets: first frame / a plain list', ratio(frame.own, frame.plain), 'about 1');
  row('10,000 outlets: scroll step / a plain list', ratio(step.own, step.plain), 'about 1');
  row('10,000 outlets: rows mounted', mounted);

  // The visit must be running before the agent moves: `move` throws if the travelled distance
  // stays the same.
  phone.world.startVisit();
  await wait(500);
  const renders = await phone.countRenders(phone.world.move);
  row('Renders of that list when the agent on a visit moves', renders, '0');
}

export async function measureDay(plain) {
  const phone = await measureScreens(await bundle('bench/app.ts', onSandbox), plain);
  await measureRequests(phone);
  await measureList(phone, plain);
}
