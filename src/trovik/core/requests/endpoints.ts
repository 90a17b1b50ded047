// The addresses of the field-force services. Screens name an endpoint; the build type decides the address.
import {settings} from '@/settings';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {idProdEnvironment} from '../environment';
import type {TestEnvironment} from '../state/areas/session';
import {store} from '../state/store';

const {hosts, pages, buildType} = settings;

const API_ENDPOINTS = {
  USER_LOGIN: '/app-services/v1/users/user-login',
  USER_PROFILE: '/app-services/v1/users/user-profile',
  SEND_OTP: '/app-services/v1/users/send-otp',
  PASSWORD_SET: '/app-services/v1/users/password-set',
  PASSWORD_RESET: '/app-services/v1/users/password-reset',
  SELFIE_UPLOAD: '/app-services/v2/users/selfie-upload',
  ATTENDANCE_UPLOAD: '/app-services/v2/users/attendance-upload',
  ATTENDANCE_VIEW: '/app-services/v1/users/attendanceview',
  LOGOUT: '/app-services/v1/logout/users',
  SESSION_LOGOUT: '/app-services/v1/logout/session',
  CHECK_IN: '/app-services/v1/dashboard/check-in',
  CHECK_IN_NCMC: '/app-services/v1/dashboard/check-in/NCMC',
  CHECK_OUT: '/app-services/v1/dashboard/check-out',
  CHECK_IN_OUT_DETAILS: '/app-services/v1/dashboard/checkinoutdetails',
  CAPTURE_COMPLIANCE: '/app-services/v2/compliance/capture',
  DELETE_COMPLIANCE_IMAGES: '/app-services/v2/checkInImages/remove',
  RET_ONB_STATUS: '/api/v1/retailers/Onboarding/list/Stages',
  GET_PROMOTER_OUTLETS: '/app-services/v1/details/promoter/outlets',
  SEARCH_PROMOTER_OUTLET: '/app-services/v1/details/promoter/searchOutlet',
  GET_TEAM_DETAILS: '/app-services/v1/fetch/teamDetails',
  VIEWMYTEAM_SEARCH_USERINFO: '/app-services/v1/fetch/searchUserInfo',
  VIEWMYTEAM_REPORTEE_COUNT: '/app-services/v1/fetch/directReoprteeCount',
  VIEWMYTEAMDETAILS_DEACTIVATE_USER: '/app-services/v1/fetch/deactivateUser',
  SEARCH_TEAM_DETAILS: '/app-services/v1/fetch/searchTeamDetails',
  SEARCH_KPI_PERFORMANCE: '/kpi-service/v1/kpi/search-user-performace',
  NEW_ROLES_API: '/app-services/v1/fetch/iconsByRole',
  SELFIE_DETAILS: '/app-services/v1/attendanceDetailsById',
  FETCH_OUTLET_SUMMARY: '/app-services/v1/fetch-outlet-summary',
  MER_FETCH_OUTLET_CONFIG: '/actors/v2/merchants/config',
  MER_FETCH_OUTLET_LIST: '/actors/v2/merchants/list',
  MER_FETCH_OUTLET_DETAILS: '/actors/v2/merchant',
  MER_FETCH_MAP_OUTLET_LIST: '/actors/v2/merchants/map',
  UPGRADE_DIST: '/app-services/v1/distUpgrade',
  MER_FETCH_BUSINESS_SUMMARY: '/actors/v2/merchant-usecase',
  RET_FETCH_OUTLET_CONFIG: '/actors/v1/marketView/retailer/config',
  RET_FETCH_OUTLET_MAP: '/actors/v1/marketView/retailer/map',
  RET_FETCH_OUTLET_LIST: '/actors/v1/marketView/retailer/list',
  RET_FETCH_OUTLET_DETAIL: '/actors/v1/marketView/retailer/detail',
  MV_VILLAGE_DETAILS: '/actors/v1/marketView/village/detail',
  MV_INITIAL_FILTER_POPUP_CONFIG: '/actors/v1/marketView/config',
  SIM_BINDING_UC_CONFIG: '/sim-binding/s2s/api/v2/ucconfig/{usecasename}',
  SIM_BINDING_FETCH_VMN: '/sim-binding/s2s/api/v1/vmn/fetch',
  SIM_BINDING_TOKEN_REGISTER: '/sim-binding/s2s/api/v2/token/register',
  SIM_BIND: '/sim-binding/s2s/api/v2/simbind',
  SIM_BINDING_ACTIVATE_DEVICE: '/sim-binding/s2s/api/v2/activateDevice',
  FETCH_KPI_ACTIVITY: '/kpi-service/v1/kpi/user-activity',
  MER_TVK_CHECKIN_VIA_QR: '/app-services/v1/merchant/checkIn/details',
  NCMC_CAPTURE_LOCATION_DETAILs: '/app-services/v1/captureLocationDetails',
  DEVICE_MANAGEMENT_ORDER_DETAILS: '/device-lifecycle-service/v1/orders/id/{orderId}',
  DEVICE_MANAGEMENT_ORDER_LIST: '/device-lifecycle-service/v1/orders/details',
  DEVICE_MANAGEMENT_CONFIG: '/device-lifecycle-service/v1/devices/config',
  DEVICE_MANAGEMENT_VALIDATE_IMEI: '/device-lifecycle-service/v1/devices/serial-no/details',
  DEVICE_MANAGEMENT_SCAN_SUPERBOX: '/device-lifecycle-service/v1/superbox/scan',
  DEVICE_MANAGEMENT_SAVE_DEVICE: '/device-lifecycle-service/v1/devices/save/deviceStatus',
  DEVICE_MANAGEMENT_DEVICES_SEARCH_FILTER: '/device-lifecycle-service/v1/devices/search',
  DEVICE_MANAGEMENT_NEW_DEVICES: '/device-lifecycle-service/v1/devices/my-devices',
  DEVICE_MANAGEMENT_RETURNED_DEVICES: '/device-lifecycle-service/v1/devices/return-devices',
  DEVICE_MANAGEMENT_MY_TEAM_DEVICES: '/device-lifecycle-service/v1/devices/inventory/accepted',
  DM_INVENTORY_DETAILS: '/device-lifecycle-service/v1/devices/inventory-details',
  FEATURE_CONTROL: '/featurecontrol',
  MARKET_VIEW_VILLAGE_LIST: '/actors/v1/village/list',
  FETCH_LOAD_KPI_CONFIG: '/kpi-service/v1/kpi/loadKpiConfig',
  FETCH_LOAD_KPI_STATIC_CONFIG: '/kpi-service/v1/kpi/loadKpiStaticConfig',
  FETCH_KPI_CALENDAR_DATA: '/kpi-service/v1/kpi/calendar/view',
  KPI_DASHBOARD_SEARCH: '/app-services/v1/fetch/childHierarchy',
  KPI_DASHBOARD_VIEW: '/kpi-service/v1/kpi/view-dashboard',
  KPI_DIRECT_REPORTEE: '/kpi-service/v1/kpi/view-direct-reportee-kpi',
  CHECK_IN_CONFIG_API: '/app-services/v1/loadcheckinconfig',
  KPI_USER_GROUPS: '/app-services/v1/fetch/userGroups',
  OBS_STATIC_CONFIG: '/app-services/v1/loadObsStaticConfig',
  OBS_KPI_CATEGORY: '/app-services/v1/fetch-outlet-summary/kpiCategory',
  Top_Case_Fetch: '/app-services/v1/fetch-top-usecase-kpis',
  TM_RET_DATILS: '/task-management/v1/retailer/details',
  TM_RET_HEIRARCHY: '/app-services/v1/hierarchy/ret',
  Task_List_Fetch: '/task-management/v1/tasksDashboard',
  Task_Detail_List_Fetch: '/task-management/v1/tasksList',
} as const;

