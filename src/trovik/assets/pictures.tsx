// The app's pictures: line drawings in a few colours, with or without a background. `require` loads each drawing only
// when it is first shown.
import type {LucideIcon} from 'lucide-react-native';
import type {ComponentType} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {
  CornerTriangle,
  EvenLighting,
  Information,
  InsideShop,
  Marker,
  OutsideShop,
  Position,
  ProperDistance,
  ScanFrame,
  type SceneProps,
  SoundBoxes,
} from './scenes';

/**
 * The ink of `line` unless another is given. The `DARK` of scenes.tsx is a different, bluer tone
 * (#292C4F), so the two can't be merged without a visible change.
 */
const DARK = '#292C31';
/**
 * The ink of `soft` and the paper of `filled`, so a change here alters a tile both at rest and
 * pressed. scenes.tsx holds its own constant with the same value, which has to follow if the
 * drawings are to match the icons.
 */
const BLUE = '#075EE8';
/**
 * The paper of `soft` and of each disc with blue ink except `nothing`, which has a slightly darker
 * one of its own.
 */
const PALE = '#ECEDFF';
/**
 * With `line` it gives white strokes and nothing behind them. Pictures such as `check`, `flash_on`
 * or `addDevice` can therefore be seen only where the caller puts them on a dark or coloured
 * ground.
 */
const WHITE = '#fff';
/**
 * Marks what is done. `stepDoneLocked` and `stepLocked` show the same padlock, and only this
 * colour against `GREY` tells them apart.
 */
const GREEN = '#10A848';
const RED = '#ED1C24';
/**
 * Much darker than the `AMBER` of scenes.tsx (#FFCD38). Here it also colours thin lines, as in
 * `notice` and `pendingTasks`, which a light yellow would make hard to see on white.
 */
const AMBER = '#AD7305';
/**
 * `otherVillage` and `priorityVillage` are the same houses on a grey and an amber disc. As the
 * colour is the only difference, a caller has to pass a `label` if screen readers are to tell them
 * apart.
 */
const GREY = '#87888A';

/**
 * Gives the icon's module, not the icon itself: `Picture` reads `default` from it. The result of
 * `require` is untyped, so this type is a promise that the compiler doesn't check. A module
 * without a default export would leave an empty space instead of an error.
 */
type Glyph = () => {default: LucideIcon};

/**
 * How one picture is drawn. An entry has either a `glyph`, with its colours, or a `scene`, which
 * brings its own. The type allows both or neither: `Picture` would then draw both into the same
 * box, or nothing.
 */
interface Drawing {
  glyph?: Glyph;
  /**
   * The colour of the icon's strokes. On a background it is fixed, because the caller's `color`
   * then goes to the background. Without a background `color` takes its place.
   */
  ink?: string;
  /** The background's colour, and how round its corners are: 0.5 makes a disc. */
  paper?: string;
  /**
   * A share of the size, so that the shape stays the same at every size: 0.28 gives a radius of 28
   * at size 100 and 11.2 at size 40. It has no effect without `paper`.
   */
  corner?: number;
  /**
   * Returns the component, not a drawn element. It has to be the same component at each call,
   * since React would otherwise throw the drawing away and build it anew at each render.
   */
  scene?: () => ComponentType<SceneProps>;
}

/**
 * A bare icon without a background. `Picture` then sets no width or height on its box, which takes
 * the size of the icon, and the caller's `color` recolours the strokes.
 */
const line = (glyph: Glyph, ink = DARK): Drawing => ({glyph, ink});
/**
 * A blue icon on a pale square with rounded corners: the resting look of the home tiles. Together
 * with `filled` it forms a pair, for which both entries should name the same icon, or the tile
 * changes its drawing when pressed.
 */
const soft = (glyph: Glyph): Drawing => ({glyph, ink: BLUE, paper: PALE, corner: 0.28});
/**
 * The pressed look of a tile, with the blue moved from the strokes to the background. The drawer
 * uses it as well, without a resting partner.
 */
const filled = (glyph: Glyph): Drawing => ({glyph, ink: WHITE, paper: BLUE, corner: 0.28});
/**
 * An icon on a full circle, as a radius of half the size rounds a square completely. The ink is
 * white unless given, so a pale background needs a darker ink: `disc(glyph, PALE)` alone would be
 * almost invisible.
 */
