// The native modules of the simulated host, and what they answer unless told otherwise.
import {DeviceEventEmitter} from 'react-native';
import type {CaptureEvents, FacePid, FingerprintPid} from '../src/host/KestrovaApp';
import {currentPosition} from './phone/position';

/** Some things take a moment, as with a real device. */
const soon = (run: () => void, ms = 300) => void setTimeout(run, ms);

/**
 * A capture answers through an event, not a return value. The event name fixes the payload type,
 * and the default delay of 300 ms in soon lets the native call return first, so a listener added
 * right after the call still hears the result.
 */
const report = <Name extends keyof CaptureEvents>(name: Name, capture: CaptureEvents[Name]) =>
  soon(() => DeviceEventEmitter.emit(name, capture));

/**
 * The three fingerprint captures hand out this same object, not a copy, so a listener that changed
 * it would change later captures as well. The timestamp is fixed and doesn't follow the clock.
 */
const fingerprint: FingerprintPid = {
  regDeviceModelId: 'SANDBOX-READER',
  regDeviceUniqueCode: 'sandbox-reader-1',
  regDeviceServiceId: 'SANDBOX.READER',
  regDeviceServiceVersion: '1.0.0',
  regDeviceProviderCode: 'SANDBOX',
  regDevicePublicKeyCertificate: 'made-up-certificate',
  regDeviceCode: 'sandbox-reader',
  biometricData: 'made-up-fingerprint',
  bioCertificateIdentifier: '20300101',
  bioAdharTimeStamp: '2026-01-01T09:00:00',
  bioSkey: 'made-up-session-key',
  bioHMC: 'made-up-hmac',
};

/**
 * The KUA session spreads this into a new object to add the caller's aadharNumber, which leaves
 * the shared one unchanged; the AUA session sends it as it stands.
 */
const face: FacePid = {
  mi: 'SANDBOX-FACE',
  rdsId: 'SANDBOX.FACE',
  rdsVer: '1.0.0',
  dpId: 'SANDBOX',
  mc: 'made-up-certificate',
  dc: 'sandbox-face',
  dValue: 'made-up-face',
  sCi: '20300101',
  bioAdharTimeStamp: '2026-01-01T09:00:00',
  sValue: 'made-up-session-key',
  hmac: 'made-up-hmac',
};

/**
 * The btoa function throws on characters above U+00FF, so the text first becomes UTF-8, with one
 * character for each byte. For example, "é" becomes the bytes C3 A9 and then "w6k=".
 */
const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

/**
 * The background location operation below takes its event name from here, so the constant and the
 * emitted event can't drift apart.
 */
export const constants = {
  PromoterLocationManager: {JS_LOCATION_EVENT_NAME: 'onBackgroundLocation'},
};

/**
 * Keys join a module and its method with a dot. Fixed answers are plain values; a function stands
 * where the answer depends on the arguments, must be new each time, as a UUID, or arrives later as
 * an event. The text "ab" gives the SIM token "1.YWI=". gcmEncrypt only encodes its text, so the
 * data can be read back without the key. Starting the background location emits one position, not
 * a stream.
 */
