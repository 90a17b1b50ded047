// The signatures of the host's methods. React Native enforces them: a call with other arguments throws, and a method
// that takes a callback gives no promise.
import type {operations} from './operations';

/** The arguments in order, then what the method gives back, if anything: a promise, or a value at once. */
export const signatures: Record<keyof typeof operations, string> = {
  'GeoLocation.getDeviceInfo': '(callback)',
  'GeoLocation.getAddress': '(latitude, longitude, callback)',
  'GeoLocation.trovikStartBarcodeScan': '()',

  'PromoterLocationManager.startBackgroundLocation': '(setting)',
  'PromoterLocationManager.stopBackgroundLocation': '()',

  'InternetConnectionModule.isConnected': '(): promise',

  'kestrova.gcmEncrypt': '(text, callback)',
  'kestrova.setEncryptionKey': '(key)',
  'kestrova.getPromoterKeys': '(callback)',
  'kestrova.generateUUID': '(callback, failureCallback)',
  'kestrova.openTrovikWebView': '(page)',

  'SimBinding.simCardInfo': '(callback)',
  'SimBinding.getRegisterSimToken': '(text, callback)',
  'SimBinding.sendSMSIntent': '(sms, callback)',
  'SimBinding.navigateBackToApp': '()',

  'TextToSpeech.initTTS': '(state, callback)',
  'TextToSpeech.translateText': '(sourceLanguage, state, text, callback)',
  'TextToSpeech.stopSpeak': '()',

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

  'KestrovaApp.addListener': '(eventName)',

  'NewBioMetric.getNewBioMetricDetectDevice': '(aadhaarNumber, consentGiven, appType, token, callback)',
  'NewRETBioMetric.getNewBioMetricDetectDeviceRet': '(consentGiven, token, callback)',
  'NewAgentBioMetric.getNewBioMetricDetectDeviceAgent': '(consentGiven, token, callback)',
  'PromoterFaceAuthKUA.checkFaceRdServiceInstallation': '(environment, callback)',
  'PromoterFaceAuthKUA.initiateKUAFaceRdServiceSession': '(environment, aadhaarNumber, callback)',
  'PromoterFaceAuthAUA.checkFaceRdServiceInstallation': '(environment, callback)',
  'PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession': '(environment, callback)',
  'NewCurrAccKuaBioMetric.getNewBioMetricDetectDeviceCAKUA':
    '(aadhaarNumber, consentGiven, appType, token, callback)',
  'NewCurrAccKuaBioMetric.getFingerPrintsData': '(callback)',
  'NewAuaCurrAccBiometric.getNewBioMetricDetectDeviceCAAUA': '(consentGiven, token, callback)',
  'NewAuaCurrAccBiometric.getFingerPrintsData': '(callback)',
  'CurrAccKuaFaceAuth.getFaceAuthCAKUA': '(environment, callback)',
  'CurrAccKuaFaceAuth.getFaceAuthAppInstall': '(environment, callback)',
  'CurrAccAuaFaceAuth.getFaceAuthCaAUA': '(environment)',
  'CurrAccAuaFaceAuth.getFaceAuthAppInstall': '(environment, callback)',

  'CurrAccModule.getCurrentAccountKeys': '(callback)',
  'ImageToPdfModule.convertPicturesToPdf': '(paths, name, callback)',

  'RNNetworkBridge.createBankRequest':
    '(requestType, path, params, payload, additionalHeaders, secureHost, connectionTimeout, socketTimeout, isRestApi, isEncryptedRequest, callback)',
  'RNVTMUtilityBridge.getCurrentAccountParams': '(callback)',
  'RNVTMUtilityBridge.getCurrentAccountKeys': '(callback)',
  'RNVTMUtilityBridge.getbankUtilitiesParams': '(callback)',
  'RNVTMUtilityBridge.getBankUtilitiesAdditionParameter': '(callback)',
  'RNVTMUtilityBridge.getFessionId': '(callback)',
  'RNVTMUtilityBridge.getBbpsKeys': '(callback)',
  'RNVTMUtilityBridge.trackFirebaseEvents': '(name, parameters)',
  'RNVTMUtilityBridge.trackNetCoreEvents': '(category, action)',
  'RNVTMUtilityBridge.saveProfileData': '(name, pinCode, agentId, location)',
  'RNVTMUtilityBridge.goToEditProfile': '()',
  'RNVTMUtilityBridge.goToUpgradeProfile': '()',
  'RNVTMUtilityBridge.goToAmountScreen': '(payload)',
  'RNVTMUtilityBridge.fetchBillNative': '(payload)',

  'sha512lib.sha512': '(text): promise',

  'RNUtils.isDebuggable': '(): value',
  'RNUtils.finishActivity': '()',
  'RNUtils.openWebView': '(address)',
  'RNUtils.openUrlWith': '(link)',
  'RNUtils.saveBooleanPref': '(key, value)',
  'RNUtils.showMessageOnSnackBar': '(message)',
  'RNUtils.getRemoteString': '(key, callback)',
  'RNUtils.getBooleanPref': '(key, otherwise, callback)',

  'RNNetworkBridgeRetailer.createBankRequest':
    '(requestType, path, params, payload, additionalHeaders, isEncryptedRequest, callback)',
  'RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter': '(callback)',
  'RNVTMUtilityBridgeRetailer.getIsProduction': '(callback)',
  'RNVTMUtilityBridgeRetailer.aesGcmEncrypt': '(text, callback)',
  'RNVTMUtilityBridgeRetailer.goToAmountScreen': '(payload)',
  'RNVTMUtilityBridgeRetailer.fetchBillNative': '(payload)',
  'RNVTMUtilityBridgeRetailer.openNewWebView': '(address, options)',
  'RNVTMUtilityBridgeRetailer.saveProfileData': '(name, pinCode, agentId, location)',
  'RNVTMUtilityBridgeRetailer.goToEditProfile': '()',
  'RNVTMUtilityBridgeRetailer.setToken': '(token)',
  'RNVTMUtilityBridgeRetailer.openPaymentResultScreen': '(reply, request)',

  'RNUtilsRetailer.finishActivity': '()',
  'RNFirebaseAnalyticsBridge.logEvent': '(name, parameters)',
};
