// The requests and replies of the device life-cycle service. The misspelt names are the service's.

/** A number that the service may send as a text. */
export type Figure = number | string;

export interface DeviceOrder {
  order_id?: string;
  device_name?: string;
  inventory_count?: Figure;
  order_status?: string;
  /** The colour of the status. */
  color?: string;
  acceptedCount?: number;
  rejectedCount?: number;
  partiallyRecieved?: boolean;
  /** The order can still be accepted or rejected. */
  acceptRejectFlag?: boolean;
}

export interface OrderListPage {
  orderList?: DeviceOrder[] | null;
  totalPageCount?: Figure;
}

export interface DeviceOrderDetails {
  dispatchDate?: string;
  awbNumber?: string;
  deliveryDate?: string;
  /** The delivery partner, in spite of the name. */
  orderTrackingLink?: string;
}

export type OrderAction = 'Accepted' | 'Rejected';
export type ReturnAction = 'Redeploy' | 'Repair';

export interface DeviceValidationRequest {
  imeiNo: string;
  optionClicked?: ReturnAction;
}

export interface DeviceValidationResult {
  deviceId?: string;
  simNo?: string;
  /** In both messages, pairs of "(b)" enclose what is bold. */
  headerMessage?: string;
  subHeaderMessage?: string;
  /** The text "true" asks for a single button. */
  hideButton?: unknown;
  isReturned?: boolean;
}

export interface SuperboxScanRequest {
  orderId?: string;
  superBoxId: string;
  status: OrderAction | ReturnAction;
  remarks?: string;
  deviceIdLists: {deviceId: string}[];
}

export interface DeviceStatusRequest {
  status: OrderAction | 'Refurbished';
  deviceId?: string;
  remarks?: string;
  oderId?: string;
}

export interface DeviceSaveResult {
  /** Lines, separated by commas. */
  outputMessage?: string;
  warningMessage?: string;
  thresholdAlert?: 'THRESHOLD_ALERT' | 'INVENTORY_FULL';
  deviceId?: string;
  count?: Figure;
  sku?: string;
  hideButton?: unknown;
}

export interface DeviceListRequest {
  pageSize: number;
  pageNumber: number;
  teamMemberUserNumber?: string;
}

export interface DeviceSearchRequest {
  pageSize: number;
  pageNo: number;
  searchKey: string;
  status: 'accepted' | 'returned';
  filterTypeList: {itemType: string[]; action: string[]};
  teamMemberUserNumber?: string;
}

export interface ListedDevice {
  deviceImei?: string;
  /** For a returned device, the day of its return. */
  acceptedDate?: string;
  returnedReason?: string;
  /** "refurbished" once it has been sent for repair. */
  status?: string;
}

export interface DeviceListPage {
  deviceImeiList?: ListedDevice[] | null;
  totalPageCount?: Figure;
  pageNo?: Figure;
  /** The user may redeploy returned devices, or send them for repair. */
  highLevelUser?: boolean;
}

export interface RoleCount {
  role?: string;
  deviceCount?: Figure;
}

export interface InventoryGroup {
  /** The devices of the team, without the user's own. */
  totalDevicesCount?: Figure;
  selfDevicesCount?: Figure;
  viewedByUsers?: RoleCount[] | null;
  viewedByAgeing?: {age?: string; deviceCount?: Figure}[] | null;
}

export interface InventoryUser {
  name?: string;
  /** The user's role, as the inventory names it. */
  designation?: string;
  shortDesignation?: string;
}

export interface DeviceInventory {
  user?: InventoryUser | null;
  deviceInventory?: InventoryGroup | null;
  deviceActivated?: InventoryGroup | null;
  selectedTab?: string;
}

export interface InventoryDetailsRequest {
  inventoryType: 'accepted' | 'activated';
  selectionTab: string;
  pageNumber: number;
  pageSize: number;
}

export interface DeviceHolder {
  name?: string;
  userType?: string;
  devices?: Figure;
}

export interface InventoryDetailsPage {
  selectedTabData?: DeviceHolder[] | null;
  pageSize?: Figure;
  totalPageCount?: Figure;
}
