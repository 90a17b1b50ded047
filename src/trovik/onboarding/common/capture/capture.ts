// The capture of a finger or a face, and its fields in the requests.
import type {FacePid, FingerprintPid} from '@/host/KestrovaApp';
import {settings} from '@/settings';
import {store} from '@/trovik/core/state/store';

export type Capture =
  {by: 'BIOMETRIC_AUTHENTICATION'; pid: FingerprintPid} | {by: 'FACE_AUTHENTICATION'; pid: FacePid};

export function captureFields({by, pid}: Capture) {
  if (by === 'FACE_AUTHENTICATION') {
    return {
      deviceDetails: {
        registeredDeviceModelID: pid.mi,
        uniqueDeviceCode: settings.texts.FACE_AUTH_UNIQ_DEVICE_CODE,
        registeredDeviceServiceID: pid.rdsId,
        registeredDeviceServiceVersion: pid.rdsVer,
        registeredDeviceProviderCode: pid.dpId,
        registeredDevicePublicKeyCertificate: pid.mc,
        registeredDeviceCode: pid.dc,
      },
      biometricData: pid.dValue,
      certificateIdentifier: pid.sCi,
      aadhaarTimestamp: pid.bioAdharTimeStamp,
      skey: pid.sValue,
      hmac: pid.hmac,
    };
  }
  return {
    deviceDetails: {
      registeredDeviceModelID: pid.regDeviceModelId,
      uniqueDeviceCode: pid.regDeviceUniqueCode,
      registeredDeviceServiceID: pid.regDeviceServiceId,
      registeredDeviceServiceVersion: pid.regDeviceServiceVersion,
      registeredDeviceProviderCode: pid.regDeviceProviderCode,
      registeredDevicePublicKeyCertificate: pid.regDevicePublicKeyCertificate,
      registeredDeviceCode: pid.regDeviceCode,
    },
    biometricData: pid.biometricData,
    certificateIdentifier: pid.bioCertificateIdentifier,
    aadhaarTimestamp: pid.bioAdharTimeStamp,
    skey: pid.bioSkey,
    hmac: pid.bioHMC,
  };
}

export const biometricType = ({by}: Capture) =>
  by === 'FACE_AUTHENTICATION' ? 'FID' : store.getState().frmBiometric.bType;

/** The headers that describe the device which made a capture. */
export const deviceHeaders = ({deviceDetails}: ReturnType<typeof captureFields>) => ({
  deviceDetails: `${deviceDetails.registeredDeviceProviderCode}|${deviceDetails.registeredDeviceModelID}`,
  rdServiceID: deviceDetails.registeredDeviceServiceID,
  rdServiceVersion: deviceDetails.registeredDeviceServiceVersion,
  rdCode: deviceDetails.registeredDeviceCode,
});
