// The methods that the app calls on the host, with the types of their arguments and what they answer. React Native
// enforces the arguments: a call with others throws, and a method that takes a callback gives no promise.
//
// What has no type is a text, which may be null. A callback gets what stands after it; it is called once, and `ignored`
// with anything or not at all. A `promise` is answered later, a `value` at once.
import type {operations} from './operations';

export const signatures: Record<keyof typeof operations, string> = {
  // The field staff's app.
  'GeoLocation.getDeviceInfo':
    '(callback: {IP_ADDRESS, IMEI, OS, API_Level, DeviceModel, Manufacturer, SDKVersion})',
  'GeoLocation.getAddress':
    '(latitude: number, longitude: number, callback: {address, pin, mystate, district, city, country})',
  // Opens a scanner. Its result is the event "onBarcodeScanResult".
  'GeoLocation.trovikStartBarcodeScan': '()',

  // `setting` is the bank's limit for a metro agent who doesn't move.
  'PromoterLocationManager.startBackgroundLocation': '(setting)',
  // Also called without a start.
  'PromoterLocationManager.stopBackgroundLocation': '()',

  'InternetConnectionModule.isConnected': '(): promise of a boolean',

  // Encrypts for the bank: `data` is the cipher text, `key` its one-time key, encrypted with the key that was set.
  'kestrova.gcmEncrypt': '(text, callback: {data, key})',
  // Throws if it can't use the key: the app then asks the bank for a new one. That's why it gives a value at once, which
  // nobody reads: React Native runs other methods later, and an exception there ends the app.
  'kestrova.setEncryptionKey': '(key): value, a boolean',
  'kestrova.getPromoterKeys':
    '(callback: {PROMOTER_USERNAME, PROMOTER_PASSWORD, FSE_USERNAME, FSE_PASSWORD, DOC_USERNAME, DOC_PASSWORD})',
  'kestrova.generateUUID': '(callback: text, failureCallback: text)',
  // Opens a page of the retailer portal for the signed-in user. `actorType` is "RET", "DIST" or missing.
  'kestrova.openTrovikWebView': '(page: {url, token, userDetails: record, title, actorType})',

  // The SIM cards: `id` is the slot's number.
  'SimBinding.simCardInfo':
    '(callback: list of {id: number, operatorName, simMcc, simMnc, SubscriptionId: number})',
  // Makes the token that registers the device from a text.
  'SimBinding.getRegisterSimToken': '(text, callback: text)',
  // Opens the phone's SMS composer, and answers when the user has left it.
  'SimBinding.sendSMSIntent': '(sms: {body, recipients, successTypes: list of texts}, callback: ignored)',
  // Brings the app to the front again.
  'SimBinding.navigateBackToApp': '()',

  // Speech in the language of an Indian state. `translateText` also translates. Both report by the event "tts-event".
  'TextToSpeech.initTTS': '(state, callback: ignored)',
  'TextToSpeech.translateText': '(sourceLanguage, state, text, callback: ignored)',
  'TextToSpeech.stopSpeak': '()',

  // The host's own screens for merchants.
  'MerchantPromoter.navigateEnvSetUP': '(environment)',
  'MerchantPromoter.navigateToSoundbox': '(mobileNo, token, userName, latitude, longitude)',
  'MerchantPromoter.navigateToOnBoard': '(mobileNo, token, bType)',
  'MerchantPromoter.navigateEditMerchantProfile': '(mobileNo, token)',
  'MerchantPromoter.navigateUpgradeMerchantProfile': '(mobileNo, token, bType)',
  'MerchantPromoter.navigateEngageMerchant': '(mobileNo, token, bType)',
  'MerchantPromoter.navigateToVerifyDetails': '(mobileNo, token, bType)',
  'MerchantPromoter.navigateToLinkQR': '(mobileNo, token)',
  'MerchantPromoter.navigateToMarkAttendance': '(mobileNo, token)',
  'MerchantPromoter.navigateToStatusQR': '(mobileNo, token)',
  'MerchantPromoter.navigateToMerchantBusinessSummary': '(mobileNo, token)',

  // Tells the host which event of a capture the app waits for.
  'KestrovaApp.addListener': '(eventName)',

  // Captures of a finger or a face. The guide's table of events tells which one brings the result. `environment` is
  // "PROD" or "PRE_PROD"; the first method of each face module looks for the face-capture app, and offers to install
  // it.
  'NewBioMetric.getNewBioMetricDetectDevice':
    '(aadhaarNumber, consentGiven: boolean, appType, token, callback: ignored)',
  'NewRETBioMetric.getNewBioMetricDetectDeviceRet': '(consentGiven: boolean, token, callback: ignored)',
  'NewAgentBioMetric.getNewBioMetricDetectDeviceAgent': '(consentGiven: boolean, token, callback: ignored)',
  'PromoterFaceAuthKUA.checkFaceRdServiceInstallation': '(environment, callback: ignored)',
  'PromoterFaceAuthKUA.initiateKUAFaceRdServiceSession': '(environment, aadhaarNumber, callback: ignored)',
  'PromoterFaceAuthAUA.checkFaceRdServiceInstallation': '(environment, callback: ignored)',
  'PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession': '(environment, callback: ignored)',
  'CurrAccKuaFaceAuth.getFaceAuthAppInstall': '(environment, callback: ignored)',
  'CurrAccKuaFaceAuth.getFaceAuthCAKUA': '(environment, callback: ignored)',
  'CurrAccAuaFaceAuth.getFaceAuthAppInstall': '(environment, callback: ignored)',
  'CurrAccAuaFaceAuth.getFaceAuthCaAUA': '(environment)',
  'NewCurrAccKuaBioMetric.getNewBioMetricDetectDeviceCAKUA':
    '(aadhaarNumber, consentGiven: boolean, appType, token, callback: ignored)',
  'NewAuaCurrAccBiometric.getNewBioMetricDetectDeviceCAAUA':
    '(consentGiven: boolean, token, callback: ignored)',
  // Only test builds call these two. They answer with the `devicePid` of the event.
  'NewCurrAccKuaBioMetric.getFingerPrintsData': '(callback: devicePid)',
  'NewAuaCurrAccBiometric.getFingerPrintsData': '(callback: devicePid)',

  // For the opening of a current account: two RSA public keys, and the ASCII characters of which a body's key is made.
  'CurrAccModule.getCurrentAccountKeys': '(callback: {caPublicKey, caMobilePublicKey, caCharsKey})',
  // Joins pictures into a PDF, and answers with its path. `paths` is a list as JSON; `name` has no extension.
  'ImageToPdfModule.convertPicturesToPdf': '(paths, name, callback: path)',

  // The merchant's app. Its network bridge sends bill payment's requests: `path` is an https address, or relative to
  // the host's own service; `requestType` is 0 for GET, 1 for POST; the time limits are in seconds, -1 for the host's
  // own. `isSuccess` means that the service has replied with an HTTP status below 500, even if it refuses; `response` is
  // the parsed and decrypted reply. From 500 on nobody knows what was done: that is a failure, with the reply's body as
  // `error`. So is a reply that can't be parsed, whatever its status. An `error` has `messageText`, and after a payment
  // that the bank has refused a new `token`.
  'RNNetworkBridge.createBankRequest':
    '(requestType: number, path, params: record, payload: record, additionalHeaders: record, secureHost: boolean, connectionTimeout: number, socketTimeout: number, isRestApi: boolean, isEncryptedRequest: boolean, callback: {isSuccess: boolean, response: record, error: record})',
  'RNVTMUtilityBridge.getCurrentAccountParams': '(callback: {accessToken, feSessionId, merchantMsisdn})',
  'RNVTMUtilityBridge.getCurrentAccountKeys': '(callback: {caKeyProd, caKeySit, caCharsKey, caPublicKey})',
  'RNVTMUtilityBridge.getbankUtilitiesParams': '(callback: {sessionToken, merchantMsisdn})',
  // Further members are sent on with the payment. `isOldFlow` is "1" if the host's own screens take the payment.
  'RNVTMUtilityBridge.getBankUtilitiesAdditionParameter': '(callback: {feSessionId, isOldFlow})',
  'RNVTMUtilityBridge.getFessionId': '(callback: {feSessionId})',
  'RNVTMUtilityBridge.getBbpsKeys': '(callback: {bbpsTxnSaltSit, bbpsTxnSaltProd})',
  'RNVTMUtilityBridge.trackFirebaseEvents': '(name, parameters: record)',
  'RNVTMUtilityBridge.trackNetCoreEvents': '(category, action)',
  // `location` is "latitude,longitude".
  'RNVTMUtilityBridge.saveProfileData': '(name, pinCode, agentId, location)',
  'RNVTMUtilityBridge.goToEditProfile': '()',
  'RNVTMUtilityBridge.goToUpgradeProfile': '()',
  // The host's own screens for an amount, and for fetching a bill.
  'RNVTMUtilityBridge.goToAmountScreen': '(payload: record)',
  'RNVTMUtilityBridge.fetchBillNative': '(payload: record)',

  // The SHA-512 of a text, as the bank's services want it written.
  'sha512lib.sha512': '(text): promise of a text',

  'RNUtils.isDebuggable': '(): value, a boolean',
  // Closes the activity.
  'RNUtils.finishActivity': '()',
  // Opens the bank's payment page.
  'RNUtils.openWebView': '(address)',
  // Opens the form of a category of bills: see "Start" in the guide.
  'RNUtils.openUrlWith': '(link)',
  // No screen calls these four yet.
  'RNUtils.saveBooleanPref': '(key, value: boolean)',
  'RNUtils.showMessageOnSnackBar': '(message)',
  'RNUtils.getRemoteString': '(key, callback: text)',
  'RNUtils.getBooleanPref': '(key, otherwise: boolean, callback: boolean)',

  // The retailer's app. What has the name of a method above does the same.
  'RNNetworkBridgeRetailer.createBankRequest':
    '(requestType: number, path, params: record, payload: record, additionalHeaders: record, isEncryptedRequest: boolean, callback: {isSuccess: boolean, response: record, error: record})',
  // `customerId` is the agent's mobile number; only an agent who is registered for bill payment has a `terminalId`.
  'RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter':
    '(callback: {customerId, feSessionId, agentId, geoCode, postalCode, retailerBalance, terminalId, isOldFlow})',
  'RNVTMUtilityBridgeRetailer.getIsProduction': '(callback: {production: boolean})',
  'RNVTMUtilityBridgeRetailer.aesGcmEncrypt': '(text, callback: {data, key})',
  'RNVTMUtilityBridgeRetailer.goToAmountScreen': '(payload: record)',
  'RNVTMUtilityBridgeRetailer.fetchBillNative': '(payload: record)',
  // Opens the bank's payment page.
  'RNVTMUtilityBridgeRetailer.openNewWebView': '(address, options: {isPaymentChannelTwoPointOne: boolean})',
  'RNVTMUtilityBridgeRetailer.saveProfileData': '(name, pinCode, agentId, location)',
  'RNVTMUtilityBridgeRetailer.goToEditProfile': '()',
  // The session's next token, which the bank gives with a payment.
  'RNVTMUtilityBridgeRetailer.setToken': '(token)',
  'RNVTMUtilityBridgeRetailer.openPaymentResultScreen': '(reply: record, request: record)',

  'RNUtilsRetailer.finishActivity': '()',
  'RNFirebaseAnalyticsBridge.logEvent': '(name, parameters: record)',
};
