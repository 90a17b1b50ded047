// The home, the user's features, and the bank's switches.
import {key} from '../key';

/** A feature that the bank allows the user: a tile on the home, or an entry in the drawer. */
export interface RoleIcon {
  iconId: string;
  title: string;
  widgetType: string;
  displayOrder: number | string;
}

/** A web form that the bank offers on the home or during a visit. */
export interface FormIcon {
  screenType: string;
  displayOrder: number | string;
  iconURL: string;
  name: string;
  link: string;
}

/** The bank's rules for visits. */
export interface CheckInConfig {
  /** The photos that are required before the check-out. */
  imageConfig?: {compliance?: boolean; marketingActivity?: boolean; shopBranding?: boolean};
}

export const home = {
  dashboardRoleIconsDetails: key('getDashboardRolesIcons', 'GET_DASHBOARD_ROLES_ICONS', [] as RoleIcon[]),
  hamburgerRolesIcons: key('getHamburgerRolesIcons', 'GET_HAMBURGER_ROLES_ICONS', [] as RoleIcon[]),
  homeScrenFormData: key('saveHomeScreenFormData', 'GET_HOMESCREEN_FORM_DATA', [] as FormIcon[]),
  checkinFormData: key('saveCheckInFormData', 'GET_CHECKIN_FORM_DATA', [] as FormIcon[]),
  checkinConfigData: key('saveCheckInConfigData', 'GET_CHECKIN_CONFIG_DATA', null as CheckInConfig | null),
  isPanMandatoryRetOnb: key('isPanMandatoryRetOnb', 'IS_PAN_MANDATORY_RET_ONB', true),
  isShopPhotoAutomationEnable: key('isShopPhotoAutomationEnable', 'IS_SHOP_PHOTO_AUTOMATION_ENABLE', false),
};
