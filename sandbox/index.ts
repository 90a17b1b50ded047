// The preview's entry. A wide window gets the desk, whose phone loads this page once more; any other the app alone.
const isWide = window.innerWidth >= 900 && window.parent === window;

if (isWide) require('./preview/Desk').showDesk();
else require('./preview/run').run();
