// Texts and business constants of self-service. Some names differ only in letter case, and mean different things.

const MpinBlocked =
  'Your passcode has been blocked for 24 hours due to 5 incorrect entries. You will be able to transact after 24 hours.';

export const Cont = {
  // Values sent with requests
  H_CONT_ID: 'caob_',
  H_CHANNEL: 'ANDROID',
  APP_TYPE: 'CA',
  H_VERSION: '001',
  category: 'CUS',
  ver: '1.0',
  channel: 'Android',
  appVersion: '207',
  languageId: '001',
  crDr: 'ALL',
  customerAuthType: 'MPIN',
  txnMode: '0',
  mode: 'email',
  P2P: 'P2P',
  P2B: 'P2B',
  IMPS: 'IMPS',
  MAPP: 'MAPP',
  ASK_DETAILS: 'ASK_DETAILS',
  AN: 'AN',
  CR: 'CR',
  _creditType: 'C',

  // Patterns of dates, for `date-fns`
  DATE_DD_MMM_YYYY: 'dd MMM,yyyy',
  DD_MM_YYYY: 'dd-MM-yyyy',
  YYYY_MM_DD: 'yyyy-MM-dd',
  DDMMYYYY: 'ddMMyyyy',
  _DD_MM_YYYY: 'dd/MM/yyyy',

  // On several screens
  OK: 'OK',
  Ok: 'Ok',
  NEXT: 'NEXT',
  DONE: 'DONE',
  Submit: 'Submit',
  Name: 'Name',
  Account_Number: 'Account Number: ',
  IFSC_Code: 'IFSC Code',
  IFSC_code: 'IFSC code',
  transaction_amount: 'Transaction Amount',
  Transaction_Id: 'Transaction ID',
  Transaction_Date: 'Transaction Date',
  Something_went_wrong: 'Something went wrong. Please try again later.',
  session_timeout:
    'Your session is logged out due to session expiry. Please re-login by entering your Passcode',

  // Passcode entry. That a passcode has four digits is checked by `FOUR_DIGITS`, and `codeField` takes no more
  ENTER_PASSCODE: 'Enter Passcode',
  enter_4_digit_passcode: 'enter 4 digit passcode',
  forgot_passcode: 'forgot passcode',
  MpinDigitsLessThanFour: 'Please enter 4 digit passcode',
  MpinDigitsDuplicates: 'Passcode cannot contain same characters!',
  IncorrectMpin:
    'You have entered incorrect passcode. please note 5 incorrect passcode entries will block your passcode.',
  MpinBlocked,
  MpinExpired:
    "Dear user, your passcode is expired. Please click on 'forgot passcode' and reset the passcode to access your Current Account.",
  TechnicalIssue: 'Validation failed due to technical issues. Please validate again.',

  // Dashboard
  HELLO_MSG: 'Hello ! ',
  customer_id: 'Customer ID: ',
  view_profile: 'View Profile',
  CurrentBalance: 'CURRENT BALANCE',
  SweepBalance: 'SWEEP BALANCE',
  ICON_KEY_TRANS_HISTORY: 'Transaction History',
  ICON_KEY_MANAGE_PASS: 'Manage Passcode',
  ICON_KEY_UPI: 'UPI Payment',

  // Profile
  account_details: 'Account Details',
  address_details: 'Address Details',
  nomination_details: 'Nomination Details',
  Email_Id_not_provided: 'Email Id not provided',
  nominee_details_not_provided: 'nominee details not provided',

  // Passcode reset
  ResetPasscode: 'Reset Passcode',
  SetPasscode: 'Set Passcode',
  first_name_man: 'first name*',
  last_name_man: 'last name*',
  date_of_birth_man: 'date of birth*',
  mpin_sent_to: 'OTP sent to ',
  Enter_Otp: 'Enter OTP',
  enter_4_digit_passcode_man: 'enter 4 digit passcode*',
  confirm_4_digit_passcode_man: 'confirm 4 digit passcode*',
  passcodeRememberMsg: 'Please remember the passcode for validation of your current account transactions',
  PasswdSuccessMsg: 'passcode updated successfully.',
  Passcode: {
    passcodeMsg: 'You can reset your passcode by just entering a few details.',
    SecurepasscodeMsg: 'Do not share your passcode with anyone.',
  },
  ResetPasscodeConstants: {
    EnterFnameMsg: 'Please enter the first name',
    EnterLnameMsg: 'Please enter the last name',
    EnterDobMsg: 'Please enter the dob',
    EnterOtpMsg: 'Please enter 4 digit mpin',
    SystemDatamsg:
      'The data entered by you does not match the data in the system. Please enter correct details.',
    TechnicalIssue: 'Mpin reset failed due to technical issues. Please try again in sometime.',
    confirmPasscode: 'Passcode does not match, please try again.',
  },
  MpinScreenConstants: {
    MpinDigitsLessThanFour: 'please enter 4 digit passcode',
    MpinDigitsDuplicates: 'passcode cannot contain same characters!',
    IncorrectMpin:
      'you have entered incorrect passcode. please note 5 incorrect passcode entries will block your passcode.',
    MpinBlocked,
    TechnicalIssue: 'validation failed due to technical issues. Please validate again.',
  },

  // List of beneficiaries
  within_VTM: 'Within VTM',
  other_banks: 'Other Banks',
  AddBeneficiary: '+Add Beneficiary',
  DELETE: 'DELETE',
  SendMoney: 'SEND MONEY',
  bank: 'bank :',
  ac_number: 'a/c number :',
  bene_ifsc: 'ifsc :',
  you_havent_added_any_beneficiary_yet: "you haven't added any beneficiary yet",
  are_you_sure_you_want_to_delete_this_beneficiary: 'Are you sure you want to delete this beneficiary?',
  beneficiary_deleted_successfully: 'beneficiary deleted successfully',
  sorry_could_not_delete_beneficiary: 'sorry! could not delete beneficiary. please try again later',
  failed: 'failed',

  // Payee forms
  Add_Beneficiary: 'Add Beneficiary',
  Beneficiary_name: 'Beneficiary Name*',
  Account_number: 'Account Number*',
  Confirm_account_number: 'Confirm Account Number*',
  Beneficiary_mobile_number: 'Beneficiary Mobile Number*',
  comment_optional: 'comment(optional)',
  selectBeneficiary: 'SELECT BENEFICIARY',
  search_ifsc_code: 'SEARCH IFSC CODE',
  SearchIfsc: 'Search IFSC',
  ifsc_code: 'ifsc code',
  Please_enter_correct_name: 'Please enter correct name',
  Please_enter_a_valid_mobileNumber: 'Please enter a valid mobileNumber',
  Please_enter_valid_mobile_number: 'Please enter a valid mobile number',
  Please_enter_a_valid_ifsc_code: 'Please enter a valid ifsc code',
  Please_enter_valid_account_number: 'Please enter valid account number',
  Please_enter_account_number: 'Please enter account number',
  The_account_number_does_not_match: 'The account number does not match. Please recheck',
  You_cannot_add_yourself_as_beneficiary: 'You cannot add yourself as beneficiary',
  account_not_valid: 'The account number is not a valid Vantor Payments Bank account. Please recheck',
  This_beneficiary_is_already_added: 'This beneficiary is already added',
  invalidIfscMsg: 'You have an entered an invalid IFSC number. Please enter correct IFSC and try again.',
  beneficiary_addition_failed: 'sorry! beneficiary addition failed.please try again later.',
  Cannot_process_request: 'Can not process your request at the moment. Please try again later',
  bene_added_succes: 'Beneficiary has been added successfully.',
  TRANSFER_FUND_MSG: 'You can transfer funds to the beneficiary after 1 hour',
  name: 'name',
  mobile_number: 'mobile number',
  account_number: 'account number',

  // Transfer. An amount may reach its limits, which are in rupees. Each text tells the lowest and the limit above it
  WithinBank_Min_Limit: 10, // for all three
  WithinBank_Max_Limit: 50_000,
  Please_enter_amount_10_500000: 'Please enter amount between INR 10 and INR 50,000.', // the name has a 0 too many
  Beni_Max_Limit: 200_000, // to another bank, for a saved payee
  Please_enter_amount_10_200000: 'Please enter amount between INR 10 and INR 200,000.',
  Max_Limit: 10_000, // to another bank, for a payee who isn't saved
  please_enter_amount_10_10000: 'Please enter an amount between INR 10 and INR 10,000.',
  sending_to: 'SENDING TO:',
  Mobile_Number: 'Mobile Number: ',
  EnterAmount: 'Enter Amount',
  proceed: 'proceed',
  please_enter_amount: 'Please enter amount',
  NOT_sufficient_balance: 'You do not have sufficient balance in your account',
  sendMoneyErrMsg:
    'Sorry, we could not process your request due to technical issue. Please add beneficiary and then try sending money to beneficiary.',
  successMsg: 'Your transaction is successful',
  pendingMsg: 'Your transaction is pending',
  failureMsg: 'Your transaction has failed',
  Transaction_detais: 'Transaction Details',
  mobile_Number: 'Mobile Number',
  Account_No: 'Account No',

  // Sweep-in
  vantor_payment_bank: 'Vantor Payment Bank',
  balance_exeeds_inr_2_lacs_msg:
    'If your balance exceeds inr 2 lacs, the excess funds will be automatically transferred to your sweep account at the end of day',
  sweep_out_account: 'Sweep Account',
  Transfer: 'Transfer',
  balance_excess_inr_2_lacs: 'Balance in excess of inr 2 lacs is saved in your sweep account',
  transfer_amount_to_vtm: 'Transfer to vantor payments bank',
  SweepIn: 'SWEEP IN',
  SweepInConstants: {
    default_channel: 'ANDROID',
    purpose_code: 'SWEEPIN',
    invalid_amount_zero: 'Please enter a valid amount greater than zero',
    insufficent_sweepIn_balance:
      'You cannot sweep in an amount greater than available balance in your sweep account',
  },
  sweepSuccess: 'Your request is successful',
  sweepPending: 'Your request time out!',
  sweepFail: 'Sorry! Your request has failed',
  sweepTimeOutMsg: 'Fund will be reflect in your bank account with in 24 hours.',
  sweepFailMsg: 'Please try again in some time.',
  RequestDetals: 'Request Details',
  inr: 'INR',

  // Statements
  account_Number: 'ACCOUNT NUMBER',
  from: 'from',
  to: 'to',
  VTM_current_account: 'VTM current account',
  sweep_account: 'sweep account',
  you_not_have_transactions_for_dates: "you don't have any transactions for the selected dates.",
  sorry_try_again: "sorry!\nwe couldn't process your request.\nplease try again later.",
  rbi_guidelines_msg:
    'As per RBI guidelines, Vantor Payments Bank now allows you to maintain current account balances above INR 2 lacs by opening sweep account with Partner Bank when VTM Current Account balances exceeds INR 1 lac.',
  open_sweep_acc_msg:
    'To open a sweep account, please maintain End of the Day account balance greater than INR 1 lac.',
  email_transaction_history: 'email transaction history',
  enter_your_email_id: 'enter your email id',
  please_enter_correct_email_id: 'please enter correct email id.',
  statement_sent_successfully: 'statement has been sent successfully',
  creditedText: 'CREDITED',
  debitedText: 'DEBITED',
  credited_to: 'credited to ',
  debited_from: 'debited from ',
  your_account: 'your account',
  TRANSACTION_ID: 'Transaction ID :',
  SERVICE_CHARGE: 'Service Charge :',
  GST: 'GST :',
  TDS: 'TDS :',
  dori_description: 'DORI Description :',
  TRANSACTION_SEQUENCE: 'Transaction Sequence :',
  TRANSACTION_DATE: 'Transaction Date :',
  value_date: 'Value Date :',

  // UPI
  upi_link_bank_acc_heading:
    'You can now link your Current Account as primary UPI account for your business transactions, in 3 simple steps:',
  upi_link_bank_acc_process_one: '1. Go to Vantor Hubly App :',
  upi_link_bank_acc_process_two:
    '2. Go to "Pay" section in bottom bar, click on UPI settings icon and click on "Link Bank Account" ',
  upi_link_bank_acc_process_three:
    '3. Select Bank as Vantor Payments Bank and link your Current Account as UPI account',
  upi_bottom_text:
    'You can also use Vantor Payments Bank Current Account for UPI transactions on any third party UPI App',
  click_here: 'click here',
} as const;
