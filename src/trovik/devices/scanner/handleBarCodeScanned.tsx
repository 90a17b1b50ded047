// The steps from a scanned code to its booking. The sheets stay open when the scanner screen closes, so nothing here
// may depend on that screen: each step gets the purpose of its scan as a parameter.
import {track} from '@/shared/track';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {oneAtATime} from '@/trovik/core/oneAtATime';
import {closeSheet, showSheet} from '@/trovik/core/overlays/bottomSheet';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import type {
  DeviceSaveResult,
  DeviceStatusRequest,
  DeviceValidationResult,
  SuperboxScanRequest,
} from '../deviceRecords';
import {saveOrRejectDeviceApiCall, scanSuperBoxApiCall, validateImeiApiCall} from '../deviceRequests';
import {toStatusRequest, toSuperboxRequest, toValidationRequest} from './bookingBodies';
import {CartonSheet, DeviceSheet} from './ConfirmationSheet';
import {formatScannedData} from './formatScannedData';
import {ResultSheet} from './ResultSheet';
import type {BookingKind, ScanPurpose} from './scanPurpose';
import {handleLeftButtonPress, handleScanMore} from './sheetExits';

export function handleBarCodeScanned(purpose: ScanPurpose, text: string): void {
  const scanned = formatScannedData(text);
  if (typeof scanned === 'string' && scanned) {
    void validateDevice(purpose, scanned);
  } else if (typeof scanned === 'object' && scanned.cartonNo) {
    confirmCarton(purpose, toSuperboxRequest(purpose, scanned));
  } else {
    onErrorHandler({message2: CommonConst.INVALID_BARCODE});
  }
}

const validateDevice = oneAtATime(async (purpose: ScanPurpose, code: string) => {
  const device = await validateImeiApiCall(toValidationRequest(purpose, code));
  if (!device) return;
  leaveScanner(purpose);
  confirmDevice(purpose, device);
});

function confirmDevice(purpose: ScanPurpose, device: DeviceValidationResult) {
  const save = (status?: 'Refurbished') =>
    saveDevice(purpose, toStatusRequest(purpose, device.deviceId, status));
  // A returned device that isn't taken back into the stock is sent for repair.
  const decline = () =>
    device.isReturned === true
      ? save(CommonConst.REFURBISHED)
      : handleLeftButtonPress(purpose, CommonConst.VALIDATION);
  track(EventConst.TVK_VIEW_DM_IMEI_VALIDATION_SUCCESS_SCREEN);
  showSheet(<DeviceSheet device={device} onNo={decline} onYes={() => save()} />);
}

const saveDevice = oneAtATime(async (purpose: ScanPurpose, request: DeviceStatusRequest) => {
  track(EventConst.TVK_CLICK_DM_ACCEPT_DEVICE_YES_BTN);
  closeSheet();
  const result = await saveOrRejectDeviceApiCall(request);
  if (result) showResult(purpose, request.status, result);
});

const confirmCarton = (purpose: ScanPurpose, request: SuperboxScanRequest) =>
  showSheet(
    <CartonSheet
      carton={request}
      onNo={() => handleLeftButtonPress(purpose, CommonConst.SUPERBOX_VALIDATION)}
      onYes={() => onSuperBoxScan(purpose, request)}
    />,
  );

const onSuperBoxScan = oneAtATime(async (purpose: ScanPurpose, request: SuperboxScanRequest) => {
  closeSheet();
  const result = await scanSuperBoxApiCall(request);
  if (!result) return;
  leaveScanner(purpose);
  showResult(purpose, request.status, result);
});

function showResult(purpose: ScanPurpose, kind: BookingKind, result: DeviceSaveResult) {
  dispatch.setStockChanged(true);
  showSheet(
    <ResultSheet
      kind={kind}
      result={result}
      onOk={() => handleLeftButtonPress(purpose, kind)}
      onScanMore={() => handleScanMore(purpose, kind)}
    />,
  );
}

function leaveScanner({action}: ScanPurpose) {
  if (action) openRoute('devicemanagementwrapper');
  else if (navigationRef.getCurrentRoute()?.name === 'barcodescanningwrapper') navigationRef.goBack();
}