export const operations = {
  'GeoLocation.getDeviceInfo': {
    IP_ADDRESS: '192.0.2.10',
    IMEI: '350000000000017',
    OS: '14',
    API_Level: 34,
    DeviceModel: 'Sandbox One',
    Manufacturer: 'Sandbox',
    SDKVersion: 34,
  },
  'GeoLocation.getAddress': {
    address: '12, Janpath, Connaught Place, New Delhi, Delhi 110001, India',
    pin: '110001',
    mystate: 'Delhi',
    district: 'New Delhi',
    city: 'New Delhi',
  },
  'GeoLocation.trovikStartBarcodeScan': () =>
    soon(() =>
      DeviceEventEmitter.emit('onBarcodeScanResult', {
        status: true,
        data: 'upi://pay?pa=9000000101@vantor&pn=Sharma%20General%20Store',
      }),
    ),

  'PromoterLocationManager.startBackgroundLocation': () =>
    soon(async () =>
      DeviceEventEmitter.emit(
        constants.PromoterLocationManager.JS_LOCATION_EVENT_NAME,
        await currentPosition({maximumAge: 0, timeout: 0}),
      ),
    ),
  'PromoterLocationManager.stopBackgroundLocation': undefined,

  'kestrova.gcmEncrypt': (text: string) => ({data: toBase64(text), key: 'sandbox'}),
  'kestrova.setEncryptionKey': undefined,
  'kestrova.getPromoterKeys': {
    PROMOTER_USERNAME: 'sandbox-promoter',
    PROMOTER_PASSWORD: 'sandbox',
    FSE_USERNAME: 'sandbox-fse',
    FSE_PASSWORD: 'sandbox',
    DOC_USERNAME: 'sandbox-documents',
    DOC_PASSWORD: 'sandbox',
  },
  'kestrova.generateUUID': () => crypto.randomUUID(),
  'kestrova.openTrovikWebView': undefined,

  'SimBinding.simCardInfo': [
    {id: 0, operatorName: 'Airwave', simMcc: '404', simMnc: '10', SubscriptionId: 1},
    {id: 1, operatorName: 'Cellnet', simMcc: '404', simMnc: '20', SubscriptionId: 2},
  ],
  'SimBinding.getRegisterSimToken': (text: string) => `1.${toBase64(text)}`,
  'SimBinding.sendSMSIntent': undefined,
  'SimBinding.navigateBackToApp': undefined,

  'TextToSpeech.initTTS': undefined,
  'TextToSpeech.translateText': (_language: string, _state: string, text: string) => {
    // An empty text starts no speech, so neither of the events below follows.
    if (!text) return;
    // Both delays count from the call: onStop comes after 300 ms and onDone after 3000 ms. The
    // order of these two lines therefore doesn't decide the order of the events.
    soon(() => DeviceEventEmitter.emit('tts-event', 'onStop'));
    // Nothing cancels this timer, and stopSpeak does nothing by default, so onDone still comes
    // after a stop or a newer text. Texts at 0 and 1000 ms end at 3000 and 4000 ms.
    soon(() => DeviceEventEmitter.emit('tts-event', 'onDone'), 3000);
  },
  'TextToSpeech.stopSpeak': undefined,

  'InternetConnectionModule.isConnected': true,

  'MerchantPromoter.navigateEnvSetUP': undefined,
  'MerchantPromoter.navigateToSoundbox': undefined,
  'MerchantPromoter.navigateToOnBoard': undefined,
  'MerchantPromoter.navigateEditMerchantProfile': undefined,
  'MerchantPromoter.navigateUpgradeMerchantProfile': undefined,
  'MerchantPromoter.navigateEngageMerchant': undefined,
  'MerchantPromoter.navigateToVerifyDetails': undefined,
  'MerchantPromoter.navigateToLinkQR': undefined,
  'MerchantPromoter.navigateToMarkAttendance': undefined,
  'MerchantPromoter.navigateToStatusQR': undefined,
  'MerchantPromoter.navigateToMerchantBusinessSummary': undefined,

  // A capture reports by event. To let one fail, answer with a function that emits the failure.
  'NewBioMetric.getNewBioMetricDetectDevice': (
    aadharNumber: string,
    consentGiven: boolean,
    appType: string,
  ) => report('sendInformation', {devicePid: fingerprint, aadharNumber, consentGiven, appType}),
  'NewRETBioMetric.getNewBioMetricDetectDeviceRet': (consentGiven: boolean) =>
    report('sendRETInformation', {devicePid: fingerprint, consentGiven}),
  'NewAgentBioMetric.getNewBioMetricDetectDeviceAgent': (consentGiven: boolean) =>
    report('sendAgentInformation', {devicePid: fingerprint, consentGiven}),
  'PromoterFaceAuthKUA.checkFaceRdServiceInstallation': true,
  'PromoterFaceAuthKUA.initiateKUAFaceRdServiceSession': (_environment: string, aadharNumber: string) =>
    report('sendPromoterFaceAuthKUAInformation', {devicePid: {...face, aadharNumber}}),
  'PromoterFaceAuthAUA.checkFaceRdServiceInstallation': true,
  'PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession': () =>
    report('sendPromoterFaceAuthAUAInformation', {devicePid: face}),
};
