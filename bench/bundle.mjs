// Builds what is measured: production bundles, as `npm run bundle` makes them.
import vm from 'node:vm';
import Metro from 'metro';
import standIns from '../sandbox/standIns.js';

// Metro's workers start as this process did: from `node -e` each of them would measure anew, without end.
process.execArgv.length = 0;

const config = {...(await Metro.loadConfig()), reporter: {update: () => undefined}};

const changed = resolveRequest => Metro.mergeConfig(config, {resolver: {resolveRequest}});

/** The app without its routes. */
export const withoutRoutes = changed((context, ...request) => {
  const found = config.resolver.resolveRequest(context, ...request);
  return found.filePath?.endsWith('/navigation/routes.ts') ? {type: 'empty'} : found;
});

/** With the simulated phone in place of a real one's libraries. */
export const onSandbox = changed((context, ...request) => {
  const found = context.resolveRequest(context, ...request);
  return found.filePath ? {...found, filePath: standIns.toStandIn(found.filePath)} : found;
});

export async function bundle(entry, settings = config) {
  const {code} = await Metro.runBuild(settings, {entry, platform: 'android'});
  return new vm.Script(code, {filename: entry});
}
