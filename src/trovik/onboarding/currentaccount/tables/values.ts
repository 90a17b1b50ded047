// What steers the opening, or reaches its services. Intervals are milliseconds unless their name says seconds.

export const values = {
  // Limits and retry counts
  maxRetryLimit: 3,
  maxRetryLimit9: 9,
  maxAuaLimit: 3,
  maxEnquiryRetry: 7,
  maxTranEnquiryRetry: 3,
  QR_Max_retry: 2,
  AADHAR_VAULT_RETRIAL: 2,
  SAVE_CUSTOMER_RETRIAL: 2,
  NSDL_RETRIAL: 2,
  PINCODE_RETRY: 2,
  min_length: 3,
  age_40: 40,
  number_2: 2,
  number_10: 10,

  // Intervals and durations
  time_interval_2000: 2000,
  time_interval_3000: 3000,
  Time_Interval_5000: 5000,
  time_interval_10000: 10000,
  interval_time_10000: 10000,
  time_interval_15000: 15000,
  seconds_100: 100,
  time_150_sec: 150,
  session_timeout_time: '1800',

  // Fee defaults
  yearlySubAmt: '499',
  onbFee: '50',
  monthlyCharge: '50',
  gst: '18',
  monthsCount: 12,

  // Flow and popup values
  error: 'error',
  timeout: 'timeout',
  session_timeout:
    'Your session is logged out due to session expiry. Please re-login by entering your Password.',
  session_timeout_30min:
    'Sorry, you have exceeded more than 30 mins for completing Current Account onboarding. Please re-start the account onboarding for the customer again.',
  BTN_TXT_OK: 'Ok',
  testSubstring: 'test',

  // Native capture event names
  BIOMETRIC_EVENT_KUA: 'sendCurrAccKUAInformation',
  FACE_AUTH_EVENT_KUA: 'sendCurrAccFaceAuthKUAInformation',
  BIOMETRIC_EVENT_AUA: 'sendCurrAccAUAInformation',
  FACE_AUTH_EVENT_AUA: 'sendCurrAccFaceAuthAUAInformation',

  // Values sent to the services
  CA_BIOMETRIC: 'CA_BIOMETRIC',
  APP_STATE_NEW: 'NEW',
  IDENTIFIER_TYPE_AADHAR: 'A',
  IDENTIFIER_TYPE_VID: 'V',
  AADHAAR: 'AADHAAR',
  VID: 'VID',
  PAN: 'PAN',
  CALL_KUA: 'KUA',
  CALL_AUA: 'AUA',
  FACE_AUTH_REPORT_DOC_TYPE: 'aadhaar',
  CHECKBOX: 'Checkbox',
  RADIO_BUTTON: 'Radio Button',
  RAPP: 'RAPP',
  WHATSAPP_BANKING: 'WHATSAPP_BANKING',
  yes: 'Y',
  no: 'N',
  NOMINEE_NO: 'No',
  individual: 'individual',
  soleProp: 'soleProp',
  PINCODE_CAPTURED_SUCCESSFULLY_IN_RETRY: 'PINCODE_CAPTURED_SUCCESSFULLY_IN_RETRY',
  OTP_VERIFICATION_FAILED: 'OTP_VERIFICATION_FAILED',
  OTP_VERIFIED_SUCCESSFULLY: 'OTP_VERIFIED_SUCCESSFULLY',
  Retry_Trans_Enq_Failed_Status: 'ONB_CHARGES_TRANS_ENQ_RETRIES_FAILED',

  // Shop-photo check fields
  CAS_PARAM_SHOP_NAME: 'shopName',
  CAS_PARAM_TRANSACTION_ID: 'transactionId',
  CAS_PARAM_IS_SOLE_PROP: 'isSoleProp',
  CAS_PARAM_SHOP_FRONT_IMAGE: 'shopFrontImage',
  CAS_PARAM_SHOP_INSIDE_IMAGE: 'shopInsideImage',
  CAS_PARAM_INDISHOP_VERIENABLED: 'isPhotoVerReqd',
  APPLICATION_JPEG: 'application/jpg',

  // Values compared with replies, content and stored choices
  CUR_CONST: 'CUR',
  SBA_CONST: 'SBA',
  LKY_CONST: 'LKY',
  FKY_CONST: 'FKY',
  YES: 'YES',
  Checkbox: 'Checkbox',
  Radio: 'Radio',
  SUCCESS: 'SUCCESS',
  QR_ATTEMPT_EXHAUSTED: 'ONB_412',
  MER_NEITHER_BLOCKED_NOR_ACTIVE: 'MER_NEITHER_BLOCKED_NOR_ACTIVE',
  YEARLY: 'YEARLY',
  MONTHLY: 'MONTHLY',
  UDYAM: 'UDYAM',
  IEC: 'IEC',
  SNEC: 'SNEC',
  GSTVal: 'GST',
  CA_SOLEPROP: 'soleProp',
  DOCUMENT1: 'Document 1',
  DOCUMENT2: 'Document 2',
  panCard: 'PAN Card',

  // Option values
  agriculture: 'agriculture',
  retired: 'retired',
  armsDealer: 'arms dealer',
  jweller: 'jeweller',
  bullionDealer: 'bullion dealer',
  antiqueDealer: 'antique dealer',
  others: 'others',

  // Placeholders
  mobileNumber: '<mobile number>',
  time: '<time>',
  amt: '<amt>',
  DocumentName: '<Document name>',

  // Formats and masks
  DATE_FORMAT: 'DD-MM-YYYY',
  YYYY_MM_DD: 'YYYY-MM-DD',
  COUNTRY_CODE: '+91',
  fullMaskedAadhaar: '************',

  // Storage keys
  sessionAuthToken: 'sessionAuthToken',
  merchantNo: 'merchantNo',
  SIT_ENV: 'SIT_ENV',
} as const;
