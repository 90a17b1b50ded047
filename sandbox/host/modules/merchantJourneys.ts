// The host's own screens for merchants.

export const merchantJourneys = {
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
};
