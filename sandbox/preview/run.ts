// Starts the app in a browser as a host app would, and provides `window.host` to control it. ../README.md lists the
// addresses.
import '../bank/redirectPictures';
import {AppRegistry} from 'react-native';
import type {LaunchData} from '@/currentaccount/App';
import {settings} from '@/settings';
import {sleep} from '@/shared/sleep';
import {store} from '@/trovik/core/state/store';
import {acceptFiles} from '../acceptFiles';
import {addMethod, host as hostApp, installModules} from '../host/host';
import {watchFields} from '../phone/Keyboard';
import {forgetKept} from '../phone/keep';
import type {Way} from '../roots/scene';
import {allWays, openInTillora, tilloraRoutes} from '../roots/tillora';
import {openInTrovik, resetTrovik, trovikRoutes} from '../roots/trovik';
import {drawBars} from './drawBars';
import {enlargeText} from './enlargeText';
import {connectNetwork, untilQuiet} from './network';

let root = 'trovik';
let launchData: LaunchData = {};
let running: {unmount(): void} | undefined;

function close() {
  running?.unmount();
  running = undefined;
}

const FORMER_CLOSES_AFTER = 300;

/**
 * Starts the root. As on Android, the former one disappears at once, but is closed only after the new one has started.
 * Waits for both.
 */
async function start({screenName, screenData}: LaunchData = launchData) {
  const former = running;
  const place = document.createElement('div');
  place.id = 'root';
  document.getElementById('root')?.replaceWith(place);
  launchData = {screenName, screenData};
  running = AppRegistry.runApplication(root, {
    rootTag: place,
    initialProps: launchData,
  }) as unknown as typeof running;
  if (!former) return;
  await sleep(FORMER_CLOSES_AFTER);
  former.unmount();
}

/** The host closes its screen. On a phone another one would then show; here a note tells how to open it again. */
async function finish() {
  const closed = running;
  // The app calls this in the middle of its work.
  await sleep(0);
  if (running !== closed) return;
  close();
  const note = document.createElement('p');
  note.style.cssText = 'margin:auto;font:16px sans-serif';
  note.textContent = 'The host has closed its screen.';
  const again = note.appendChild(document.createElement('button'));
  again.style.cssText = 'display:block;height:48px;margin:16px auto;font:inherit';
  again.textContent = 'Open it again';
  again.onclick = () => void start();
  document.getElementById('root')?.replaceChildren(note);
}

async function open(name: string, params?: object, mobileNo?: string) {
  if (root === 'tillora') await openInTillora(launchData, name, params);
  else await openInTrovik(name, {params, mobileNo}, untilQuiet);
  await untilQuiet();
}

async function follow(address: string) {
  const query: Record<string, string | undefined> = Object.fromEntries(new URLSearchParams(address));
  const way: Way | undefined = allWays()[query.way ?? ''];
  root = way ? 'tillora' : (query.root ?? 'trovik');
  for (const [name, value] of Object.entries(way?.answers ?? {})) hostApp.answer(name, value);
  void start(way ?? query);
  const route = query.open ?? (query.as && 'Dashboard');
  if (route) await open(route, undefined, query.as);
}

/** Opens another address without loading the page again, as on a new phone that the bank has never seen. */
function visit(address: string) {
  close();
  for (const dialog of document.querySelectorAll('dialog')) dialog.remove();
  resetTrovik();
  forgetKept();
  hostApp.forget();
  // biome-ignore lint/suspicious/noDocumentCookie: it must hold for the very next request.
  document.cookie = `bank=${crypto.randomUUID()}; Path=/`;
  return follow(address);
}

const host = {
  ...hostApp,
  start,
  open,
  visit,
  /** Settles once the page's own address has been opened. */
  ready: Promise.resolve(),
  get routes() {
    return root === 'tillora' ? tilloraRoutes(launchData) : trovikRoutes();
  },
};

export type PreviewHost = typeof host;

function whoIsSignedIn() {
  const {appFlow, userDetails} = store.getState();
  return appFlow === 'DASHBOARDFLOW' ? userDetails?.mobileNo : undefined;
}

export function run(): void {
  const query = new URLSearchParams(location.search);
  settings.buildType = query.get('build') ?? 'release';
  settings.debug = settings.buildType === 'debug';
  installModules();
  for (const module of ['RNUtils', 'RNUtilsRetailer']) addMethod(`${module}.finishActivity`, '()', finish);
  acceptFiles();
  connectNetwork(whoIsSignedIn);
  const hasBars = query.has('bars') || window.parent !== window;
  watchFields(hasBars ? drawBars(() => host.emit('hardwareBackPress')) : 0);
  if (query.has('text')) enlargeText(Number(query.get('text')) / 100);
  Object.assign(window, {host});
  // Loaded only now, because the app reads its settings while it loads.
  require('../../index');
  AppRegistry.registerComponent('kit', () => require('../kit/SampleForm').SampleForm);
  host.ready = follow(location.search);
}
