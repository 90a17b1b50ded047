import type {DeviceStatusRequest, OrderAction, ReturnAction, SuperboxScanRequest} from '../deviceRecords';

/** What the scanner is opened for. Without an action, what is scanned is added to the stock. */
export interface ScanPurpose {
  action?: OrderAction | ReturnAction;
  selectedOrderID?: string;
  deviceName?: string;
  rejectionReason?: string;
  /** Decides which screen the sheets' left button opens. */
  fromScreen?: string;
}

/** The status with which a carton or a device was booked. */
export type BookingKind = SuperboxScanRequest['status'] | DeviceStatusRequest['status'];

export type ScanSheetKind = 'VALIDATION' | 'SUPERBOX VALIDATION' | BookingKind;
