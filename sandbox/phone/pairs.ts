// Compiles only if each stand-in in this list fits the file of the app that it replaces.

type Pair<Real, StandIn extends Real> = [Real, StandIn];

export type Pairs = [
  Pair<typeof import('@/device/alert'), typeof import('./alert')>,
  Pair<typeof import('@/device/analytics'), typeof import('./analytics')>,
  Pair<typeof import('@/device/BarcodeCamera'), typeof import('./BarcodeCamera')>,
  Pair<typeof import('@/device/camera'), typeof import('./camera')>,
  Pair<typeof import('@/device/clipboard'), typeof import('./clipboard')>,
  Pair<typeof import('@/device/cookies'), typeof import('./cookies')>,
  Pair<typeof import('@/device/datePicker'), typeof import('./datePicker')>,
  Pair<typeof import('@/device/sendHttp'), typeof import('./sendHttp')>,
  Pair<typeof import('@/device/files'), typeof import('./files')>,
  Pair<typeof import('@/device/interval'), typeof import('./interval')>,
  Pair<typeof import('@/device/links'), typeof import('./links')>,
  Pair<typeof import('@/device/network'), typeof import('./network')>,
  Pair<typeof import('@/device/permissions'), typeof import('./permissions')>,
  Pair<typeof import('@/device/phone'), typeof import('./phone')>,
  Pair<typeof import('@/device/position'), typeof import('./position')>,
  Pair<typeof import('@/device/screenReader'), typeof import('./screenReader')>,
  Pair<typeof import('@/device/secureRandom'), typeof import('./secureRandom')>,
  Pair<typeof import('@/device/secureStorage'), typeof import('./secureStorage')>,
  Pair<typeof import('@/device/storage'), typeof import('./storage')>,
  Pair<typeof import('@/device/toast'), typeof import('./toast')>,
  Pair<typeof import('@/device/StreetMap'), typeof import('./StreetMap')>,
  Pair<typeof import('@/device/WebPage'), typeof import('./WebPage')>,
];