export type Endpoint = keyof typeof API_ENDPOINTS;

const address = (production: string, test: string) => `https://${idProdEnvironment ? production : test}`;

const appServices = address(
  `${buildType === 'preprod' ? hosts.preProduction : hosts.production}/ret172`,
  `${hosts.test}/trovik`,
);
const onboarding = address(`${hosts.production}/trovikapp`, `${hosts.test}/trovik`);
const featureControl = address(`${hosts.production}/trovikapp`, `${hosts.test}/ret150`);

export const getApiUrl = (endpoint: Endpoint) => appServices + API_ENDPOINTS[endpoint];
export const getApiUrlOnb = (endpoint: Endpoint) => onboarding + API_ENDPOINTS[endpoint];
export const getSimBindingApiUrl = getApiUrlOnb;
export const getApiUrlFeatureControl = (endpoint: Endpoint) => featureControl + API_ENDPOINTS[endpoint];

/** `environment` is the merchant environment that was chosen at the sign-in. Only test builds use it. */
export const getApiUrlMerUsecase = (endpoint: Endpoint, environment: string) =>
  address(`${hosts.production}/RetailerPortal`, `${hosts.test}/${environment}trovik`) +
  API_ENDPOINTS[endpoint];

export const getMerchantProfileApiUrl = () =>
  address(
    `${hosts.production}/ret172/merchant/api/v1/merchant-profile-enc`,
    `${hosts.test}/mer-dev/trovik/merchant/api/v1/merchant-profile`,
  );

