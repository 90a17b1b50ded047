// What the failure screen says for each key.
import {settings} from '../../../../settings';
import {careMail} from '../content/careMail';
import {cutAtLink, type LinkMessage} from '../content/cutAtLink';
import {errorPrismicValue} from '../content/errorPrismicValue';
import {Cont} from '../tables/Cont';

interface Row {
  errorId: string;
  /** The key is a front-end code, which is shown. */
  isCode?: boolean;
  /** The message quotes the mobile number of the account that stands in the way. */
  hasMobile?: boolean;
  link?: [marks: '{}' | '<>', address: string];
}

const ownIds = [
  'suspicious_codes',
  'NobRejection',
  'noCaJourney',
  'solePropJourneyEnd',
  'stopSolepropJourney',
  'technicalIssue',
  'WALLET_NCMC_ERR',
  'Account_Status_Err',
  'merchant_blocked',
  'invalid_status_sba',
  'invalid_status_wallet',
  'PAN_DOB_AGE_MORE_THAN_75',
  'accountApiFailMsg',
  'lienFailMsg',
  'doriInvalidResMsg',
];

const codes = ['111', '133', '134', '135', '136', '179', '181', '185', '186', '187', '199', '200'];

const rows = new Map<string | undefined, Row>(
  Object.entries<Row>({
    ...Object.fromEntries(ownIds.map(errorId => [errorId, {errorId}])),
    ...Object.fromEntries(codes.map(code => [code, {errorId: Cont.somethingWentWrong, isCode: true}])),
    205: {errorId: 'individualPhotoFailure', isCode: true},

    DEDUPE: {errorId: 'DEDUPE_MSG'},
    BLACKLIST: {errorId: 'BLACKLIST_MSG'},
    NAME_MATCH: {errorId: 'NAME_MATCH_MSG'},
    CIBIL: {errorId: 'CIBILE_CREDIT_FAILURE_MSG'},
    CIBIL_FAILURE: {errorId: 'CIBIL_PARAMETER_FAILURE_MSG'},
    CLOSE_SBA_WALLET_ACC: {errorId: 'CLOSE_SBA_WALLET_ACC_MSG'},
    NAME_MATCH_DOB_NOT_MATCHED: {errorId: 'NAME_MATCH_DOB_NOT_MATCHED_MSG'},
    NAME_MATCH_AADHAAR_NOT_LINKED: {errorId: 'NAME_MATCH_AADHAAR_NOT_LINKED_MSG'},
    NAME_MATCH_AADHAAR_NOT_MATCHED: {errorId: 'NAME_MATCH_AADHAAR_NOT_MATCHED_MSG'},
    PAN_DOB_AGE_LIMIT_FAILURE: {errorId: 'PAN_DOB_AGE_LIMIT_FAILURE_MSG'},
    DDUP_Err: {errorId: 'Existing_DDUP_Err'},
    Save_Acc_Details_Err: {errorId: 'Existing_Acc_Err'},
    ThirdPartyFailure: {errorId: 'surepass_msg'},
    LKY_no_AccountNumber: {errorId: 'LKY_EXIST_NO_ACCOUNT_NUMBER'},
    Checks_Inprogress: {errorId: 'checks_inprogress_msg'},
    Invalid_Category: {errorId: 'Invalid_Category_Msg'},
    dob_pincode_invalid: {errorId: 'dob_pincode_invalid_Err'},
    name_match_exception: {errorId: 'name_match_exception_Err'},
    failed_eligibilty_check: {errorId: 'failed_eligibilty_check_Err'},
    AddressErr: {errorId: 'InvalidAddress'},

    SBA: {errorId: 'Non_Zero_SBA_Err', hasMobile: true},
    LKY: {errorId: 'Non_Zero_Wallet_Err', hasMobile: true},
    SBA_REWARD_LINKED: {errorId: 'SbaRewardLinkedProdErr', hasMobile: true},
    WALLET_REWARD_LINKED: {errorId: 'WalletRewardLinkedProdErr', hasMobile: true},
    SBA_FASTAG_LINKED: {errorId: 'SbaFastagLinkedProdErr', hasMobile: true},
    WALLET_FASTAG_LINKED: {errorId: 'WalletFastagLinkedProdErr', hasMobile: true},
    SBA_Acc_Bal_Err: {errorId: 'SBA_Existing_Bal_Err', hasMobile: true},
    Wallet_Acc_Bal_Err: {errorId: 'Wallet_Existing_Bal_Err', hasMobile: true},
    SBA_Frozen_Block: {errorId: 'SBA_Frozen_Block_Err', hasMobile: true},
    Wallet_Frozen_Block: {errorId: 'Wallet_Frozen_Block_Err', hasMobile: true},

    LINKED_PROD: {errorId: 'linked_Prod_Error', hasMobile: true, link: ['{}', careMail]},
    ADHAAR_PAN_NOT_LINKED: {errorId: 'ADHAAR_PAN_NOT_LINKED', link: ['<>', settings.pages.aadhaarPanLinking]},
  }),
);

/** Any other key, "CRM_BLACKLISTED" and "CRM_AWAIT" among them, tells no reason. */
export function errFilter(key: string | undefined, mobileNo = ''): {code?: string; message: LinkMessage} {
  const {errorId, isCode, hasMobile, link} = rows.get(key) ?? {errorId: Cont.somethingWentWrong};
  const text = errorPrismicValue(Cont.failureScreenError, errorId);
  const message = link ? cutAtLink(text, ...link) : {startMsg: text, linkContent: '', endMsg: '', link: ''};
  const startMsg = hasMobile ? message.startMsg.replace(Cont.mobileNumber, mobileNo) : message.startMsg;
  return {code: isCode ? key : undefined, message: {...message, startMsg}};
}
