// Texts of the screens that open an account. Most messages come with the server's content instead, and the titles of
// the screens stand with their routes. If a text names a limit, the limit itself stands where the text is used.

export const displayTexts = {
  // Shared by several screens
  Error_Code: 'Error Code: ',
  SomethingWentWrong:
    "Something went wrong. We couldn't process your request due to a technical issue. Please try again.",
  ENTER_VALID_DETAILS: 'Please enter valid details',
  CONSENT_ERR_MSG: 'Please provide consent & accept all compulsory declarations to proceed',
  PROCEED_BUTTON: 'Proceed',
  BTN_CANCEL: 'Cancel',
  HOME_BTN: 'Home',
  ASTERISK: '*',
  NOMINEE_YES: 'Yes',
  DROP_DOWN_MSG: 'Select',
  second: 'SECOND',
  seconds: 'SECONDS',

  // Shop-photo rules
  front_shop_rules: 'Front Shop Photo Rules \nदुकान के बाहर की फोटो के नियम',
  front_criteria1: 'Shop should not be closed \n    दुकान बंद नहीं होनी चाहिए',
  front_criteria2:
    'Shop should not be temporary or have wheels \n    दुकान अस्थायी या पहियों वाली नहीं होनी चाहिए',
  front_criteria3: 'Shop Name & board should be visible. \n    दुकान का नाम और बोर्ड  दिखाई देना चाहिए',
  front_criteria4: 'Photo should be clear. \n    फोटो साफ होनी चाहिए',
  inside_shop_rules: 'Inside Shop Photo Rules \nदुकान के अंदर की फोटो के नियम',
  inside_criteria1: 'Shop owner should be visible but not more than 40% \n    व्यापारी की उपस्थिति होनी चाहिए',
  inside_criteria2: 'Ensure Shop inventory/setup is visible \n    सामान, सेवाएं या सेटअप दिखना चाहिए',
  inside_criteria3: 'Make sure walls are visible \n    दीवारें दिखनी चाहिए',
  inside_criteria4: 'Photo should be clear \n    फोटो साफ होनी चाहिए',

  // Login, VerifyOtp, LoginConsent
  ENTER_MOBILE_NUMBER: 'Please enter the mobile number',
  ENTER_VALID_MOBILE_NUMBER: 'Enter valid mobile number',
  ENTER_OTP: 'Please enter correct OTP',
  ENTER_MOBILE_NO_TEXT: 'Enter Applicant Mobile Number',
  VERIFICATION_CODE_TEXT: 'Get Verification Code',
  RESEND_OTP_TEXT: 'Resend OTP',
  ENTER_MOBILE_TEXT: 'Enter mobile number',
  ENTER_VERIFICATION_CODE_TEXT: 'Enter Verification Code',
  prismicErr: 'Sorry, not able to proceed because of failure of Prismic API. Please retry after sometime.',

  // FeaturePage
  benefits: 'Benefits',
  documentText: 'Compulsory Documents Needed',
  businessDocumentText: 'Business Documents Needed',
  OPEN_CURR_ACC: 'Open Current Account',

  // DocumentScreen
  ENTER_PAN_ERROR: 'Please enter correct PAN',
  ENTER_AADHAR_ERROR: 'Please enter correct Aadhaar',
  ENTER_PAN: 'Enter Applicant PAN Number',
  ENTER_AADHAR: 'Enter Applicant Aadhaar/VID Number',
  aadharMsg:
    'Dear User, we have received your interest to open Current Account with us. We will get in touch with you with the process of opening Current Account. Thank you!',
  aadharLink: "Don't have Aadhaar/VID?",
  vidLink: 'How to generate VID? ',
  vidHeading: 'How to generate VID',
  vidLinkMsg: 'Click here to generate VID',
  vidMsg1: '1. Go to VID generator on UIDAI homepage, under Aadhaar services:',
  vidMsg2:
    "2. Enter your Aadhaar no, security code (captcha) and click on 'send OTP'. You will receive OTP on UIDAI registered mobile.",
  vidMsg3:
    '3. After entering OTP, you will have option to generate a new VID or retrieve the one already generated earlier.',
  vidMsg4: '4. On submitting, you will receive the VID on your mobile number.',

  // BiometricCapture, FinalBiometric
  BIOMETRIC_HEADING_MSG: 'Place applicant finger on the biometric device',
  MERCHANT_PAN_NUM: 'Applicant PAN Number',
  MERCHANT_AADHAR_NUM: 'Applicant Aadhaar/VID Number',
  DEVICE_NOT_FOUND: 'Device not found.Please reconnect or check connection',
  or: ' OR ',
  faceAuth_heading_msg: 'Face authentication',
  FACE_AUTH_GENERIC_ERR: 'Sorry, we are experiencing some technical issues. Please retry with other option.',
  ALERT_ERROR_HEADING: 'Error : ',
  CONSENT_AUG_ERR_MSG: 'Please provide mandatory consent to proceed.',

  // PanAadharCheck
  validation_Msg: 'Validating your PAN details, please wait for a few seconds.',
  userName: 'Enter your name as per PAN',
  userDob: 'Enter your date of birth as per PAN',
  changePan: 'Change PAN number',

  // BusinessDocument
  onbJourneyOption: 'I want to open current account on',
  individualOption: 'Individual Name',
  solePropOption: 'Sole Prop Name',
  Document_Name: 'Document name',
  DocNumber: 'Document number',
  verifyBtn: 'verify',
  verified: 'verified',
  UdyamTextSelection: 'Only enter alphanumeric values',
  REASON_FOR_ADDRESS_MISMATCH: 'Reason for Address Mismatch',
  SELECT_REASON_FROM_DROPDOWN: 'Select reason from dropdown',

  // BasicDetails, EditBasicDetails
  FULL_NAME: 'Full name',
  PERMANENT_ADD: 'Permanent address',
  FATHERS_NAME: "Father's name",
  fatherNameValidation: 'Please enter a valid name',
  bgCheckWaitMsg: 'Background checks in progress, kindly wait for a few seconds.',

  // BusinessDetails, EditBusinessDeatils
  ENTER_APPROPRIATE_DETAILS: 'Please enter appropriate input for above field',
  ENT_EMAIL_ID: 'Enter your email id',
  warningMsg:
    'Please carefully check your selection and ensure you have selected correct nature of business.',
  agricultureWarningMsg:
    "You have selected 'agriculture' as customer occupation. Please re-check and ensure the selection is correct.",
  retiredWarningMsg:
    "You have selected 'retired' as customer occupation. Please re-check and ensure the selection is correct.",
  ENTER_VALID_FIRMNAME: 'Please enter valid shop name.',

  // NomineeDetails
  CHOOSE_NOMINATION: 'Nomination?',
  DOB_NOMINEE: 'Date of birth (Nominee)',
  DOB_GUARDIAN: 'Date of birth (Guardian)',
  NOMINEE_ADD: 'Nominee address',
  GUARDIAN_ADD: 'Guardian address',
  RELATION_L: 'Please select relation',
  NAME_VAL: 'Please enter valid Name!',
  NAME_LEN_VAL: 'Name length should be atleast 3 letters!',
  NAME_FNAME_VAL: 'Please enter full name!',
  NAME_CONSE_VAL: 'Consecutive charecter should not allowed!',
  NAME_VOWEL_VAL: 'Name should have one vowel!',
  NAME_CUST_VAL: "Nominee name and customer name can't be same!",
  GUARDIAN_CUST_VAL: "Guardian and Customer name can't be same!",
  GUARDIAN_NOMINEE_VAL: "Guardian and Nominee name can't be same!",
  GUARDIAN_NAME_MIN_VAL: 'Guardian name must be at least 6 characters',
  GUARDIAN_PIN_MIN_VAL: 'Pin code must be at least 6 characters',
  DOB_VAL: 'Please select the Date of birth!',
  RELATION_VAL: 'Please select the relation!',
  ADD_VAL: 'Please enter valid Address!',
  PIN_VAL: 'Please enter valid Pincode!',
  PIN_INVALID: 'Pincode is not valid!',
  NOMINEE_HEADING1:
    'As per RBI guidelines, the customer is recommended to provide nominee details for the account as the nomination facility is intended to facilitate expeditious settlement of claims in the accounts of deceased depositors and to minimize hardship caused to the family members on the death of the depositors.',
  NOMINEE_CONSENT_ERR_MSG: 'Please select the declaration to proceed without nomination.',

  // CorrAddressDetails, EditCorrAddressDetails
  UPLOAD_ALL_IMAGES: 'Please upload all Images',
  UPLOAD_OFFICE_PHOTOS: 'Upload shop photos',
  FILE_SIZE: 'File Size: up-to 5MB', // larger photos are compressed: see `LARGEST_FILE`
  FRONT_SHOP: 'Front Shop',
  INSIDE_SHOP: 'Inside Shop',
  shopAddPlaceHolder: 'Shop number, Building name, street/Area name',
  add1ErrorMsg: 'Unable to populate the Business address, please enter manually.',
  VERIFY_BUTTON: 'Verify',
  VERIFIED_BUTTON: 'Verified',
  validateWaitingMsg: 'Hang on! \n We’re verifying your shop details—just a few more seconds.',
  Show_photo_guideline: 'Shop Photo Guidelines',
  CORR_ADDRESS_UPLOAD: 'Upload',
  VERIFY_ALL_IMAGES: 'Please verify all Images',
  UPLOADED: 'Uploaded',

  // Labels of the details and the review
  DOB: 'Date of birth',
  CITY: 'City',
  STATE: 'State',
  PIN_CODE: 'Pin code',
  GENDER: 'Gender',
  MARITAL_STATUS: 'Marital status',
  NATURE_OF_BUSINESS: 'Nature of business',
  ANNUAL_INCOME: 'Annual income ',
  NET_WORTH: 'Net worth ',
  OCCUPATION: 'Occupation',
  SOURCE_OF_FUNDS: 'Source of funds',
  TRANSACTION_TYPE: 'Transaction type',
  ANNUAL_TURNOVER: 'Annual turnover',
  EXPT_CR_DR_IN_ACC: 'Expected credits and debits in account',
  OFFICE_OWNERSHIP: 'Office ownership',
  NO_YEARS_IN_BUSINESS: 'Number of years in business',
  NOMINEE_NAME: 'Nominee Name',
  NOMINEE_RELATION: 'Relationship with customer',
  GUARDIAN_NAME: 'Guardian name',
  GUARDIAN_RELATION: "Guardian's relationship with nominee",
  CORR_SHOP_ADDRESS_1: 'Shop Address',
  CORR_LANDMARK: 'Landmark',
  DISTRICT: 'District',
  EDUCATION_QUALIFICATION: 'Education qualification',
  BUSINESS_FIRM_NAME: 'Business Firm / Shop Name',
  CORR_ADD: 'Correspondence Address',
  NOMINATION_DETAILS: 'Nomination Details',

  // ReviewScreen
  NOMINEE_NOT_DECLARED: 'Nominee not declared',
  APPLICATION_DETAILS: 'Application Details',
  ACCOUNT_NAME: 'Account Name',
  MOBILE_NUMBER: 'Mobile Number',
  DOCUMENTS_DETAILS: 'Documents Details',
  AADHAR_NUMBER: 'Aadhaar number',
  PAN_NUMBER: 'Pan number',
  BASIC_DETAILS: 'Profile Details',
  BUSINESS_PROFILE: 'Business Details',
  EMAIL_ID: 'Email id',
  ADDRESS_L: 'Address',
  FATHER_NAME_L: "Father's name",
  EDIT_TEXT: 'Edit',
  Business_documents: 'Business Documents',

  // TncPage
  CIBIL_ERR_MSG:
    'Sorry! Cannot process your request at the moment due to failure of CIBIL check. Please try again later.',
  PCP_Warning_Msg1: 'You are confirming that you are a physically challenged person.',
  PCP_Warning_Msg2: 'Are you sure?',

  // FailureScreen
  OH_SNAP: 'Oh Snap!',

  // SuccessScreen, AccountStatusScreen
  SUCCESS_CONGRATES_MSG: 'Congratulations!',
  SUCCEESS_MSG_1:
    'Vantor Payments Bank Current Account for Applicant with mobile <mobile number> is now activated.',
  account_Inprogress: 'Your account creation request is in progress!',
  waiting_Msg: 'Please wait- this might take upto <time> seconds.',

  // ChargesScreen, PaymentScreen, SuccessStatus, ChargesFailureScreen, SubscriptionCharges
  Yearly: 'Yearly',
  Monthly: 'Monthly',
  INR: 'INR ',
  Vantor_Payment_Bank: 'Vantor Payment Bank',
  CA_Subscription_Plans: 'Current Account Subscription Plans',
  Subscription_Fee: 'Subscription Fee charged ',
  Subscription_Fee_708: 'Total Subscription Fee (INR <amt>) charged ',
  Yearly_Subscription: ' every year.',
  Monthly_Subscription: ' every month + one time onboarding fee',
  yr: '/yr',
  mo: '/mo',
  GST: 'GST inclusive',
  Yearly_Save: 'Save INR <amt>!',
  Yearly_Save_Text: 'Save money on full yearly subscription of INR <amt>.',
  No_Fee: 'No onboarding Fee!',
  Onb_Save: 'Save another INR <amt> with the yearly plan.',
  Avoid_Hassle: 'Avoid Hassle!',
  Avoid_Hassle_Text: 'With yearly subscription, avoid monthly payment hassle.',
  Note: 'Note: ',
  Monthly_SubText:
    ' (monthly subscription fee) will be automatically deducted per month from your Current Account.',
  Total: 'TOTAL',
  onb_fee: 'ONBOARDING FEE',
  Vantor: 'Vantor',
  Phone_Pe: 'PhonePe',
  Paytm: 'Paytm',
  GPay: 'Google Pay',
  Sub_Heading: 'When customer has made the payment using any UPI app, please click on proceed',
  payment_Confirm_Text: 'We are confirming your payment status!',
  payment_InProgress: 'Please wait- this might take upto 60 seconds.', // see `maxTranEnquiryRetry`
  success_status: 'Success!',
  success_status_details: 'Your payment for mobile number\n',
  success_status_mobile_details: ' is received.',
  SERVICE_Access_Text: 'You can now access your account services on Merchant App or Hubly App.',
  RETRY_PAYMENT_BTN: 'RETRY PAYMENT',
  Subscription_Plan_CA: 'Maintenance Charges for Current Account: ',
  annual_fee: 'ANNUAL FEE',
  paymentMsg:
    'Please complete the payment and wait for <time> seconds till we verify your payment status. Do not press back button or kill the app.',
} as const;
