// Protocol values and texts of the onboarding flows, exactly as sent, compared or shown: misspellings, blanks
// and letter case are part of them. Other tables hold other texts under some of these names. If a text tells a limit,
// the limit stands above it, or where the code uses the text. Some names tell another number than their texts.

import {settings} from '@/settings';

/**
 * Import this table knowingly: PAN_VERIFICATION is 'PAN verification' here but 'PAN-VERIFICATION'
 * in MessageConst. Codes such as REKYC_REJECT_STATUS_CODE are texts, so a strict comparison with
 * the number 4005 fails. PAN_THRESHOLD and the 2.5 lakhs in INCOME_GREATER_MSG are the same
 * amount, 250,000, and MOST_DEPOSIT_PHOTOS is the 3 of MAX_3_ALLOWED; change each pair together.
 * Blanks at the ends matter where texts are joined: RESEND_OTP_IN, 30 and SECS give "Resend OTP in
 * 30 secs". DATE_FORMAT has dashes and DATE_FORMAT_SLASH slashes, so one can't replace the other.
 */
export const OnboardingConst = {
  // Consent lists, by step
  CONSENT_POI_WITH_GST: 'POI_POA_WITH_GST',
  CONSENT_POI_WITHOUT_GST: 'POI_POA_WITHOUT_GST',
  CONSENT_TYPE_KUA: 'DISTT_AADHAAR_KUA',
  CONSENT_TYPE_FATCA_CRS: 'FATCA_CRS',
  CONSENT_TYPE_FATCA_CUSTOMER_DECLARATION: 'FATCA_CUSTOMER_DECLARATION',
  DISTT_AUTHENTICATION: 'DISTT_AUTHENTICATION',
  CONSENT_TYPE_DUE_DILIGENCE: 'DISTT_DUE_DILIGENCE',
  CONSENT_TYPE_TROVIK_AUTH: 'DISTT_TROVIK_AUA',
  CONSENT_TYPE_REKYC_RETAILER_AUTH: 'RETAILER_AUA',
  CONSENT_TYPE_RET_DUE_DILIGENCE: 'DUE_DILIGENCE',
  CONSENT_TYPE_REKYC_TROVIK_AUTH: 'TROVIK_AUA',
  CONSENT_TYPE_SHOP_UPDATE_FATCA_CRS: 'SHOP_UPDATE_FATCA_CRS',
  CONSENT_TYPE_SHOP_UPDATE_FATCA_CUSTOMER_DECLARATION: 'SHOP_UPDATE_FATCA_CUSTOMER_DECLARATION',
  CONSENT_TYPE_SHOP_UPDATE_RETAILER_AUTH: 'SHOP_UPDATE_RETAILER_AUA',
  CONSENT_TYPE_SHOP_UPDATE_DUE_DILIGENCE: 'SHOP_UPDATE_DUE_DILIGENCE',
  CONSENT_TYPE_SHOP_UPDATE_TROVIK_AUTH: 'SHOP_UPDATE_TROVIK_AUA',
  RET_AUTH_CONSENT_TYPE: 'RETAILER-T&C',
  RET_AUTH_CONSENT_MODE: 'PROMOTER-APP',

  // Rows of a consent list
  CONSENT_VALUE: 'consentValue',
  CONSENT_MODE: 'consentMode',
  SELF_DECLARATION: 'Self-Declaration',
  RADIO_BTN: 'radioBtn',
  CHECKBOX: 'checkbox',
  CHECKED: 'checked',
  UNCHECKED: 'unchecked',
  AGREE_WITH_ALL_THE_ABOVE: 'Agree with all the above',

  // States of steps, checks and applications
  PENDING: 'PENDING',
  PENDING_LOCKED: 'PENDING_LOCKED',
  COMPLETED: 'COMPLETED',
  COMPLETED_LOCKED: 'COMPLETED_LOCKED',
  TO_BE_DONE: 'TODO',
  FAILED: 'FAILED',
  DISMISS: 'DISMISS',
  KUA: 'kua',
  SUCCESS_STATUS: 'SUCCESS',
  RET_AUA_STATE_KEY: 'RET_AUA_STATE',
  REJECT: 'REJECT',
  FINAL_ONBOARDING: 'Final Onboarding',
  ONBOARDING_FAILED: 'Failed',
  REKYC_REJECT_STATUS_CODE: '4005',
  SESSION_EXPIRE_CODE: '999998',
  ERROR: 'error',
  DIST_REKYC: 'DIST_REKYC',
  DIST_ONB: 'DIST_ONB',

  // Values sent with requests
  CHANNEL: 'PAPP',
  CHANNEL_PAPP: 'PAPP',
  CHANNEL_RAPP: 'RAPP',
  APP_TYPE_DST: 'DIST',
  RET_APP_TYPE: 'RET',
  DST: 'DST',
  RET: 'RET',
  PRM: 'PRM',
  USER_IDENTIFIER: 'A',
  CODE_2: '2',
  LANGUAGE_ID: '001',
  VERSION: '1.0',
  REQUEST_TYPE_FOR_EMAIL: 'DISTRIBUTOR_EMAIL_VERIFICATION',
  REQUEST_TYPE_2: 'DST_EKYC',
  RET_REKYC: 'RET_REKYC',
  SHOP_ADDRESS_CHANGE_REQUEST: 'SHOP_ADDRESS_CHANGE_REQUEST',
  SHOP_UPDATE: 'SHOP_ADDRESS_CHANGE',
  AADHAAR: 'AADHAAR',
  SECURITY_DEPOSIT: 'SECURITY_DEPOSIT',
  SAVINGS: 'Saving',
  CURRENT: 'Current',
  WAIVER: 'Waiver',
  NON_MOBILITY: 'Non-Mobility',
  MOBILITY: 'Mobility',
  ANDROID: 'ANDROID',
  CA_BIOMETRIC: 'CA_BIOMETRIC',
  POST_METHOD: 'post',
  EV_1: 'ev1',
  EV_2: 'ev2',

  // Documents that need no number
  KEY_CA_LETTER: 'CA_LETTER',
  KEY_SALES_ITR: 'SALES_ITR',
  KEY_ITR_RETURN: 'ITR_RETURN',
  KEY_UTILITY_BILL: 'UTILITY_BILL',
  KEY_CONTACT_POINT_VER_REPORT: 'CONTACT_POINT_VER_REPORT',

  // Native events
  KUA_BIOMETRIC_EMITTER_INFO: 'sendInformation',
  RETAILER_BIOMETRIC_EMITTER_INFO: 'sendRETInformation',
  AGENT_BIOMETRIC_EMITTER_INFO: 'sendAgentInformation',
  PROMOTER_FACE_AUTH_EMMITER_KUA_INFO: 'sendPromoterFaceAuthKUAInformation',
  PROMOTER_FACE_AUTH_EMMITER_AUA_INFO: 'sendPromoterFaceAuthAUAInformation',
  HARDWARE_BACK_PRESS: 'hardwareBackPress',

  // Other keys
  INFO: 'info',
  ANNUAL_INCOME_ID: 'annualIncomeId',
  BRANCH: 'branch',
  SHOP_PHOTO: '_SHOP_PHOTO_',

  // Buttons and common words
  PROCEED: 'Proceed',
  RETRY: 'Retry',
  EDIT: 'Edit',
  OK: 'Ok',
  CANCEL: 'Cancel',
  VERIFY: 'Verify',
  UPLOAD: 'Upload',
  SELECT: 'Select',
  DISCLAIMER: 'Disclaimer: ',
  TITLE_TODO: 'To Do',
  SOMETHING_WENT_WRONG: 'Something went wrong',
  UPLOADED_SUCCESSFULLY: 'Uploaded Successfully',
  DOCUMENT_REJECTED: 'Document Rejected',

  // Mobile number and OTP
  ENTER_DISTRIBUTOR_MOBILE_NUMBER: 'Enter distributor mobile number',
  ENTER_RETAILER_MOBILE_NUMBER: 'Enter retailer mobile number',
  ENTER_MOBILE_NUMBER: 'Please enter the mobile number',
  EMPTY_MOBILE: 'Please enter mobile number',
  GET_VERIFICATION_CODE: 'Get verification code',
  ENTER_VERIFY_OTP_CODE: 'Enter verification code',
  ENTER_VALID_VERIFICATION_CODE: 'Please enter correct verification code',
  EXCEED_LIMIT_OTP_CODE: 'Please check if the correct number is given and try again after 30 min',
  RESEND_OTP: 'Resend OTP',

  // Position, capture device, declarations
  LOCATION_NOT_GETING_MSG:
    'We are unable to capture your location, please restart your phone and give permissions for location capture.',
  FETCHING_LOC: 'We are fetching your location. Please wait..',
  LOCATION_NOT_VALID: 'Location is not valid',
  DEVICE_NOT_FOUND: 'Device not found. Please reconnect or check connection.',
  PLACE_FINGER_ON_BIOMETRIC: 'Place your finger on the biometric device',
  CHECK_DECLARATION_FIRST: 'Please check declaration first',

  // Identity, profile, address
  NAME: 'Name',
  FULL_NAME: 'Full Name',
  FATHERS_NAME: "Father's name",
  GENDER: 'Gender',
  DATE_OF_BIRTH: 'Date of birth',
  EMAIL_ID: 'Email ID',
  LEGAL_ENTITY: 'Legal entity',
  EDUCATION_QUALIFICATION: 'Education qualification',
  NATURE_OF_BUSSINESS: 'Nature of business',
  SELECT_NATURE_OF_BUSSINESS: 'Please select nature of business',
  DIST_LANGUAGE: 'Language',
  PAN_NUMBER: 'PAN number',
  GST_NUMBER: 'GST number',
  ENTER_PAN_CARD_LABLE: 'Enter PAN number*',
  ENTER_GST_LABLE: 'Enter your GST number',
  RET_TENURE_OF_SHOP: 'Tenure of the shop',
  LANDMARK: 'Landmark',
  PIN_CODE: 'PIN Code',
  OFFICE_PIN_CODE: 'Pin code',
  CITY: 'City',
  DISTRICT: 'District',
  STATE: 'State',
  ENTER_LANDMARK: 'Please enter Landmark',
  ENTER_DISTRICT: 'Please enter district',
  ENTER_FULL_OFFICE_ADDRESS: 'Please enter shop address',
  ENTER_OFFICE_NAME: 'Please enter shop name',

  // Office and shop photos
  ACCEPTANCE_CRITERIA: 'Criteria for acceptance',
  ACCEPTANCE_CRITERIA_1: 'Office photo should be clear and straight.',
  ACCEPTANCE_CRITERIA_2:
    'Office Photo should be clicked both from outside & inside and should be clear enough for office identification.',
  ACCEPTANCE_CRITERIA_3: 'Firm name \u00a0of the BC office should be captured in one of the photos',
  ACCEPTANCE_CRITERIA_4:
    'BC is preferable to be in the office photo but should not cover more than 40% of the Frame',
  ACCEPTANCE_CRITERIA_5:
    'Transaction equipment such as (Mobile/Desktop/Laptop/Register etc.) in the office should be visible in the photos with at least one table and chair.',
  ACCEPTANCE_CRITERIA_6:
    'Office should be a Brick and mortar place with at least 2 clear walls visible in one of the photos.',
  REJECTION_CRITERIA: 'Ground for rejection',
  REJECTION_CRITERIA_1: 'Closed office photo will not be allowed',
  REJECTION_CRITERIA_2: 'Office photo should not be blur',
  REJECTION_CRITERIA_3: 'Office photo should not be diagonal/Inverted etc.',
  REJECTION_CRITERIA_4:
    'Office photo should not be clicked from a long distance where inside of the premises is not visible.',
  REJECTION_CRITERIA_5:
    'An office photo where only one wall is visible and covered by the BC’s face will not be allowed. – Face is allowed but it should not be more than 40% of the photo.',
  REJECTION_CRITERIA_6:
    'Only a BC face in shop photo is visible with no proof of an actual office is not allowed.',
  REJECTION_CRITERIA_7:
    'Home office is not allowed, If the manual eyeballing team reviews that the photo is of inside a home it can be rejected.',
  UPLOAD_OFFICE_PHOTO: 'Please upload office photos',
  YOU_CAN_ADD_ONLY_TWO_INSIDE_IMAGE: 'Only 1 inside photos can be uploaded',
  YOU_CAN_ADD_ONLY_TWO_OUTSIDE_IMAGE: 'Only 1 outside photos can be uploaded',
  PLEASE_UPLOAD_ATLEAST_1_PIC: 'Please upload atleast 2 photo ',

  // Step dashboards and summaries
  TITLE_SUMMARY: 'Summary',
  TITLE_DUE_DILIGENCE: 'Due diligence checklist',
  STEP_CANNOT_BE_EDITED: 'This step cannot be edited now',
  COMPLETE_PREVIOUS_STEPS: 'Complete previous steps to unlock this',
  PROFILE_DETAILS: 'Profile Details',
  TITLE_DOCUMENTS_UPLOADED: 'Documents Uploaded',
  TAKE_ME_BACK: 'Take me back',
  I_HAVE_REVIEWED: 'I have reviewed',
  SUMMARY_CONFIRMATION_MESSAGE:
    'Please review your details carefully before proceeding. Details can not be edited after this step.',

  // Declaration forms and completion
  TITLE_FATCA_CRS_DECLARATION: 'FATCA- CRS Declaration',
  TITLE_CUSTOMER_DECLARATION: 'Customer Declaration',
  PROVIDE_CONSENT: 'Please confirm all declarations for proceeding further',
  CONSENT_SHOULD_NOT_BE_FALSE: 'Application cannot proceed unless all steps of due diligence are completed',
  CONSENT_SHOULD_NOT_BE_TRUE: 'Person should not be eligible for any tax regime outside India',
  APPLICANT_SIGNATORY_NAME: 'Applicant / Authorised Signatory Name',
  DATE: 'Date',
  PLACE: 'Place',
  APP_NO: 'Your application number is',

  // Exit warnings
  ONBOARDING_EXIT_MSG: 'Do you want to exit the application?',
  DIST_ONBOARDING_EXIT_MSG:
    'You will be re-directed to the Dashboard and the current data on the screen will be discarded.',

  // Distributor: start, steps, cancellation
  DISCLAIMER_TEXT:
    'Please ensure you are at the right distributor location. Application will be rejected in case of incorrect location.',
  START_APPLICATION: 'Start App',
  RESUME_APPLICATION: 'Resume App',
  CANCEL_APPLICATION: 'Cancel App',
  YES: 'Yes',
  NO: 'No',
  TITLE_POI_POA: 'POI / POA details',
  TITLE_AADHAR_KUA: 'Aadhaar KUA',
  TITLE_PROFILE: 'Profile',
  TITLE_NOMINEE_DETAILS: 'Nominee details',
  TITLE_DISTRIBUTOR_OFFICE: 'Distributor office details',
  TITLE_SETTLEMENT: 'Settlement account details',
  TITLE_SECURITY_DEPOSIT: 'Security deposit',
  TITLE_DOCUMENT_UPLOAD: 'Document upload',
  TITLE_FATCA: 'FATCA - CRS declaration',
  TITLE_DISTRIBUTOR_AUTHENTICATION: 'Distributor authentication',
  TITLE_TROVIK_AUTHENTICATION: 'Employee authentication',
  ARE_YOU_SURE_TO_CANCEL_THE_APP: 'Are you sure you want to cancel the application?',
  APP_CANCELLED: 'Application cancelled successfully',
  NO_INTERNET_CONNECTION: 'No internet connection',
  SEEMS_ALL_STATES_ARE_LOCKED: 'Seems all states are completed or locked',

  // Distributor: proof of identity and address
  DIST_FULL_NAME: 'Full name',
  ANNUAL_TURNOVER: 'Annual turnover',
  SHOP_LOCATION_PIN_CODE: 'Shop location - Pin code',
  PAN: 'PAN',
  NOTE_PAN: 'If PAN is updated the TDS will be deducted as per existing rules.',
  NOTE_GST:
    'If GST number is given, the GST invoice will be generated and commission will be paid only after GST invoice signing',
  NOTE: 'Note- ',
  CANCEL_APPLICATION_LABEL: 'Cancel Application',
  CONTINUE_LABEL: 'Continue',
  FILL_DETAILS_AS_PER_PAN: 'Please fill these details as per PAN',
  SELECT_ANNUAL_TURNOVER: 'Please select annual turnover',
  ENTER_VALID_PAN_CARD_LABLE: 'Please enter valid PAN number',
  ENTER_FULL_NAME: 'Please enter full name',
  ENTER_FATHERS_NAME: 'Please enter fathers name',
  ENTER_DATE_OF_BIRTH: 'Please enter date of birth',
  DATE_FORMAT_SLASH: 'DD/MM/YYYY',
  MODAL_TITLE: 'Please do not press back button or \n close the app',
  PAN_VERIFICATION: 'PAN verification',
  GST_VERIFICATION: 'GST verification',
  PREPARING_APPLICATION: 'Preparing your application',
  STATE_ISSUE: 'Invalid state, please try again later',
  RETRY_LIMIT_EXCEEDED: 'Retry limit exceeded.',

  // Distributor: Aadhaar check
  AADHAR_NUMBER: 'AADHAAR number/Virtual ID',
  ENTER_AADHAR_NUMBER_ERROR: 'Please enter valid Aadhaar number',
  AADHAR_VERIFICATION: 'Aadhaar verification',
  APPLICATION_CANCELLED:
    'Your application has been cancelled.Please try again with correct details in sometime.',
  ERROR_OCCURED: 'Their is some error occured, please try after some time',

  // Distributor: profile
  PERMANENT_ADDRESS: 'Permanent Address',
  LANGUAGE: 'Select Language',
  ALTERNATE_MOBILE_NUMBER: 'Alternate mobile number',
  SOURCE_OF_INCOME: 'Source of income',
  SEND_LINK: 'Send OTP',
  BTN_SUBMIT: 'Submit',
  SELECT_LANGUAGE: 'Please select language',
  SELECT_EDUCATION: 'Please select education',
  SELECT_SOURCE_OF_INCOME: 'Please source of income',
  EMPTY_EMAIL: 'Please enter valid e-mail address',
  VERIFIED_TEXT: 'Verified',
  UPDATE: 'Update',
  CLOSE: 'Close',
  PLEASE_VERIFY_MOBILE: 'Please verify mobile first',
  ALTERNATE_MOBILE_NUMBER_CANNOT_BE_SAME: 'It cannot be same as distributor mobile number',

  // Distributor: nominee
  RELATIONSHIP: 'Relationship',
  FLAT_NO: 'Flat number & building name',
  STREET_NO: 'Street number & road Name',
  DATE_FORMAT: 'DD-MM-YYYY',
  ENTER_NOMINEE_NAME: 'Please enter nominee name',
  ENTER_NOMINEE_DOB: 'Please enter nominee dob',
  ENTER_NOMINEE_DOB_ABOVE_18: 'Nominee should be equal or greater than 18 years',
  SELECT_RELATIONSHIP: 'Please select relationship',
  ENTER_GUARDIAN_NAME: 'Please enter guardian name',
  ENTER_GUARDIAN_DOB: 'Please enter guardian dob',
  ENTER_GUARDIAN_VALID_DOB: 'Guardian cannot be minor',
  ENTER_FLAT_NUMBER: 'Please enter flat number',
  ENTER_STREET_NUMBER: 'Please enter street number & road name',
  ENTER_PINCODE: 'Please enter PIN Code',
  ENTER_VALID_PINCODE: 'Please enter valid PIN Code',
  ENTER_CITY: 'Please enter city',
  ENTER_STATE: 'Please enter state',

  // Distributor: office
  OFFICE_NAME: 'Shop name',
  OFFICE_DISPLAY_NAME: 'Shop display name',
  OFFICE_ADDRESS_1: 'Office address 1',
  OFFICE_ADDRESS_2: 'Office address 2',
  OFFICE_LANDMARK: 'Landmark',
  UPLOAD_OFFICE_PHOTOS: 'Click firm photos',
  GUIDELINE_OFFICE_PHOTO: 'Guidelines for office photos',
  YOU_CAN_ADD_ONLY_THREE_IMAGE: 'Only 4 files can be uploaded',
  DOCUMENT_REJECT_REASON: 'Document Reject Reason',

  // Distributor: settlement account, IFSC search
  ACCOUNT_TYPE: 'Account Type',
  DISCLAIMER_SETTLEMENT: 'The settlement account should belong to the distributor',
  ACCOUNT_NAME: 'Account Name',
  ACCOUNT_NUMBER: 'Account number',
  REENTER_ACC_NUMBER: 'Re-enter account number',
  IFSC_CODE: 'IFSC code',
  SEARCH_IFSC: 'Search IFSC',
  DONE: 'Done',
  SEARCH: 'Search...',
  SELECT_ACCOUNT_TYPE: 'Please select account type',
  ENTER_ACCOUNT_NAME: 'Please enter account name',
  ENTER_ACCOUNT_NUMBER: 'Please enter account number',
  REENTER_ACCOUNT_NUMBER: 'Please re-enter account number',
  ACCOUNT_NUMBER_NOT_MATCH: "Account number doesn't not match",
  ENTER_IFSC: 'Please enter IFSC',
  DIST_SEARCH_IFSC: 'Search Ifsc Code',

  // Distributor: security deposit
  SECURITY_TYPE: 'Security type',
  REASON: 'Reason',
  SECURITY_AMOUNT: 'Security amount',
  SENDER_NAME: 'Sender name',
  RRN_OR_UTR: 'RRN/UTR',
  MODE_OF_PAYMENT: 'Mode of  payment',
  UPLOAD_PROOF: 'Please upload Payment Proof/Waiver approval email (if applicable)',
  UPLOAD_DOCUMENT: 'Click document photo',
  SELECT_SECURITY_TYPE: 'Please select security type',
  ENTER_SECURITY_AMOUNT: 'Please enter security amount',
  SELECT_REASON: 'Please select reason',
  ENTER_SENDER_NAME: 'Please enter sender name',
  SELECT_MODE_OF_PAYMENT: 'Please select mode of payment',
  ENTER_RRN_UTR: 'Please enter RRN/UTR',
  ADD_SECURITY_IMAGES: 'Please add security images',
  MOST_DEPOSIT_PHOTOS: 3,
  MAX_3_ALLOWED: 'Maximum 3 images are allowed',

  // Distributor: documents
  DOCUMENT: 'Document',
  CLICK_PHOTO: 'Click document photo',
  ADD_MORE_DOCUMENT: 'Add More Document',
  DOCUMENT_NAME: 'Document Name',
  DOCUMENT_NUMBER: 'Document Number',
  DOCUMENT_VERIFICATION_HEADER: 'Select how you would like to verify your sole Proprietorship',
  UPLOAD_2_DOC: 'Please upload atleast 1 document',
  UPLOAD_DOC: 'Please upload document',
  APPROVED: 'Approved',
  PLEASE_SELECT_DOCUMENT_NAME: 'Please select document name',
  PLEASE_ENTER_DOCUMENT_NO: 'Please enter document number',
  PLEASE_ADD_PROOFS: 'Please add proofs',
  NO_DOC_AVAILABLE: 'No Doc Available',
  LIMIT_EXCEEDED: 'Limit exceeded.',

  // Distributor: summary
  OFFICE_ADDRESS: 'Firm address',
  DISTRIBUTOR_OFFICE_DETAILS: 'Distributor Office Details',
  NOMINEE_DETAILS: 'Nominee Details',
  SETTLEMENT_ACCOUNT_DETAILS: 'Settlement account details',
  SECURITY_DEPOSIT_DETAILS: 'Security deposit details',
  NOT_VERIFIED_TEXT: 'Not Verified',

  // Distributor: completion
  CONGRATULATIONS:
    'Thank you for filling your distributor Re-KYC form. Your profile is under review. Once approved, details will be shared to your registered mobile number ',
  CONGRATULATIONS_ONB:
    'Thank you for filling your distributor onboarding form. Your profile is under review. Once approved, details will be shared to your registered mobile number ',

  // Retailer: mobile number, distributor
  RETAILER_CHARGING: 'BC Agent (Retailer) onboarding charges if applicable will be debited after onboarding.',
  DISTRIBUTER_MOBILE_NUMBER: 'Please enter your state distributor Number',
  FETCHING_LOCATION_PIN: 'Please enable your location for fetching pin',
  DISTRIBUTER_LOC_MSG:
    'The location of the shop is being captured for future use, please ensure that you are at shop location.',
  DISTRIBUTER_NUMBER_MSG:
    'Vantor Payments Bank reserves the right to change the distributor mapping in future, as per the market requirements.',

  // Retailer: income, PAN, GST
  // Rupees a year. From this income on a PAN is needed: Form 60 can't replace it
  PAN_THRESHOLD: 250_000,
  INCOME_GREATER_MSG:
    'Dear User, your annual income is more than 2.5 lakhs. Please submit your PAN details to proceed further.',
  SELECT_LABLE: 'Select',
  CHOOSE_VALID_INCOME: 'Select valid income',
  AGR_INCOME_LABLE: 'Agricultural income',
  OTHER_INCOME_LABLE: 'Other income',
  I_HAVE_PAN_LABLE: 'I have a PAN card.',
  I_HAVE_APPLIED_PAN_LABLE: 'I have applied for PAN card.',
  I_CONSENT_FORM_60_LABLE: 'I consent to fill Form 60.',
  FORM_60_CONSENT_MANDATORY: 'Please give consent for Form 60',
  ENTER_PAN_NAME_LABLE: 'Enter PAN name*',
  ENTER_PAN_DOB_LABLE: 'Enter PAN DOB*',
  ENTER_PAN_FATHER_LABLE: 'Enter father name on PAN',
  INVALID_DATE: 'Invalid Date',
  NOT_ALLOWED_DOB_UNDER_17: 'Please select a date that is at least 17 years ago',
  ENTER_GST_NUMBER: 'GST number',
  PAN_REQUIRED_TO_SAVE_GST: 'Pan is required to save GST number',
  ENTER_VALID_GST_LABLE: 'Please provide the correct GST linked to the PAN of the retailer being onboarded',
  ACKNOWLEDGEMENT_NUMBER: 'Pan acknowledgement number',
  ACKNOWLEDGEMENT_DATE: 'Pan acknowledgement date',
  ENTER_VALID_PAN_ACK_LABLE: 'Enter valid PAN acknowledgement number*',
  ENTER_PAN_ACK_DATE_LABLE: 'Enter your PAN acknowledgement date*',
  ENTER_VALID_PAN_ACK_DATE_LABLE: 'Enter valid PAN acknowledgement date*',
  NOTE_TITLE: 'Note: ',
  DISTRIBUTER_PAN_NUMBER_MSG: 'TDS on commission will be deducted as per the prevailing TAX laws.',
  DISTRIBUTER_PAN_NUMBER_MSG_2:
    'Your PAN Number will be checked for any existing GST number and will be validated for entity type for internal bank purpose.',
  DISTRIBUTER_GST_NUMBER_MSG: 'Your GST number will be validated for entity type for internal bank purpose.',
  DISTRIBUTER_PAN_ACK_MSG:
    'Pan Number has to be updated within one month of onboarding to continue has a BC Agent.',

  // Retailer: profile
  RET_PROFILE_YOUR_AADHAR_NUMBER: 'Your Aadhaar Number/Virtual ID',
  RET_PROFILE_FULL_NAME: 'Full name',
  RET_PROFILE_DOB: 'Date of birth',
  RET_PROFILE_GENDER: 'Gender',
  RET_PROFILE_FULL_ADDRESS: 'Permanent address',
  RET_LANGUAGE: 'Language',
  RET_NATURE_OF_BUSSINESS: 'Nature of business',

  // Retailer: shop
  ENTER_SHOP_NAME: 'Please enter valid shop name',
  ENTER_VALID_SHOP_NAME_WITH_MINIMUM_TWO_WORDS: 'Shop Name (Minimum 2 words with total of 5 characters)',
  ENTER_VALID_ADDRESS: 'Please enter valid address',
  ENTER_VALID_LANDMARK: 'Please enter valid landmark',
  ENTER_VALID_CITY_NAME: 'Please enter valid city',
  ENTER_VALID_STATE_NAME: 'Please enter valid state',
  ENTER_VALID_DISTRICT_WITH_MINIMUM_THREE_CHAR: 'District should be minimum 3 characters',
  UPLOAD_STORE_PICTURE: 'Please upload store picture',
  SHOP_PHOTO_CONDITION: 'Please click a photo with at-least 2 walls of the retailer shop visible.',

  // Retailer: declarations of the agent and the retailer
  AGENT_AUTH_CONSENT_DESCRIPTION_1:
    'I hereby declare that CSP on his/her own volition has approached me to become CSP of Vantor Payments Bank Limited (“VTML”).',
  AGENT_AUTH_CONSENT_DESCRIPTION_2:
    'I further declare that I have taken the live photo of the shop from where the CSP will provide the agreed banking services to customers and the same address is mentioned by CSP in this CSP form.',
  AGENT_AUTH_CONSENT_DESCRIPTION_3:
    'I confirm that OTP was shared by the CSP himself/herself at his/her own volition after understanding the',
  AGENT_AUTH_CONSENT_DESCRIPTION_4: settings.texts.AGENT_AUTH_CONSENT_DESCRIPTION_4,
  AGENT_AUTH_CONSENT_DESCRIPTION_5:
    'I undertake to make the loss good to VTML in case any information provided by CSP herein above is found incorrect or incomplete.',
  AGENT_AUTH_CONSENT_DESCRIPTION_6: 'Agree with all the above.',
  RET_AUTH_CONSENT_DESCRIPTION_5: 'Agree with all the above.',

  // Retailer: restart or cancel
  CANCEL_APP_POPUP_MESSAGE: 'Do you wish to restart or cancel current application',
  CANCEL_APP_POPUP_MESSAGE_HINDI: 'क्या आप अपना एप्लीकेशन पुनः आरंभ या रद्द करना चाहते हैं?',
  RESUME_APP: 'Resume Application',
  CANCEL_APP: 'Cancel Application',

  // Re-KYC and shop-address update: OTP
  ENTER_RETAILER_REKYC_MOBILE_NUMBER: 'Enter retailer mobile number',
  REKYC_DISCLAIMER:
    'Please ensure you are at the right retailer location. Application will be rejected in case of incorrect location.',
  RESEND_OTP_IN: 'Resend OTP in ',
  SECS: ' secs',

  // Re-KYC: steps
  RET_RESUME_APPLICATION: 'Resume Application',
  TITLE_PENDING: 'Pending',
  TITLE_AADHAR_KUA_DETAILS: 'Aadhaar details ',
  TITLE_PROFILE_AND_INCOME: 'Profile & Income Details',
  TITLE_SHOP_DETAILS: 'Shop Details',
  TITLE_DOCUMENTS_DETAILS: 'Documents Details',
  TITLE_FATCA_CRS: 'FATCA & CRS check',
  TITLE_AUA_RETAILER: 'Retailer Authentication',
  TITLE_AUA_TROVIK: 'Trovik Authentication',
  EDIT_DETAILS: 'Edit Details',
  REKYC_STEP_CANNOT_BE_EDITED:
    'This step cannot be edited here, please guide retailer to login via QIX portal / Kinlo app & edit my profile details',
  REKYC_COMPLETE_SHOP_DETAILS: 'Complete Shop details capture step to unlock this',
  RETAILER_CAN_EDIT_THROUGH_QIX:
    'Retailer can edit the details via QIX portal or Kinlo app via my profile section',

  // Re-KYC and shop-address update: shop
  SHOP_NAME: 'Shop name',
  SHOP_NO: 'Shop no/Name of Premises building',
  ROAD_STREET: 'Road/Street/Lane/Post Office',
  AREA_SUB_DIVISION: 'Area/Village/Taluka/Sub-Division',
  ADDRESS: 'Address',
  ENTER_SHOP_NO: 'Please enter Shop Number',
  ENTER_STREET: 'Please enter Road/Street/Lane/Post Office',
  GUIDELINE_SHOP_PHOTO: 'Guidelines for shop photos',
  UPLOAD_SHOP_PHOTOS: 'Upload shop photos',
  INSIDE_SHOP_PHOTO: 'Inside shop photo',
  OUTSIDE_SHOP_PHOTO: 'Outside shop photo',
  SELECT_SHOP_IMAGES: 'Please click shop photo',
  NO_REASON: 'No Reason Mentioned',

  // Re-KYC: summary and completion
  AGRICULTURAL_INCOME: 'Agricultural Income',
  OTHER_INCOME: 'Other Income',
  EDIT_APPLICATION: 'Edit Application',
  NO_DATA: 'No Data',
  CONGRATULATIONS_REKYC:
    'Thank you for filling the retailer Re-KYC form. The profile is under review. Once approved, details will be shared to your registered mobile number ',

  // Shop-address update
  SHOP_DISPLAY_NAME: 'Shop display name',
  TENURE_OF_SHOP: 'Tenure of shop',
  ENTER_SHOP_DISPLAY_NAME: 'Please enter shop display name',
  SELECT_TENURE_OF_SHOP: 'Please select tenure of shop',
  consent_i_agree:
    'I agree to give my signature/ Aadhaar authentication in the next screen to sign the FATCA declaration',
  PLEASE_PROVIDE_CONSENT:
    'Please provide consent for "I agree to give my signature/ Aadhaar authentication in the next screen to sign the FATCA declaration"',
  CONGRATULATIONS_SHOP_UPDATE:
    'Your shop details have been captured, Once approved, details will be shared to your registered mobile number ',

  // Status of applications
  PLEASE_SELECT_ACTOR_TYPE: 'Please select actor type',
  RETAILER: 'Retailer',
  DISTRIBUTOR: 'Distributor',
  SHOP_ADDRESS_UPDATE: 'Shop Update',
  REKYC_SUMMARY: 'Rekyc Summary',
  DISTRIBUTOR_ONB: 'Distributor Onboarding',
  DISTRIBUTOR_REKYC: 'Distributor Re-KYC',
  APPLICATION_STATUS: 'Application Status',
  APP_TYPE_LABEL: 'App Type',
  DATE_TIME: 'Date & Time',
  STAGES: 'Stages',
  STATUS: 'Status',
  TIMESTAMP: 'Timestamp',
  LABEL_PAN_NAME: 'Aadhar PAN Name Match',
  LABEL_PHOTO_VERIFICATION: 'Firm Photo Verification',
  LABEL_DOCUMENT_VERIFICATION: 'Documents Verification',
  LABEL_SECURITY_DEPOSIT_VERIFICATION: 'Security Deposit Verification',
  LABEL_FINAL_ONB: 'Final Onboarding',
  NO_DATA_FOUND: 'No Data Found',
  NOTE_POST_ONB:
    'Note: In case Office Photo, Security Deposit or Documents are rejected then you can re-upload them by logging into the application',
  READ_MORE: 'Read more...',
  READ_LESS: 'Read less...',
} as const;