const disc = (glyph: Glyph, paper: string, ink = WHITE): Drawing => ({glyph, ink, paper, corner: 0.5});

/**
 * The one table that `Picture` draws from. `satisfies` checks each entry against `Drawing` yet
 * keeps the exact keys, whereas a `Record<string, Drawing>` annotation would turn `PictureName`
 * into any string. The path in each `require` has to stay a literal, because the bundler finds the
 * icons by reading these calls. A helper that built the path from a name would leave them out of
 * the app. The keys are case-sensitive and don't follow one pattern (`mytask`, but `myTaskhover`),
 * so a pressed name can't be derived from the resting one.
 */
const pictures = {
  // Home tiles, at rest and pressed. In four pairs the names are the wrong way round
  checkin: soft(() => require('lucide-react-native/icons/map-pin-check')),
  checkinhover: filled(() => require('lucide-react-native/icons/map-pin-check')),
  OnboardingCA: soft(() => require('lucide-react-native/icons/landmark')),
  Onboarding_hover_CA: filled(() => require('lucide-react-native/icons/landmark')),
  markattendance: soft(() => require('lucide-react-native/icons/sunrise')),
  markattendancehover: filled(() => require('lucide-react-native/icons/sunrise')),
  mytask: soft(() => require('lucide-react-native/icons/list-todo')),
  myTaskhover: filled(() => require('lucide-react-native/icons/list-todo')),
  viewmyteam_hover: soft(() => require('lucide-react-native/icons/users-round')),
  viewmyteam: filled(() => require('lucide-react-native/icons/users-round')),
  myattendance: soft(() => require('lucide-react-native/icons/calendar-days')),
  myattendancehover: filled(() => require('lucide-react-native/icons/calendar-days')),
  newretailer: soft(() => require('lucide-react-native/icons/store')),
  newretailerhover: filled(() => require('lucide-react-native/icons/store')),
  OnboardMerchant: soft(() => require('lucide-react-native/icons/handshake')),
  'OnboardMerchant-hover': filled(() => require('lucide-react-native/icons/handshake')),
  verifyDetails: soft(() => require('lucide-react-native/icons/clipboard-check')),
  'verifyDetails-hover': filled(() => require('lucide-react-native/icons/clipboard-check')),
  EditMerchantProfile: soft(() => require('lucide-react-native/icons/user-round-pen')),
  'EditMerchantProfile-hover': filled(() => require('lucide-react-native/icons/user-round-pen')),
  UpgradeMerchant: soft(() => require('lucide-react-native/icons/trending-up')),
  'UpgradeMerchant-hover': filled(() => require('lucide-react-native/icons/trending-up')),
  ReKYC: soft(() => require('lucide-react-native/icons/id-card')),
  'ReKYC-hover': filled(() => require('lucide-react-native/icons/id-card')),
  soundbox: soft(() => require('lucide-react-native/icons/speaker')),
  'LinkQR-hover': soft(() => require('lucide-react-native/icons/scan-qr-code')),
  LinkQR: filled(() => require('lucide-react-native/icons/scan-qr-code')),
  MarkMerchantVisit: soft(() => require('lucide-react-native/icons/map-pinned')),
  'MarkMerchantVisit-hover': filled(() => require('lucide-react-native/icons/map-pinned')),
  Fastag: soft(() => require('lucide-react-native/icons/car-front')),
  'Fastag-hover': filled(() => require('lucide-react-native/icons/car-front')),
  'QrStatus-hover': soft(() => require('lucide-react-native/icons/qr-code')),
  QrStatus: filled(() => require('lucide-react-native/icons/qr-code')),
  'BusinessSummary-hover': soft(() => require('lucide-react-native/icons/chart-column')),
  BusinessSummary: filled(() => require('lucide-react-native/icons/chart-column')),
  OBSIcon: soft(() => require('lucide-react-native/icons/chart-pie')),
  OBSHover: filled(() => require('lucide-react-native/icons/chart-pie')),
  DistributorOnb: soft(() => require('lucide-react-native/icons/truck')),
  FseIcon: soft(() => require('lucide-react-native/icons/user-round-plus')),
  FseHoverIcon: filled(() => require('lucide-react-native/icons/user-round-plus')),
  UpgradeDis: soft(() => require('lucide-react-native/icons/circle-arrow-up')),
  UpgradeDis_Hover: filled(() => require('lucide-react-native/icons/circle-arrow-up')),
  ShopAddressValidation: soft(() => require('lucide-react-native/icons/map-pin-house')),
  DeviceManagementIcon: soft(() => require('lucide-react-native/icons/smartphone')),
  KpiDashboard: soft(() => require('lucide-react-native/icons/gauge')),
  trellonTopUp: soft(() => require('lucide-react-native/icons/wallet')),
  LedgerHistory: soft(() => require('lucide-react-native/icons/notebook-text')),
  manageMpin: soft(() => require('lucide-react-native/icons/lock-keyhole')),

  // Drawer
  Home: filled(() => require('lucide-react-native/icons/house')),
  CheckInDM: filled(() => require('lucide-react-native/icons/map-pin-check')),
  StartMyDayDM: filled(() => require('lucide-react-native/icons/sunrise')),
  StartMyDayReportDM: filled(() => require('lucide-react-native/icons/calendar-days')),
  ROIcon: filled(() => require('lucide-react-native/icons/store')),
  HelpTab_activeIcon: filled(() => require('lucide-react-native/icons/headset')),
  ProfileTab_activeIcon: filled(() => require('lucide-react-native/icons/user-round')),

  // Tabs
  HomeTab_activeIcon: line(() => require('lucide-react-native/icons/house'), WHITE),
  HomeTab: line(() => require('lucide-react-native/icons/house')),
  MyOutletsTab_activeIcon: line(() => require('lucide-react-native/icons/store'), WHITE),
  TabMyOutlets: line(() => require('lucide-react-native/icons/store')),
  marketViewActive: line(() => require('lucide-react-native/icons/map'), WHITE),
  marketViewNonActive: line(() => require('lucide-react-native/icons/map')),
  activityActive: line(() => require('lucide-react-native/icons/activity'), WHITE),
  activityNonActive: line(() => require('lucide-react-native/icons/activity')),

  // Headers and lists
  backbutton: line(() => require('lucide-react-native/icons/arrow-left')),
  menu: line(() => require('lucide-react-native/icons/menu')),
  close: line(() => require('lucide-react-native/icons/x')),
  call: line(() => require('lucide-react-native/icons/phone')),
  directions: line(() => require('lucide-react-native/icons/navigation')),
  location: line(() => require('lucide-react-native/icons/map-pin')),
  calendar: line(() => require('lucide-react-native/icons/calendar-days')),
  search: line(() => require('lucide-react-native/icons/search')),
  filter: line(() => require('lucide-react-native/icons/sliders-horizontal')),
  legend: line(() => require('lucide-react-native/icons/info')),
  mapView: line(() => require('lucide-react-native/icons/map')),
  arrowRight: line(() => require('lucide-react-native/icons/chevron-right')),
  chevron: line(() => require('lucide-react-native/icons/chevron-up')),
  downArrow: line(() => require('lucide-react-native/icons/chevron-down')),
  logout: line(() => require('lucide-react-native/icons/log-out')),
  visibility: line(() => require('lucide-react-native/icons/eye')),
  'visibility-off': line(() => require('lucide-react-native/icons/eye-off')),
  'volume-up': line(() => require('lucide-react-native/icons/volume-2'), BLUE),
  'volume-off': line(() => require('lucide-react-native/icons/volume-off'), BLUE),
  flash_on: line(() => require('lucide-react-native/icons/zap'), WHITE),
  flash_off: line(() => require('lucide-react-native/icons/zap-off'), WHITE),
  camera: line(() => require('lucide-react-native/icons/camera'), GREY),
  addPhoto: line(() => require('lucide-react-native/icons/image-plus'), BLUE),
  guidelines: line(() => require('lucide-react-native/icons/lightbulb'), BLUE),
  check: line(() => require('lucide-react-native/icons/check'), WHITE),
  alert: line(() => require('lucide-react-native/icons/circle-alert'), RED),
  Error: line(() => require('lucide-react-native/icons/image-off'), RED),
  retry: line(() => require('lucide-react-native/icons/rotate-cw'), BLUE),
  upload: line(() => require('lucide-react-native/icons/upload'), BLUE),
  nothing: disc(() => require('lucide-react-native/icons/inbox'), '#E0E3FB', BLUE),
  notice: line(() => require('lucide-react-native/icons/triangle-alert'), AMBER),

  // Steps of an application
  edit: line(() => require('lucide-react-native/icons/pencil'), BLUE),
  document: line(() => require('lucide-react-native/icons/file-text'), BLUE),
  addDocument: line(() => require('lucide-react-native/icons/circle-plus'), BLUE),
  delete: line(() => require('lucide-react-native/icons/trash-2'), RED),
  review: disc(() => require('lucide-react-native/icons/file-search'), PALE, BLUE),
  completion: disc(() => require('lucide-react-native/icons/party-popper'), PALE, BLUE),
  stepPending: line(() => require('lucide-react-native/icons/circle-dashed'), GREY),
  stepOpen: line(() => require('lucide-react-native/icons/chevron-right')),
  stepLocked: line(() => require('lucide-react-native/icons/lock-keyhole'), GREY),
  stepDoneLocked: line(() => require('lucide-react-native/icons/lock-keyhole'), GREEN),

  // Device management
  MyDevices_Icon: soft(() => require('lucide-react-native/icons/speaker')),
  MyTeamDevices_Icon: soft(() => require('lucide-react-native/icons/users-round')),
  DeviceHistory_Icon: soft(() => require('lucide-react-native/icons/calendar-clock')),
  MyOrders_Icon: soft(() => require('lucide-react-native/icons/package')),
  addDevice: line(() => require('lucide-react-native/icons/circle-plus'), WHITE),
  scanMore: line(() => require('lucide-react-native/icons/scan-barcode'), WHITE),
  scanFrame: {scene: () => ScanFrame},
  soundBoxes: {scene: () => SoundBoxes},

  // Team and tasks
  team: line(() => require('lucide-react-native/icons/users-round')),
  sort: line(() => require('lucide-react-native/icons/arrow-up-down')),
  allTasks: line(() => require('lucide-react-native/icons/list-todo'), BLUE),
  pendingTasks: line(() => require('lucide-react-native/icons/clock'), AMBER),
  completedTasks: line(() => require('lucide-react-native/icons/circle-check'), GREEN),
  noTasks: disc(() => require('lucide-react-native/icons/clipboard-list'), PALE, BLUE),
  noMatch: disc(() => require('lucide-react-native/icons/user-round-search'), PALE, BLUE),

  // Notices
  tick: disc(() => require('lucide-react-native/icons/check'), GREEN),
  noEntry: disc(() => require('lucide-react-native/icons/minus'), RED),
  warning: disc(() => require('lucide-react-native/icons/exclamation-mark'), '#E89B00'),
  information: {scene: () => Information},

  // Round pictures
  DefaultUserProfile: disc(() => require('lucide-react-native/icons/user-round'), PALE, GREY),
  DefaultUserDP: disc(() => require('lucide-react-native/icons/landmark'), RED),
  panCard: soft(() => require('lucide-react-native/icons/credit-card')),
  aadharImg: soft(() => require('lucide-react-native/icons/id-card')),
  documentImg: soft(() => require('lucide-react-native/icons/file-text')),
  tutorialIcon: disc(() => require('lucide-react-native/icons/circle-play'), PALE, BLUE),
  outlet: disc(() => require('lucide-react-native/icons/store'), PALE, BLUE),
  outletSummary: disc(() => require('lucide-react-native/icons/chart-column'), PALE, BLUE),
  confirmCheckOut: disc(() => require('lucide-react-native/icons/clipboard-check'), PALE, BLUE),
  fseRegistration: disc(() => require('lucide-react-native/icons/user-round-plus'), PALE, BLUE),
  distributorOffice: disc(() => require('lucide-react-native/icons/building-2'), PALE, BLUE),
  wrongPlace: disc(() => require('lucide-react-native/icons/map-pin-x'), RED),
  sms: disc(() => require('lucide-react-native/icons/message-square-text'), PALE, BLUE),
  simConfirmation: disc(() => require('lucide-react-native/icons/card-sim'), PALE, BLUE),
  simVerification: disc(() => require('lucide-react-native/icons/smartphone-nfc'), PALE, BLUE),
  simSecurity: disc(() => require('lucide-react-native/icons/shield-check'), PALE, BLUE),
  face: disc(() => require('lucide-react-native/icons/scan-face'), BLUE),
  fingerprint: disc(() => require('lucide-react-native/icons/fingerprint-pattern'), BLUE),
  paymentApp: disc(() => require('lucide-react-native/icons/smartphone'), PALE, BLUE),
  bankApp: disc(() => require('lucide-react-native/icons/landmark'), PALE, BLUE),
  SaveINR: disc(() => require('lucide-react-native/icons/piggy-bank'), PALE, BLUE),
  NoFee: disc(() => require('lucide-react-native/icons/badge-percent'), PALE, BLUE),
  HassleFree: disc(() => require('lucide-react-native/icons/calendar-check'), PALE, BLUE),
  priorityVillage: disc(() => require('lucide-react-native/icons/houses'), AMBER),
  otherVillage: disc(() => require('lucide-react-native/icons/houses'), GREY),

  // Drawings of their own
  marker: {scene: () => Marker},
  position: {scene: () => Position},
  traingleHalf: {scene: () => CornerTriangle},
  insideShop: {scene: () => InsideShop},
  outsideShop: {scene: () => OutsideShop},
  evenLighting: {scene: () => EvenLighting},
  properDistance: {scene: () => ProperDistance},
} satisfies Record<string, Drawing>;

