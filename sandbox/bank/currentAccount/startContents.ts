// Consents and error texts of the login, the documents, the captures and the failure screen.
import {type Contents, generalFailures, question, tickBox} from './contentParts';

/**
 * The name of this constant is also the key of the text, because the document and final_bio groups
 * take it in shorthand. Renaming the constant would rename the key in both groups, and a lookup by
 * the old key would find nothing. The last step's contents have the same sentence under a key of
 * their own, SAVE_CONSENT_ERR, so a new wording has to be made there too.
 */
const ConsentError = 'The consents could not be saved. Please try again.';

/**
 * The texts that both capture screens need: biometric, for the e-KYC, and final_bio, for the final
 * authentication. The general failures are spread first, so a key added here replaces a general
 * text of the same name, and a key that a screen adds after its own spread replaces both. Put a
 * text here only if it suits both screens; one for a single capture belongs in that screen's
 * group, as refundMsg does in final_bio. The other groups take generalFailures directly and see
 * nothing of what is added here.
 */
const captureFailures = {
  ...generalFailures,
  E_Biometric_else: 'The fingerprint could not be checked. Please try again.',
  Aadhaar_Number_Error: 'The Aadhaar number could not be fetched. Please start the application again.',
};

/**
 * Builds the sentence for an account that can't be closed because a product hangs on it. The
 * number goes directly after the account without a space, so it has to bring its own.
 * linked('wallet', 'a FASTag') gives "The wallet has a FASTag linked to it. Please close that
 * first.", and with OF_NUMBER as the third argument it begins "The wallet of <mobile number> has a
 * FASTag". The product needs its article, since the sentence adds none.
 */
const linked = (account: string, product: string, number = '') =>
  `The ${account}${number} has ${product} linked to it. Please close that first.`;

/**
 * The leading space belongs to the text, because linked joins it straight to the account. The
 * placeholder is left as it is here and must be spelt just as in the texts that write it out, such
 * as Non_Zero_SBA_Err. Only the failure screen's messages use it; the same keys in the login group
 * name no number.
 */
const OF_NUMBER = ' of <mobile number>';

/**
 * Consents and errors are each grouped by screen, and a key counts only within its group:
 * SbaRewardLinkedProdErr occurs at the login and on the failure screen with different texts, so a
 * change to one leaves the other as it was. Where generalFailures is spread, it comes first so
 * that the screen's own texts win. The Nsdl texts come in pairs: those ending in _start ask for
 * the name, the birth date or both, and those without it say that the entry still differs. In
 * linked_Prod_Error the link stands in braces, which keeps it apart from the mobile number in
 * angle brackets.
 */
