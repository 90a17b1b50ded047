// The server's consents and texts for the declarations, the fee and the account's outcome.
import {type Contents, question, tickBox} from './contentParts';

/**
 * The list is the same for every applicant. It holds both the individual and the soleProp sweep
 * consent, and both the enabling and the disabling of AEPS, so whoever reads it has to pick the
 * rows that apply. Some rows end with a sentence that asks for the missing consent. The two AEPS
 * boxes have none, since neither is required by itself; the text for a missing choice between them
 * is AEPS_ENABLEMENT_DISABLEMENT in the errors below.
 */
const consents = {
  'ca_consents_new.tnc_consent': [
    tickBox(
      'Terms & Conditions',
      'I have read and accept the <terms and conditions> and the (schedule of charges) of the current account.',
      'Please accept the terms and conditions.',
    ),
    tickBox(
      'Current Account Maintenance Fee- Standing Instruction',
      'The Bank may debit the maintenance fee of its (list of fees) from this account.',
      'Please allow the maintenance fee to be debited.',
    ),
    tickBox('AEPS Enablement', 'Enable Aadhaar payments (AEPS) for this account.'),
    tickBox('AEPS Disablement', 'Disable Aadhaar payments (AEPS) for this account.'),
    tickBox(
      'Customer declaration that he/she is not a physically challenged person.',
      'I am not a physically challenged person.',
    ),
    tickBox(
      'WhatsApp consent for Account updates',
      'Send me account updates by chat. मुझे खाते की जानकारी चैट पर भेजें।',
    ),
    tickBox(
      'Sweep account consent - individual',
      'Move the balance above the limit to a sweep account in my name.',
    ),
    tickBox(
      'Sweep account consent - soleProp',
      "Move the balance above the limit to a sweep account in my firm's name.",
    ),
    tickBox('Enter KYB Details', 'The details of my business are true and complete.'),
    tickBox('CA as Settlement Account', 'Settle my merchant payments to this account.'),
    tickBox('Fastag linking consent', 'Link my FASTag to this account.'),
    tickBox('Wallet closure consent', 'Close my wallet.', 'Please agree to the closure of the wallet.'),
    question(
      'Customer consent to open CA while having pre-existing PPI-MTS relation with the Bank.',
      'Open this account although I hold a transit card of the Bank.',
      'The account can be opened only with this consent.',
    ),
  ],
};

/**
 * Shared by three messages that add it to their advice, and by finalRefundMsg, which is this
 * sentence alone. A change of the period here reaches all four.
 */
const REFUND = 'The fee will be refunded within 7 working days.';

/**
 * Texts are grouped by screen and found by their keys, so the spelling of a key must stay as it
 * is, even where it is odd, as in SUCCEESS_MSG_MER. Several texts come in variants: the payment
 * screen has one for the firm's name and one for the customer's own, and a failed opening has one
 * with the refund and one without. The account_failure texts are numbered parts: 1, then the
 * savings account or wallet variant of 2, then 3, as in "The Bank has declined the application.
 * The savings account has been closed. Customer care can tell more."
 */
const errors = {
  'ca_error_messages_new.tnc_page': {
    AEPS_ENABLEMENT_DISABLEMENT: 'Please choose whether AEPS is enabled or disabled.',
    SAVE_CONSENT_ERR: 'The consents could not be saved. Please try again.',
    CUST_DECL_ERR: 'The declaration could not be saved. Please try again.',
    CIBIL_ERR_MSG: 'The credit check is out of reach. Please try again.',
  },
  'ca_error_messages_new.payment_screen': {
    greater_than_threshold_prompt: "Please pay from a bank account in the firm's name.",
    less_than_threshold_prompt: "Please pay from a bank account in the customer's own name.",
    greater_than_threshold_error_msg: "The payment did not come from an account in the firm's name.",
    less_than_threshold_error_msg: "The payment did not come from an account in the customer's own name.",
    Payment_Failed: 'Payment failed',
    payment_Failed_Detail: 'We have not received the payment. An amount that was debited will be returned.',
    retry_payment: 'Please pay again to go on.',
  },
  'ca_error_messages_new.charge_screen': {
    QR_Loading_Failed: 'The QR code could not be loaded',
    QR_Loading_Failed_Msg: 'Please start the application again after some time.',
    QR_Attempt_Exhausted_Err_Msg1: 'All attempts to pay the fee are used up.',
    QR_Attempt_Exhausted_Err_Msg2: 'Please try again after 24 hours.',
  },
  'ca_error_messages_new.account_opening': {
    SUCCEESS_MSG_MER: 'The account can be used in the Merchant App.',
    SUCCEESS_MSG_NOT_MER: 'The customer will get the account details by SMS.',
    sba_Failure_title: 'The savings account could not be closed',
    sba_Failure_msg: 'Please apply again once the savings account is closed.',
    sba_Failure_refund_msg: `Please apply again once the savings account is closed. ${REFUND}`,
    wallet_Failure_title: 'The wallet could not be closed',
    wallet_Failure_msg: 'Please apply again once the wallet is closed.',
    wallet_Failure_refund_msg: `Please apply again once the wallet is closed. ${REFUND}`,
    CA_Opening_Failed_title: 'The account could not be opened',
    CA_Opening_Failed_Msg: 'Please try again after some time.',
    CA_Opening_Failed_refund_Msg: `Please try again after some time. ${REFUND}`,
    account_failure_msg1: 'The Bank has declined the application.',
    account_failure_sba_msg2: 'The savings account has been closed.',
    account_failure_wallet_msg2: 'The wallet has been closed.',
    account_failure_msg3: 'Customer care can tell more.',
    finalRefundMsg: REFUND,
  },
};

/**
 * This has the same two top-level keys as startContents, so spreading one over the other would
 * lose the consents and errors of the first. They have to be joined one level down, where no group
 * key occurs in both.
 */
export const lastStepContents: Contents = {consents, errors};
