// What each tile of the home does. The bank decides which tiles a user sees.

import * as merchants from '@/host/MerchantPromoter';
import {track} from '@/shared/track';
import {openPortalPage, type PortalPage} from '@/trovik/common/portalPage';
import {AttendanceGate, CheckInGate} from '@/trovik/common/visit/gates';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {Destination, RouteName, RouteTaking} from '@/trovik/core/navigation/routeTypes';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {getLocation} from '@/trovik/core/phone/positionHolder';
import {getJwtToken, refreshNativeHeaders} from '@/trovik/core/session';
import {dispatch, store} from '@/trovik/core/state/store';
import {deviceMangementHandler} from '@/trovik/devices/openDeviceManagement';
import {onFseRegistrationHandler} from '@/trovik/promotion/start/fseRegistration';
import {onLoadKpiConfig} from '@/trovik/team/kpi/openKpiDashboard';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import type {dashboardImages} from './roleImages';
import type {Home} from './useDashboard';

/** The result of an action for which the host opens a page, which takes a moment. */
export const IN_HOST = Symbol('in the host');

type Action = (home: Home) => unknown;

const route =
  <Name extends RouteName>(...destination: Destination<Name>): Action =>
  () =>
    openRoute<Name>(...destination);

/** Opens an onboarding flow. First it removes the headers that an earlier flow may have left. */
const flow =
  (name: RouteTaking<{fromScreen: string}>, fromScreen = 'dashboard'): Action =>
  async ({life}) => {
    await underLoader(() => refreshNativeHeaders({}), life);
    if (life.aborted) return;
    dispatch.biometricSuccessful(false);
    openRoute(name, {fromScreen});
  };

const portal =
  (page: PortalPage, title: string, actorType: 'RET' | 'DIST'): Action =>
  () => {
    openPortalPage(page, title, actorType);
    return IN_HOST;
  };

/** Starts a flow of the host for merchants. Some of them need the biometric type. */
const hostFlow =
  (start: (mobileNo: string, token: string | undefined, bType: string) => void): Action =>
  () => {
    const {userDetails, frmBiometric} = store.getState();
    start(userDetails?.mobileNo ?? '', getJwtToken(), frmBiometric.bType);
    return IN_HOST;
  };

const openRetailerTopUp = portal('home', text.RETAILER_TRELLON_TOPUP, 'DIST');

/** Runs `open` only for registered field sales executives. Others are offered the registration. */
const forFse =
  (open: Action): Action =>
  async home =>
    (await onFseRegistrationHandler(home, true)) && open(home);

const showMpinOptions = () => dispatch.showMpinBottomSheet(true);

/** The actions by tile id. A tile that this version of the app doesn't know has none. */
export const tileActions: Record<string, Action | undefined> = {
  CHECK_IN: ({address}) =>
    CheckInGate({
      tapEvent: EventConst.Trovik_onCheckInHandler,
      logsOutcome: true,
      newAddress: address.take,
    }),
  START_MY_DAY: ({address}) =>
    AttendanceGate({
      tapEvent: EventConst.Trovik_onMarkAttendanceHandler,
      logsOutcome: true,
      newAddress: address.take,
    }),

  CURR_AC: flow('FeaturePage', 'Login'),
  DISTRIBUTOR_ONB: flow('distributorSendOtp'),
  SHOP_ADDRESS_VALIDATION: flow('RetailerRekycSendOtp'),
  SHOP_ADDRESS_UPDATE: flow('ShopEditSendOtp'),
  RET_OBA: home => {
    dispatch.faceAuthSuccessful(false);
    return flow('sendotp')(home);
  },

  FASTAG: route('fastag'),
  VIEW_MY_TEAM: route('viewmyteam', {isroot: true}),
  MY_TASK: () => {
    track(EventConst.TVK_C_TM_ICON_BUTTON);
    openRoute('TaskManagementList');
  },
  START_DAY_REPORT: () => {
    track(EventConst.Trovik_onViewAttendanceHandler);
    openRoute('ViewAttendance');
  },
  OUTLET_BS: () => {
    track(EventConst.Trovik_OBS_Icon);
    openRoute('fetchoutletsummary');
    track(EventConst.View_Dashboard_OBS_EnterMob_Screen);
  },
  DEVICE_MANAGEMENT: ({life}) => deviceMangementHandler(life),
  KPI_DASHBOARD: ({life}) => onLoadKpiConfig(life),

  MER_OBA: home => {
    dispatch.setNavFrom('MER_OBA');
    return hostFlow(merchants.navigateToOnBoard)(home);
  },
  ENGAGE_MERCHANT: hostFlow(merchants.navigateEngageMerchant),
  VERIFY_MER_SHOP_DETAILS: hostFlow(merchants.navigateToVerifyDetails),
  EDIT_MER_PROF: hostFlow(merchants.navigateEditMerchantProfile),
  MER_PROF_UPGRD: hostFlow(merchants.navigateUpgradeMerchantProfile),
  LINK_QR: hostFlow(merchants.navigateToLinkQR),
  MER_SUM: hostFlow(merchants.navigateToMarkAttendance),
  QR_STATUS: hostFlow(merchants.navigateToStatusQR),
  M_B_S: hostFlow(merchants.navigateToMerchantBusinessSummary),
  SOUNDBOX: hostFlow((mobileNo, token) => {
    const {latitude = '', longitude = ''} = getLocation() ?? {};
    const userName = store.getState().userDetails?.userName ?? '';
    merchants.navigateToSoundbox(mobileNo, token, userName, String(latitude), String(longitude));
  }),

  RETAILER_TRELLON_TOP_UP: openRetailerTopUp,
  TRELLON_TOP_UP: forFse(openRetailerTopUp),
  FSE_TRELLON_TOP_UP: portal('fseTopupPullback', text.FSE_TRELLON_TOPUP, 'RET'),
  LEDGER_HISTORY: portal('ledger', text.LEDGER_HISTORY, 'RET'),
  MANAGE_MPIN: home => {
    const role = store.getState().userDetails?.promoterType ?? '';
    const open = ['Service_BDE', 'Service_MER_BDE'].includes(role)
      ? forFse(showMpinOptions)
      : showMpinOptions;
    return open(home);
  },

  FSE_REGISTRATION: home => onFseRegistrationHandler(home),
  DIST_UPGRADATION: ({offerUpgrade}) => offerUpgrade(),
} satisfies Partial<Record<keyof typeof dashboardImages, Action>>;
