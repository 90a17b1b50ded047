/*
 * Builds the requests of the biometric steps: the post of a finger or face, the report on the face
 * app, and the refund. Each takes the customer's mobile number from `applicant` when it is called,
 * so that must be filled before. The post and the refund hand their reply to the caller, who
 * judges it, while the report drops it.
 */
import type {FaceCaptureEvent} from '@/host/KestrovaApp';
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {agentNumber, type NativeHeaders} from '@/trovik/core/session';
import {
  biometricType,
  type Capture,
  captureFields,
  deviceHeaders,
} from '@/trovik/onboarding/common/capture/capture';
import {apiCall} from '../common/service/apiCall';
import {applicant, contentHeaders} from '../common/service/applicant';
import {generateRandomFeSessionId, newFeSessionId} from '../common/service/identifiers';
import {Configs} from '../common/tables/Configs';
import {Cont} from '../common/tables/Cont';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';
import {type CaptureKind, methodOf} from './captureKinds';

/** `number` is the customer's Aadhaar number or VID. */
export function postCapture(
  kind: CaptureKind,
  capture: Capture,
  number: string,
  {position, device}: {position: GeoPosition; device: NativeHeaders},
) {
  const {mobileNumber, appId} = applicant();
  const method = methodOf(capture);
  // The only place where step and method select the address, the logged events and the extra
  // fields.
  const {path, events, fields} = kind[method];
  // Needed twice: as part of the body and, for a finger, as the source of the device headers.
  const captured = captureFields(capture);
  // Later entries replace earlier ones of the same name. In the headers the phone's own details
  // come last. In the body the fields of the kind may replace the common ones, but not
  // `biometricType`. An absent `headers` or a face simply adds nothing where it is spread.
  return apiCall({
    method: 'POST',
    path,
    at: {appId},
    headers: {
      ...contentHeaders,
      ...kind.headers?.(mobileNumber),
      ...(method === 'finger' && deviceHeaders(captured)),
      latitude: String(position.latitude),
      longitude: String(position.longitude),
      ...device,
    },
    body: {
      ...captured,
      ver: Configs.CA_VERSION,
      serviceCode: Configs.CA_SERVICE_CODE,
      userIdentifierType: kind.isVid(number) ? Cont.IDENTIFIER_TYPE_VID : Cont.IDENTIFIER_TYPE_AADHAR,
      userIdentifier: number,
      retailerNo: agentNumber(),
      appId,
      feSessionId: newFeSessionId(),
      customerId: mobileNumber,
      custType: Cont.CA_BIOMETRIC,
      consentFlag: Configs.CA_CONSENT_FLAG,
      ...fields,
      biometricType: biometricType(capture),
    },
    ...events,
  });
}

/** Tells the service how the face-capture app has worked. Nothing depends on the reply. */
export async function Report(
  {report}: CaptureKind,
  {cusOpsDat, faceAuthErrCode}: FaceCaptureEvent,
): Promise<void> {
  // Used after an accepted post and after a failed capture. An event without an error code or
  // times is sent with empty text in their place, so the fields are never left out.
  const {mobileNumber, appId} = applicant();
  await apiCall({
    method: 'POST',
    path: URL.SAVE_FACE_RD_STATE,
    headers: {
      ...contentHeaders,
      'User-Agent': Configs.getUserAgnt(),
      DeviceRam: Configs.DEVICE_RAM_FACE_AUTH,
      AppName: Configs.APP_NAME_FACE_AUTH,
    },
    body: {
      circle: '',
      docType: Cont.FACE_AUTH_REPORT_DOC_TYPE,
      mobileNo: mobileNumber,
      operatorMobileNo: agentNumber(),
      serverComputationTime: cusOpsDat?.serverComputeTime || '',
      clientComputationTime: cusOpsDat?.clientComputeTime || '',
      networkLatencyTime: cusOpsDat?.networkLatencyTime || '',
      errorCode: faceAuthErrCode ?? '',
      callType: report.callType,
      totalDurationInAUAApp: '',
      metaRequestDTO: {appType: Cont.CA_BIOMETRIC, applicationId: appId},
    },
    start: report.start,
    returned: report.returned,
  });
}

/**
 * Sends nothing about the fee but the customer's number. It doesn't guard against a second call,
 * so the caller must make sure that it asks once.
 */
export const callRefund = () =>
  apiCall({
    method: 'POST',
    path: URL.REFUND_URL,
    body: {customerId: applicant().mobileNumber, feSessionId: generateRandomFeSessionId(Cont.number_10)},
    start: FCont.CA_FINAL_BIOMETRIC_REFUND_START,
    returned: FCont.CA_FINAL_BIOMETRIC_REFUND_END,
  });
