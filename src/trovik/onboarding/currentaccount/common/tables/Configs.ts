// Values that the opening's requests send.
import {brand, model} from '@/device/phone';
import {settings} from '@/settings';
import {appVersion, idProdEnvironment} from '@/trovik/core/environment';

export const Configs = {
  CA_VERSION: appVersion,
  CA_SERVICE_CODE: '2',
  CA_CONSENT_FLAG: true,
  CA__CONTENT_ID: '123',
  CA_CHANNEL: 'ANDROID',
  CA_CALLER_ENTITY: 'applicationContext',
  CUST_HANDLER_MOBILE: 'MOBILE',
  DEVICE_RAM_FACE_AUTH: '7GB',
  APP_NAME_FACE_AUTH: 'Trovik',
  SendOtp_ReqType: 'CMSOTP',
  languageId: '001',
  ver: '1.0',
  CA_AADHAAR_VAULT: settings.codes.aadhaarVaultKey,
  CA_ONBOARDING: 'CA_ONBOARDING',

  /** The environment of the face-capture app. */
  getAPIBase: () => (idProdEnvironment ? 'PROD' : 'PRE_PROD'),
  getUserAgnt: () => (brand && model ? `VTML/${appVersion},RAPP/11,${brand}/${brand} ${model},XXHDPI` : ''),
} as const;
