// The preview's entry: starts the app in a browser as a host app would. The address chooses the build type, the
// root and what the root is given: /preview?build=debug&root=tillora&screenName=...&screenData=...
import './bank/pictures';
import {AppRegistry} from 'react-native';
import type {LaunchData} from '../src/currentaccount/App';
import {settings} from '../src/settings';
import {toSandbox} from './bank/route';
import {acceptFiles} from './forms';
import {host, installModules} from './host/host';
import {openInTillora} from './roots/tillora';
import {openInTrovik} from './roots/trovik';

const query = new URLSearchParams(location.search);
const root = query.get('root') ?? 'trovik';
const rootTag = document.getElementById('root') as HTMLElement;

let running: {unmount(): void} | undefined;

/** Starts the root; one that runs is closed before, as for a next user. */
function start({screenName, screenData}: LaunchData = {}) {
  running?.unmount();
  running = AppRegistry.runApplication(root, {
    rootTag,
    initialProps: {screenName, screenData},
  }) as unknown as typeof running;
}

settings.buildType = query.get('build') ?? 'release';
settings.debug = settings.buildType === 'debug';
installModules();
acceptFiles();
const send = globalThis.fetch;
globalThis.fetch = (target, options) =>
  send(typeof target === 'string' ? toSandbox(target) : target, options);
Object.assign(window, {host: {...host, open: root === 'tillora' ? openInTillora : openInTrovik, start}});

// Only now: the app reads its settings while it loads.
require('../index');
AppRegistry.registerComponent('kit', () => require('./kit/SampleForm').SampleForm);
const opened = query.get('open');
if (opened) void openInTrovik(opened);
start({screenName: query.get('screenName') ?? undefined, screenData: query.get('screenData') ?? undefined});
