// Each stand-in can take the place of its file of the app, or this doesn't compile.

type Pair<Real, StandIn extends Real> = [Real, StandIn];

export type Pairs = [
  Pair<typeof import('../../src/device/alert'), typeof import('./alert')>,
  Pair<typeof import('../../src/device/analytics'), typeof import('./analytics')>,
  Pair<typeof import('../../src/device/BarcodeCamera'), typeof import('./BarcodeCamera')>,
  Pair<typeof import('../../src/device/camera'), typeof import('./camera')>,
  Pair<typeof import('../../src/device/clipboard'), typeof import('./clipboard')>,
  Pair<typeof import('../../src/device/cookies'), typeof import('./cookies')>,
  Pair<typeof import('../../src/device/datePicker'), typeof import('./datePicker')>,
  Pair<typeof import('../../src/device/exchange'), typeof import('./exchange')>,
  Pair<typeof import('../../src/device/files'), typeof import('./files')>,
  Pair<typeof import('../../src/device/interval'), typeof import('./interval')>,
  Pair<typeof import('../../src/device/links'), typeof import('./links')>,
  Pair<typeof import('../../src/device/network'), typeof import('./network')>,
  Pair<typeof import('../../src/device/permissions'), typeof import('./permissions')>,
  Pair<typeof import('../../src/device/phone'), typeof import('./phone')>,
  Pair<typeof import('../../src/device/position'), typeof import('./position')>,
  Pair<typeof import('../../src/device/secureRandom'), typeof import('./secureRandom')>,
  Pair<typeof import('../../src/device/secureStorage'), typeof import('./secureStorage')>,
  Pair<typeof import('../../src/device/storage'), typeof import('./storage')>,
  Pair<typeof import('../../src/device/toast'), typeof import('./toast')>,
  Pair<typeof import('../../src/device/StreetMap'), typeof import('./StreetMap')>,
  Pair<typeof import('../../src/device/WebPage'), typeof import('./WebPage')>,
];
