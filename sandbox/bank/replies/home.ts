// The home and the drawer: which features the user sees, and their switches.
import type {dashboardImages, hamburgerImages} from '@/trovik/home/roleImages';
import {ok, type Replies} from '../reply';
import {retailerSwitches} from '../retailers';

/**
 * The key type ties this table to the app's own images: an icon without a title here, or a title
 * without an image, doesn't compile. The order of the lines is the order on the screen, as toIcons
 * numbers them from the top.
 */
const tiles: Record<keyof typeof dashboardImages, string> = {
  START_MY_DAY: 'Start My Day',
  CHECK_IN: 'Check-In',
  START_DAY_REPORT: 'Day Report Log',
  MY_TASK: 'My Tasks',
  VIEW_MY_TEAM: 'View My Team',
  KPI_DASHBOARD: 'KPI Dashboard',
  OUTLET_BS: 'Outlet Business Summary',
  DEVICE_MANAGEMENT: 'Device Management',
  RET_OBA: 'Onboard Retailer',
  CURR_AC: 'Current Account',
  DISTRIBUTOR_ONB: 'Onboard Distributor',
  SHOP_ADDRESS_VALIDATION: 'Retailer Re-KYC',
  SHOP_ADDRESS_UPDATE: 'Shop Address Update',
  FSE_REGISTRATION: 'FSE Registration',
  DIST_UPGRADATION: 'Upgrade to Distributor',
  FASTAG: 'FASTag',
  MANAGE_MPIN: 'Manage mPIN',
  TRELLON_TOP_UP: 'Trellon Top-up',
  RETAILER_TRELLON_TOP_UP: 'Retailer Trellon Top-up',
  FSE_TRELLON_TOP_UP: 'FSE Trellon Top-up',
  LEDGER_HISTORY: 'Ledger History',
  MER_OBA: 'Onboard Merchant',
  ENGAGE_MERCHANT: 'Engage Merchant',
  VERIFY_MER_SHOP_DETAILS: 'Verify Shop Details',
  EDIT_MER_PROF: 'Edit Merchant Profile',
  MER_PROF_UPGRD: 'Upgrade Merchant',
  SOUNDBOX: 'Sound Box',
  LINK_QR: 'Link QR',
  QR_STATUS: 'QR Status',
  MER_SUM: 'Mark Merchant Visit',
  M_B_S: 'Merchant Business Summary',
  RE_KYC: 'Re-KYC',
};

/**
 * Some ids, such as START_MY_DAY and QR_STATUS, are in both tables. In the joined list an id alone
 * is therefore not unique; widgetType tells the two apart.
 */
const menu: Record<keyof typeof hamburgerImages, string> = {
  HOME: 'Home',
  START_MY_DAY: 'Start My Day',
  CHECK_IN: 'Check-In',
  START_DAY_REPORT: 'Day Report Log',
  RET_ONB_STAT: 'Retailer Onboarding Status',
  QR_STATUS: 'QR Status',
  MY_PROFILE: 'My Profile',
  HELP_AND_SUPPORT: 'Help And Support',
};

/**
 * Counts afresh for each table, from 1: START_MY_DAY has displayOrder 1 among the tiles and 2 in
 * the menu, after HOME.
 */
const toIcons = (titles: Record<string, string>, widgetType: string) =>
  Object.entries(titles).map(([iconId, title], index) => ({
    iconId,
    title,
    widgetType,
    displayOrder: index + 1,
  }));

/**
 * The icon list is built once, when the module loads, so it doesn't depend on who is signed in.
 * The switches are worked out per request from the session.
 */
export const home: Replies = {
  '/app-services/v1/fetch/iconsByRole': ok({
    trovikRoleResponse: {trovikIconList: [...toIcons(tiles, 'QUICK_ICON'), ...toIcons(menu, 'HAMBURGER')]},
  }),
  '/featurecontrol': (_, session) => ({body: retailerSwitches(session)}),
};
