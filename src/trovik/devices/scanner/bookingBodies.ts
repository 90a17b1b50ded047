// What is sent to the bank for a scan. A field that doesn't apply is undefined, so it isn't sent.
import type {DeviceStatusRequest, DeviceValidationRequest, SuperboxScanRequest} from '../deviceRecords';
import type {CartonLabel} from './formatScannedData';
import type {ScanPurpose} from './scanPurpose';

const orderOf = ({action, selectedOrderID}: ScanPurpose) =>
  action === 'Accepted' || action === 'Rejected' ? selectedOrderID : undefined;

const remarksOf = ({action, rejectionReason}: ScanPurpose) =>
  action === 'Rejected' ? rejectionReason : undefined;

export const toValidationRequest = ({action}: ScanPurpose, imeiNo: string): DeviceValidationRequest => ({
  imeiNo,
  optionClicked: action === 'Repair' || action === 'Redeploy' ? action : undefined,
});

export const toSuperboxRequest = (purpose: ScanPurpose, label: CartonLabel): SuperboxScanRequest => ({
  orderId: orderOf(purpose),
  superBoxId: label.cartonNo,
  status: purpose.action ?? 'Accepted',
  remarks: remarksOf(purpose),
  deviceIdLists: label.imeiNumbers.map(deviceId => ({deviceId})),
});

const deviceStatuses = {
  Accepted: 'Accepted',
  Rejected: 'Rejected',
  Redeploy: 'Accepted',
  Repair: 'Refurbished',
} as const;

export const toStatusRequest = (
  purpose: ScanPurpose,
  deviceId: string | undefined,
  status: DeviceStatusRequest['status'] = deviceStatuses[purpose.action ?? 'Accepted'],
): DeviceStatusRequest => ({status, deviceId, remarks: remarksOf(purpose), oderId: orderOf(purpose)});
