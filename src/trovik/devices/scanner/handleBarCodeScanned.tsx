// The steps from a scanned code to its booking. The sheets stay open when the scanner screen closes, so nothing here
// may depend on that screen: each step gets the purpose of its scan as a parameter.
import {track} from '@/shared/track';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {closeSheet, showSheet} from '@/trovik/core/overlays/bottomSheet';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {currentSession} from '@/trovik/core/session';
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

/** Runs one step at a time, under the loader. Another step is ignored meanwhile, so that nothing is booked twice. */
function oneAtATime() {
  // The session whose step is running. After a new sign-in, a former user's step no longer blocks anything.
  let busyFor: object | undefined;
  const isBusy = () => busyFor === currentSession();
  async function run(step: () => Promise<void>) {
    if (isBusy()) return;
    const session = currentSession();
    busyFor = session;
    await underLoader(step);
    if (busyFor === session) busyFor = undefined;
  }
  return {isBusy, run};
}

const validation = oneAtATime();
const cartonBooking = oneAtATime();
const deviceSave = oneAtATime();

export function handleBarCodeScanned(purpose: ScanPurpose, text: string): void {
  const scanned = formatScannedData(text);
  if (!(typeof scanned === 'string' ? scanned : scanned.cartonNo)) {
    onErrorHandler({message2: CommonConst.INVALID_BARCODE});
  } else if (typeof scanned === 'string') {
    void validateDevice(purpose, scanned);
  } else if (!cartonBooking.isBusy()) {
    confirmCarton(purpose, toSuperboxRequest(purpose, scanned));
  }
}

const validateDevice = (purpose: ScanPurpose, code: string) =>
  validation.run(async () => {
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

const saveDevice = (purpose: ScanPurpose, request: DeviceStatusRequest) =>
  deviceSave.run(async () => {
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

const onSuperBoxScan = (purpose: ScanPurpose, request: SuperboxScanRequest) =>
  cartonBooking.run(async () => {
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