export const startContents: Contents = {
  consents: {
    'ca_consents_new.login_screen': [
      tickBox(
        'Contact consent',
        'I allow the Bank to contact me about this application.',
        'Please allow the Bank to contact you.',
      ),
      tickBox('Offers consent', 'I would like to hear of offers.'),
    ],
    'ca_consents_new.verifyotp_screen': [
      question(
        'Own number',
        'Is this mobile number registered in your name?',
        'Please tell whose number this is.',
      ),
    ],
    'ca_consents_new.aadhaar': [
      tickBox(
        'KUA consent',
        'I consent to the use of my Aadhaar number or VID and my biometrics for the e-KYC of this account.',
        'Please consent to the e-KYC.',
      ),
    ],
    'ca_consents_new.account_closure_consent': [
      tickBox(
        'SBA closure consent',
        'Close my savings account.',
        'Please agree to close the savings account.',
      ),
      tickBox('Wallet closure consent', 'Close my wallet.', 'Please agree to close the wallet.'),
      tickBox('DORI closure consent', 'Close my sweep account.', 'Please agree to close the sweep account.'),
    ],
    'ca_consents_new.aua_consent': [
      tickBox(
        'AUA authentication- consent for account opening',
        'I consent to an Aadhaar authentication to open this account.',
        '',
      ),
    ],
  },
  errors: {
    'ca_error_messages_new.login': {
      ...generalFailures,
      generate_token_fail_msg: 'The application could not be started. Please try again later.',
      cust_geoloc_message: 'The PIN code of this place could not be found.',
      MERCHANT_PROFILE_DOES_NOT_EXIST: 'This number has no merchant profile.',
      MERCHANT_NOT_ACTIVE: 'The merchant profile of this number is not active.',
      EXISTING_CUR_ACCT: 'This number has a current account already.',
      MultipleRelationErr: 'This number has several relations with the Bank.',
      SbaRewardLinkedProdErr: linked('savings account', 'a rewards plan'),
      WalletRewardLinkedProdErr: linked('wallet', 'a rewards plan'),
      SbaFastagLinkedProdErr: linked('savings account', 'a FASTag'),
      WalletFastagLinkedProdErr: linked('wallet', 'a FASTag'),
      Linked_Prod_Err: 'Other products are linked to this number. Please <write to us> to close them.',
      EXISTING_SBA_OR_WALLET_ACCT_:
        'This number has a savings account or a wallet. Please <write to us> to close it.',
    },
    'ca_error_messages_new.login_consent': generalFailures,
    'ca_error_messages_new.verify_otp': {
      ...generalFailures,
      INCORRECT_OTP_MSG: 'The OTP is not correct.',
      OTP_EXPIRED_MSG: 'The OTP has expired. Please ask for a new one.',
    },
    'ca_error_messages_new.document': {
      ...generalFailures,
      ConsentError,
      Invalid_Aadhar_Error: 'This Aadhaar number or VID is not valid.',
      Invalid_UserData_Error: 'Your own details are not complete. Please contact your manager.',
      GenericError: 'The Bank could not be reached. Please try again.',
    },
    'ca_error_messages_new.biometric': {
      ...captureFailures,
      PAN_VARIFICATION_FAILED: 'The PAN did not pass its check.',
      PAN_FAILURE_ERR: 'The PAN could not be checked.',
      AADHAAR_VARIFICATION_FAILED: 'The Aadhaar number did not pass its check.',
      Nsdl_Name_Failure_start: 'Please enter the name as it is on the PAN.',
      Nsdl_Dob_Failure_start: 'Please enter the date of birth as it is on the PAN.',
      Nsdl_Failure_start: 'Please enter name and date of birth as they are on the PAN.',
      Nsdl_Name_Failure: 'The name still differs from that on the PAN.',
      Nsdl_Dob_Failure: 'The date of birth still differs from that on the PAN.',
      Nsdl_Failure: 'Name and date of birth still differ from those on the PAN.',
      Nsdl_Validation_Failure: 'These details could not be checked. Please look at them again.',
    },
    'ca_error_messages_new.final_bio': {
      ...captureFailures,
      ConsentError,
      refundMsg: 'The authentication has failed too often. The fee will be refunded.',
    },
    'ca_error_messages_new.failure_screen': {
      ...generalFailures,
      suspicious_codes: 'This e-KYC can not be accepted.',
      NobRejection: 'No account can be opened for this kind of business.',
      noCaJourney: 'No current account can be offered to this customer.',
      solePropJourneyEnd: "The sole proprietor's shop could not be verified.",
      stopSolepropJourney: "The sole proprietor's documents could not be verified.",
      technicalIssue: 'We have a technical issue. Please try again later.',
      WALLET_NCMC_ERR: linked('wallet', 'a transit card'),
      Account_Status_Err: 'The state of the existing account could not be read.',
      merchant_blocked: 'This customer is blocked.',
      invalid_status_sba: 'The savings account is in a state in which it can not be closed.',
      invalid_status_wallet: 'The wallet is in a state in which it can not be closed.',
      PAN_DOB_AGE_MORE_THAN_75: 'The customer must be no older than 75.',
      PAN_DOB_AGE_LIMIT_FAILURE_MSG: 'The customer must be at least 18 years old.',
      accountApiFailMsg: 'The existing account could not be read.',
      lienFailMsg: 'The existing account is under a lien.',
      doriInvalidResMsg: 'The sweep account could not be read.',
      DEDUPE_MSG: 'The customer has an account with these details already.',
      BLACKLIST_MSG: 'This account can not be opened here. Please visit a branch.',
      NAME_MATCH_MSG: "The names on the customer's documents differ.",
      CIBILE_CREDIT_FAILURE_MSG: 'The customer has credit with another bank that rules this account out.',
      CIBIL_PARAMETER_FAILURE_MSG: "The customer's credit could not be assessed.",
      CLOSE_SBA_WALLET_ACC_MSG: 'Please close the savings account or wallet first.',
      NAME_MATCH_DOB_NOT_MATCHED_MSG: 'The dates of birth on PAN and Aadhaar differ.',
      NAME_MATCH_AADHAAR_NOT_LINKED_MSG: 'The PAN is linked to no Aadhaar number.',
      NAME_MATCH_AADHAAR_NOT_MATCHED_MSG: 'The PAN is linked to another Aadhaar number.',
      Existing_DDUP_Err: 'The customer has several accounts with the Bank.',
      Existing_Acc_Err: 'The details of the existing account could not be saved.',
      surepass_msg: 'The background checks are out of reach. Please try again later.',
      LKY_EXIST_NO_ACCOUNT_NUMBER: "The customer's wallet has no account number.",
      checks_inprogress_msg: 'The background checks are still running. Please try again later.',
      Invalid_Category_Msg: 'This category of customer can not open a current account.',
      dob_pincode_invalid_Err: 'The date of birth or the PIN code is not valid.',
      name_match_exception_Err: 'The names could not be compared.',
      failed_eligibilty_check_Err: 'The customer is not eligible for a current account.',
      InvalidAddress: "The shop's address could not be found.",
      individualPhotoFailure: "The shop's photos could not be verified.",
      Non_Zero_SBA_Err: 'The savings account of <mobile number> still has a balance.',
      Non_Zero_Wallet_Err: 'The wallet of <mobile number> still has a balance.',
      SbaRewardLinkedProdErr: linked('savings account', 'a rewards plan', OF_NUMBER),
      WalletRewardLinkedProdErr: linked('wallet', 'a rewards plan', OF_NUMBER),
      SbaFastagLinkedProdErr: linked('savings account', 'a FASTag', OF_NUMBER),
      WalletFastagLinkedProdErr: linked('wallet', 'a FASTag', OF_NUMBER),
      SBA_Existing_Bal_Err: 'The balance of the savings account of <mobile number> is too high to be moved.',
      Wallet_Existing_Bal_Err: 'The balance of the wallet of <mobile number> is too high to be moved.',
      SBA_Frozen_Block_Err: 'The savings account of <mobile number> is frozen.',
      Wallet_Frozen_Block_Err: 'The wallet of <mobile number> is frozen.',
      linked_Prod_Error: 'Other products are linked to <mobile number>. Please {write to us} to close them.',
      ADHAAR_PAN_NOT_LINKED: 'The PAN is not linked to the Aadhaar number. <Link them> and start again.',
    },
  },
};