/**
 * Taken from the table, so a new entry can be used at once, and removing or renaming one makes the
 * compiler point to each typed use. A name that only arrives at run time has to be checked first:
 * `Picture` throws if the table has no such entry.
 */
export type PictureName = keyof typeof pictures;

interface Props {
  name: PictureName;
  /**
   * The side of the background if there is one, otherwise the size of the icon or the width of the
   * scene. An icon on a background is smaller than this: at size 100 it measures 58.
   */
  size?: number;
  /** Replaces the picture's main colour. */
  color?: string;
  /** The text for screen readers. Without it they ignore the picture. */
  label?: string;
  /**
   * Applied last, so it wins over the computed box, even over a background set through `color`. A
   * width given here changes the box only, as the icon and the corners are worked out from `size`.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * Draws one entry of the table in a centred box. At size 48 a disc gets a radius of 24 and an icon
 * of 27.84. Lucide's stroke widths count in units of a 24-unit grid and shrink with the icon,
 * hence 2.4 instead of 2 on a background: the lines come out at about 2.8 rather than 2.3. The box
 * takes no touches, so a press on the picture reaches the button around it.
 */
export function Picture({name, size = 24, color, label, style}: Props) {
  // The annotation is needed: entries that are written as `{scene}` have no `glyph` or `paper` in
  // their own type, and without widening them to `Drawing` this line wouldn't compile.
  const {glyph, ink, paper, corner = 0, scene}: Drawing = pictures[name];
  // If there is no glyph, the whole chain stops and gives undefined, `.default` included. Calling
  // `require` at each render is cheap: the module is evaluated once and then comes from the cache,
  // so the component also stays the same and isn't mounted again.
  const Glyph = glyph?.().default;
  // The scene gets `size` and `color` just as they came in. An undefined `color` lets the scene's
  // own default apply.
  const Scene = scene?.();
  return (
    <View
      accessible={!!label}
      accessibilityRole={label ? 'image' : undefined}
      accessibilityLabel={label}
      pointerEvents="none"
      style={[
        {alignItems: 'center', justifyContent: 'center'},
        paper !== undefined && {
          width: size,
          height: size,
          borderRadius: size * corner,
          backgroundColor: color ?? paper,
        },
        style,
      ]}
    >
      {Glyph && (
        <Glyph
          size={paper ? size * 0.58 : size}
          strokeWidth={paper ? 2.4 : 2}
          color={paper ? ink : (color ?? ink)}
        />
      )}
      {Scene && <Scene size={size} color={color} />}
    </View>
  );
}
