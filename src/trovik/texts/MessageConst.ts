// Messages, labels and consents of the field-force app, exactly as shown and sent.

import {settings} from '@/settings';

/**
 * The entries taken from settings.texts are read once, when the module loads. SHORTEST_PASSWORD
 * and LONGEST_PASSWORD appear again as 8 and 20 inside PASSWORD_RULES, so a new limit means
 * changing both. SERVER_5004 is a number, so a strict comparison with the text '5004' fails.
 * Consents in pieces differ in their blanks: the parts of description 1 have none at their joins,
 * so whoever joins them must add them, while consent 5 has them on both sides of the amount. The
 * closing "as const" makes each value a literal type and read-only to the compiler; it freezes
 * nothing at run time.
 */
export const MessageConst = {
  // Values sent with requests
  CHANNEL_VALUE: 'PAPP',
  APP_TYPE_VALUE: 'RET',
  REQUEST_TYPE: 'RET_EKYC',
  LANGUAGE_ID: '001',
  PLATEFORM_VALUE: 'MOBILE',
  PLATEFORM_OS_VALUE: 'ANDROID',
  CONTENT_TYPE_VALUE: 'application/json',
  DOC_TYPE_PAN: 'PAN',
  PAN_VERIFICATION: 'PAN-VERIFICATION',
  DOC_PURPOSE: 'RETAccount Creation',
  DOC_TYPE_PHOTO_VALUE: 'SHOP_PHOTO',

  // Values that replies are compared with
  STATUS_IN_REVIEW: 'IN-REVIEW',
  SERVER_5004: 5004,

  // Failed requests
  API_TECHNICAL_ERROR: 'Technical error, please try again later.',
  SERVER_CONNECTION_FAILURE: 'We are not able to connect to servers right now. Please try again later.',
  SOMETHING_WENT_WRONG: 'Something went wrong!',

  // Position
  LOC_TECHNICAL_ERROR: 'Location not captured, please try again.',
  LOC_TIMEOUT: 'Location request timed out, please try again.',
  LOCATION_NOT_AVAILABLE: 'Please enable your mobile location',
  INVALID_LOCATION: 'Invalid location received',
  UNABLE_FETCH_LOC: 'Not able to fetch correct location. Please retry.',

  // Sign-in, sign-up, password
  LOGIN_HEADER: 'Log in to your account using your mobile number and password',
  LOGIN_HEADER_FORGOT_FLOW: 'Reset your account using your mobile number and password',
  SIGNUP_LABEL: 'Sign up using your mobile number',
  MOBILE_NUMBER_LABEL: 'Mobile number',
  PASSWORD_LABEL: 'Password',
  ENTER_MOBILE_NUMBER: 'Please enter the mobile number',
  ENTER_VALID_MOBILE_NUMBER: 'Please enter a valid mobile number',
  ENTER_PASSWORD: 'Please enter the password',
  ENTER_OTP: 'Please enter correct OTP',
  PASSWORD_EMPTY: 'Password field should not be empty',
  SHORTEST_PASSWORD: 8,
  LONGEST_PASSWORD: 20,
  PASSWORD_RULES:
    'Please enter valid password with at least 8 characters with uppercase, lowercase, numeric and special symbol. Maximum length allowed is 20 characters',
  PASSWORD_NOT_MATCHED: 'Passwords do not match',

  // Attendance and visits
  MARK_ATTENDANCE_VALIDATION_HEADER: 'Please start your day',
  MARK_ATTENDANCE_VALIDATION_BODY: 'You will be navigated to Start My Day page',
  ALREADY_MARKED_ATTENDANCE: 'You have already started your day',
  CHECK_OUT_SUCCESS: 'Check out completed successfully',

  // Outlet search
  OUTLETNAME_OR_NUMBER_LABEL: 'Outlet name or number',
  ENTER_MOBILE_NUMBER_OR_OUTLET_NAME: 'Please enter outlet name or number',
  MER_ENTER_MOBILE_NUMBER: 'Enter outlet number',
  MER_ENTER_VALID_MOBILE_NUMBER: 'Please enter a valid outlet number',
  MER_MSG_ENTER_MOBILE_NUMBER: 'Please enter a outlet number',

  // Aadhaar and biometrics
  KUA_TECHNICAL_ERROR: 'Aadhaar details not found.',
  PLACE_YOUR_FINGER: 'Place your finger on the biometric device',

  // Retailer onboarding
  DEDUPE_FAILURE:
    'Sorry, there is a temporary issue with our internal dedupe services. Please try again in 20 min.',
  OTP_VERIFICATION_FAILURE:
    'Sorry, there is a temporary issue with our internal OTP services. Please try again in 20 min.',
  DISTRIBUTER_FAILURE:
    'Sorry, there is a temporary issue with our internal distributor mapping service. Please try again in 20 min.',
  DISTRIBUTER_ABOP_FAILURE:
    'Sorry, there is a temporary issue with our internal ABOEP service. Please try again in 20 min.',
  GST_VERIFICATION_FAILURE:
    'Sorry, there is a temporary issue with our internal GST verification services. Please try again in 20 min.',
  NAME_MISMATCH_FAILURE:
    'Sorry, there is a temporary issue with our internal name match verification services. Please try again in 20 min.',
  AUA_FAILURE:
    'Sorry, there is a temporary issue with our internal AUA state services. Please try again in 20 min.',
  BLACKLIST_FAILURE:
    ' Sorry, a technical error occurred. Can’t proceed due to security reasons . Please try again in 20 min.',
  ENTER_VALID_DIS_MOBILE_NUMBER: 'Please enter your state distributor Number',
  SHOP_PHOTO_VERIFICATION_FAILED: 'Shop photo verification failed',
  NEED_MORE_HELP: 'NEED MORE HELP?',

  // Consents before an Aadhaar identity check, sent as shown. RET_ marks those of a retailer
  INDIVIDUAL_IDENTITY_TROVIK: 'I am an individual Indian citizen as well as resident of India.',
  RET_ONBOARDING_INDIVIDUAL_IDENTITY_ANOTHER:
    'I am an individual with Indian citizenship and a resident of India and I am not Politically Exposed Person.',
  INDIAN_RESIDENT_POLITICAL_PARTY: 'I am not a politically exposed person.',
  RET_ONBOARDING_INDIAN_RESIDENT_POLITICAL_PARTY:
    settings.texts.RET_ONBOARDING_INDIAN_RESIDENT_POLITICAL_PARTY,
  TROVIK_KYC_CONSENT: settings.texts.TROVIK_KYC_CONSENT,
  CONFIRM_AUTHENTICATION: settings.texts.CONFIRM_AUTHENTICATION,
  RET_ONBOARDING_CONFIRM_AUTHENTICATION: settings.texts.RET_ONBOARDING_CONFIRM_AUTHENTICATION,
  TVK_ONB_ACCESSING_PERSONAL_INFO_CONSENT:
    'I also give my explicit consent for accessing my Full Name, Gender, Date of birth, Permanent Address, Photo and email ID from Aadhaar database as per applicable law.',
  TVK_ONB_LOCATION_TRACKING_CONSENT:
    'I give my consent to track my location for the purpose of capturing my market visits and activities.',
  NOT_PHISICALLY_CHALLENGED: 'I declare I am not physically challenged.',

  // Consent to the PAN details, sent but not shown
  I_HAVE_PAN_ORIGINAL_LABLE: 'I consent that PAN DOB is my original DOB.',

  // Consents of the retailer, sent as shown
  RET_AUTH_CONSENT_DESCRIPTION_1_PREFIX: 'I have read the',
  RET_AUTH_CONSENT_DESCRIPTION_1_LINK: 'terms and conditions',
  RET_AUTH_CONSENT_DESCRIPTION_1_SUFFIX: `of ${settings.texts.BANK_LEGAL_NAME} (“Bank”).`,
  RET_AUTH_CONSENT_DESCRIPTION_2:
    'I agree that I am capable enough to be a Business Correspondent and handle cash.',
  RET_AUTH_CONSENT_DESCRIPTION_3:
    'I agree to maintain the confidentiality of the information of the customers I serve.',
  RET_AUTH_CONSENT_DESCRIPTION_4:
    'I am volunteering for electronically e-signing the details for to be Bank’s Business Correspondent.',
  RET_AUTH_CONSENT_5_PREFIX: 'I agree to pay Rs ',
  RET_AUTH_CONSENT_5_SUFFIX:
    ' as onboarding charges to the Bank upon my appointment as a Business Correspondent. I also agree to a monthly Platform Access Charge of Rs 30 plus GST, applicable after 11 months, subject to eligibility.',
  RET_AUTH_CONSENT_DESCRIPTION_6: settings.texts.RET_AUTH_CONSENT_DESCRIPTION_6,
} as const;
