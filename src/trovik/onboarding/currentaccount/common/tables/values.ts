// Values that steer the opening of an account, or are sent to its services. If a text names a limit, the limit itself
// stands above it, or where the text is used. Some rows are read nowhere: search for a row's name before you change it.

export const values = {
  // Retries, without the first try
  maxRetryLimit: 3, // getting the login's token and the plans; checking each business document
  maxRetryLimit9: 9, // asking whether the account is open
  maxAuaLimit: 3, // final authentication; after them the fee is refunded
  maxEnquiryRetry: 7, // asking whether the fee is paid, while its QR code is shown
  maxTranEnquiryRetry: 3, // asking the same on the screen after that
  QR_Max_retry: 2, // getting the fee's QR code
  AADHAR_VAULT_RETRIAL: 2,
  SAVE_CUSTOMER_RETRIAL: 2,
  NSDL_RETRIAL: 2,
  PINCODE_RETRY: 2,

  // Other limits
  min_length: 3, // letters of a father's name
  age_40: 40, // younger customers can't choose the occupation "retired"
  number_2: 2, // retries of the merchant's status; also from how many seconds on a countdown says "SECONDS"
  number_10: 10, // characters of a refund's session id

  // Durations, in milliseconds
  time_interval_2000: 2000, // between two tries to get the plans
  time_interval_3000: 3000, // how long "Success!" is shown after the fee
  Time_Interval_5000: 5000, // between two tries to get the fee's QR code, or to read what the Aadhaar check gave
  time_interval_10000: 10000, // from the fee's QR code to the first enquiry; between two tries to save the customer
  interval_time_10000: 10000, // between two enquiries whether the fee is paid
  secondEnquiryPause: 5000, // before a resumed application's fee is enquired about again, if no answer has come
  secondEnquiryLimit: 10000, // how long its answer may take: the first enquiry may already have taken two minutes
  time_interval_15000: 15000, // before each question whether the account is open

  // Durations, in seconds
  seconds_100: 100, // how long the fee's QR code is shown
  time_150_sec: 150, // the countdown while the account is opened

  // Nothing reads these
  maxRetryLimitForSbaWallet: 3,
  maxRetryLimitDefault: 2,
  CA_VALUE_5: 5,
  CA_VALUE_7: 7,
  CA_VALUE_9: 9,
  seconds_0: 0,
  time_60_sec: 60,

  // The fee if the bank sends none, in rupees, and its tax in percent
  yearlySubAmt: '499',
  onbFee: '50',
  monthlyCharge: '50',
  gst: '18',
  monthsCount: 12,

  // Flow and popup values
  AUTHENTICATION: 'AUTHENTICATION',
  error: 'error',
  timeout: 'timeout',
  session_timeout:
    'Your session is logged out due to session expiry. Please re-login by entering your Password.',
  session_timeout_time: '1800', // seconds
  session_timeout_30min:
    'Sorry, you have exceeded more than 30 mins for completing Current Account onboarding. Please re-start the account onboarding for the customer again.',
  VAULT_FAIL: 'VAULT_FAIL',
  BTN_TXT_OK: 'Ok',
  checked: 'checked',
  unchecked: 'unchecked',
  testSubstring: 'test',
  LOGIN_SCREEEN: 'Login',
  VERIFY_OTP_SCREEN: 'VerifyOtp',
  DOC_SCREEN: 'DocumentScreen',
  DASHBOARD_SCREEEN: 'Dashboard',

  // Native capture event names
  BIOMETRIC_EVENT_KUA: 'sendCurrAccKUAInformation',
  FACE_AUTH_EVENT_KUA: 'sendCurrAccFaceAuthKUAInformation',
  BIOMETRIC_EVENT_AUA: 'sendCurrAccAUAInformation',
  FACE_AUTH_EVENT_AUA: 'sendCurrAccFaceAuthAUAInformation',

  // Values sent to the services
  CA_BIOMETRIC: 'CA_BIOMETRIC',
  MOBILE: 'MOBILE',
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
  MULTIPART_FORM_DATA: 'multipart/form-data',
  FILE_NAME: 'file',
  FILE_URL: 'file://',
  APPLICATION_PDF: 'application/pdf',
  CA_SHOP_PHOTO: '_CA_SHOP_PHOTO_',

  // Values compared with replies, content and stored choices
  CUR_CONST: 'CUR',
  SBA_CONST: 'SBA',
  LKY_CONST: 'LKY',
  FKY_CONST: 'FKY',
  YES: 'YES',
  Checkbox: 'Checkbox',
  Radio: 'Radio',
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
  success_transaction: 'CA_QR_TXN_SUCCESS_MSG',
  failed_transaction: 'CA_QR_TXN_FAILURE_MSG',
  QR_ATTEMPT_EXHAUSTED: 'ONB_412',
  MER_NEITHER_BLOCKED_NOR_ACTIVE: 'MER_NEITHER_BLOCKED_NOR_ACTIVE',
  YEARLY: 'YEARLY',
  MONTHLY: 'MONTHLY',
  UDYAM: 'UDYAM',
  IEC: 'IEC',
  SNEC: 'SNEC',
  GSTVal: 'GST',
  CA_GST: 'GST',
  CA_SNEC: 'SNEC',
  CA_UDYAM: 'Udyam',
  CA_IEC: 'IEC',
  CA_SOLEPROP: 'soleProp',
  DOCUMENT1: 'Document 1',
  DOCUMENT2: 'Document 2',
  doc1: '1',
  doc2: '2',
  panCard: 'PAN Card',

  // E-KYC address markers
  KUA_CARE_OF: 'KUA_CARE_OF',
  KUA_HOUSE: 'KUA_HOUSE',
  KUA_STREET: 'KUA_STREET',
  KUA_LOCALITY: 'KUA_LOCALITY',
  KUA_LANDMARK: 'KUA_LANDMARK',
  KUA_ADD_LINE_1: 'KUA_ADD_LINE_1',

  // Option values
  agriculture: 'agriculture',
  retired: 'retired',
  armsDealer: 'arms dealer',
  jweller: 'jeweller',
  bullionDealer: 'bullion dealer',
  antiqueDealer: 'antique dealer',
  multiLevelMarketing: 'multi-level marketing',
  others: 'others',

  // Placeholders
  mobileNumber: '<mobile number>',
  time: '<time>',
  amt: '<amt>',
  DocumentName: '<Document name>',

  // Formats and masks
  DATE_FORMAT: 'DD-MM-YYYY',
  YYYY_MM_DD: 'YYYY-MM-DD',
  MIN_DATE: '01-01-1950',
  COUNTRY_CODE: '+91',
  fullMaskedAadhaar: '************',
  AADHAR_DIGIT: '16',
  number_0: '0',
  LAST_4_DIGIT: '4',

  // Colours. Most screens take theirs from `onboarding/common/widgets/theme.ts`
  THEME_COLOR_LOGIN: '#707070',
  COLOR_CODE_707070: '#707070',
  COLOR_CODE_ED1C24: '#ED1C24',
  COLOR_CODE_01A3FF: '#01A3FF',
  COLOR_CODE_00003d: '#00003d',
  COLOR_CODE_ccc: '#ccc',

  // Storage keys
  SIT_ENV: 'SIT_ENV',
  sessionId: 'sessionId',
} as const;
