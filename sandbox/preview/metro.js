// How Metro builds and serves the app for a browser: react-native-web in place of React Native, the sandbox in
// place of the phone.
const path = require('node:path');
const {toStandIn} = require('../standIns');
const fonts = require('./fonts');

const assets = 'react-native-web/dist/modules/AssetRegistry';
const aliases = {
  'react-native': 'react-native-web',
  'react-native/Libraries/Image/AssetRegistry': assets,
  '@react-native/assets-registry/registry': assets,
};

/** The libraries' files for browsers ignore the back key and the keyboard, so this gives others in their place. */
function withBackKeyAndKeyboard(file) {
  const [, lacking] =
    /react-native-web[\\/]dist[\\/]exports[\\/](BackHandler|Keyboard)[\\/]index\.js$/.exec(file) ?? [];
  if (lacking) return path.join(__dirname, `../phone/${lacking}.ts`);
  return file.replace(/useBackButton\.js$/, 'useBackButton.native.js');
}

exports.resolve = (context, name, platform) => {
  if (name.endsWith('Libraries/Core/InitializeCore')) return {type: 'empty'};
  const web = {
    ...context,
    preferNativePlatform: false,
    mainFields: ['browser', 'module', 'main'],
    unstable_conditionNames: ['browser'],
  };
  const found = context.resolveRequest(web, aliases[name] ?? name, platform);
  return found.filePath ? {...found, filePath: withBackKeyAndKeyboard(toStandIn(found.filePath))} : found;
};

/** The note goes when the app has been loaded. It is shown only if that takes more than two seconds. */
const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Preview</title>
<link rel="icon" href="data:,"><link rel="stylesheet" href="/fonts.css">
<style>html,body,#root{height:100%;margin:0}#root{display:flex}
#note{position:fixed;inset:0;margin:24px;display:grid;place-content:center;font:16px/1.5 sans-serif;text-align:center;
animation:wait 2s}@keyframes wait{from,to{visibility:hidden}}</style>
<div id="root"></div><div id="note">The app is being built. The first time, this can take a minute.</div>
<script src="/sandbox/index.bundle?platform=web&dev=true&minify=false" onload="note.remove()"
onerror="note.textContent='Building the app has failed. The terminal tells why.'"></script>`;

exports.serve = (req, res, next) => {
  // Without this, a browser may take the app from its cache for a while after the code has changed.
  res.setHeader('Cache-Control', 'no-cache');
  if (req.url.split('?')[0] !== '/preview') return fonts(req, res, next);
  res.setHeader('Content-Type', 'text/html');
  res.end(page);
};
