// The preview's entry. A wide window shows a phone's frame and the panel, and the frame loads this page once more. Any
// other window shows the app alone.
const isWide = window.innerWidth >= 900 && window.parent === window;

if (isWide) require('./preview/WidePreview').showWidePreview();
else {
  // The app measures its screen while it loads, and a browser tells the monitor's size.
  Object.assign(window, {screen: {width: innerWidth, height: innerHeight}});
  require('./preview/run').run();
}