/** The retailer portal, to which a page's name is appended. */
export const getTrellonBase = () =>
  address(`${hosts.productionPortal}/RetailerPortal/`, `${hosts.testPortal}/RetailerPortal2.0/`);

export const getTrainingVideosURL = () => pages.trainingVideos;
export const getFseTncUrl = () => pages.fseTerms;

export const SESSION_LOGOUT_UAT_URL = `https://${hosts.uat}/trovikuat/app-services/v1/logout/session`;

/**
 * What has an instance of its own in a test environment. The first part that is found in an address is replaced. A
 * function, so that the texts aren't loaded before the sign-in.
 */
const ownInstances = (): Record<TestEnvironment, [part: string, replacement: string][]> => ({
  ev1: [
    [text.KPI_SERVICE, text.KPI_SERVICE_EV1],
    [text.DEVICE_LIFE_CYCLE_SERVICE, text.DEVICE_LIFE_CYCLE_SERVICE_EV1],
  ],
  ev2: [
    [text.APP_SERVICES, text.APP_SERVICES_EV2],
    [text.TASK_MANAGEMENT_SERVICE, text.TASK_MANAGEMENT_SERVICE_EV2],
  ],
  ev4: [
    [text.APP_SERVICES, text.APP_SERVICES_EV4],
    [text.KPI_SERVICE, text.KPI_SERVICE_EV4],
    [text.DEVICE_LIFE_CYCLE_SERVICE, text.DEVICE_LIFE_CYCLE_SERVICE_EV4],
    [text.TASK_MANAGEMENT_SERVICE, text.TASK_MANAGEMENT_SERVICE_EV4],
  ],
  ev5: [
    [text.APP_SERVICES, text.APP_SERVICES_EV5],
    [text.KPI_SERVICE, text.KPI_SERVICE_EV5],
    [text.DEVICE_LIFE_CYCLE_SERVICE, text.DEVICE_LIFE_CYCLE_SERVICE_EV5],
    [text.TASK_MANAGEMENT_SERVICE, text.TASK_MANAGEMENT_SERVICE_EV5],
  ],
  uat: [
    [text.VTMSIT_TROVIK_BASE, text.VTMUAT_TROVIK_BASE],
    [text.VTMSIT_RET130_PRM_BASE, text.VTMUAT_RET130_PRM_BASE],
    [text.VTMSIT_PINCODES_BASE, text.VTMUAT_PINCODES_BASE],
    [text.VTMSIT_RET130_BASE, text.VTMUAT_RET130_BASE],
  ],
});

/** Moves an address to the test environment that was chosen at the sign-in. */
export function transformUrl(url: string): string {
  const move = ownInstances()[store.getState().getEnvType].find(([part]) => url.includes(part));
  return move ? url.replace(...move) : url;
}

/** Replaces each `{name}` in an address by its value, percent-encoded. Throws if a value is missing. */
export const fillIn = (url: string, values: Record<string, string | undefined>): string =>
  url.replace(/\{(\w+)\}/g, (_, name) => {
    const value = values[name];
    if (!value) throw new Error(`The address lacks its ${name}`);
    return encodeURIComponent(value);
  });
