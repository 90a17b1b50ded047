import type {DeviceStatusRequest, OrderAction, ReturnAction, SuperboxScanRequest} from '../deviceRecords';

/** What the scanner is opened for. Without an action, what is scanned is added to the stock. */
export interface ScanPurpose {
  action?: OrderAction | ReturnAction;
  selectedOrderID?: string;
  deviceName?: string;
  rejectionReason?: string;
  /** Decides where the sheets' left button leads. */
  fromScreen?: string;
}

/** What the bank was told to make of a carton or a device. */
export type BookingKind = SuperboxScanRequest['status'] | DeviceStatusRequest['status'];

export type ScanSheetKind = 'VALIDATION' | 'SUPERBOX VALIDATION' | BookingKind;
