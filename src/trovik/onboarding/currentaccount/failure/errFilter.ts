// What the failure screen says for each key.
import {settings} from '@/settings';
import {careMail} from '../common/content/careMail';
import {cutAtLink, type LinkMessage} from '../common/content/cutAtLink';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {Cont} from '../common/tables/Cont';

interface Row {
  errorId: string;
  /** The key is a front-end code, which is shown. */
  isCode?: boolean;
  /** The message quotes the mobile number of the account that prevents the opening. */
  hasMobile?: boolean;
  link?: [marks: '{}' | '<>', address: string];
}

const ownIds = [
  Cont.suspicious_codes,
  Cont.NOB_REJECTION,
  Cont.noCaJourney,
  Cont.solePropJourneyEnd,
  Cont.stopSolepropJourney,
  Cont.technical_issue,
  Cont.WALLET_NCMC_ERR,
  Cont.Account_Status_Err,
  Cont.merchant_blocked,
  Cont.invalid_status_sba,
  Cont.invalid_status_wallet,
  Cont.PAN_DOB_AGE_MORE_THAN_75,
  Cont.accountApiFailMsg,
  Cont.lienFailMsg,
  Cont.doriInvalidResMsg,
];

const codes = ['111', '133', '134', '135', '136', '179', '181', '185', '186', '187', '199', '200'];

const rows = new Map<string | undefined, Row>(
  Object.entries<Row>({
    ...Object.fromEntries(ownIds.map(errorId => [errorId, {errorId}])),
    ...Object.fromEntries(codes.map(code => [code, {errorId: Cont.somethingWentWrong, isCode: true}])),
    205: {errorId: Cont.individualPhotoFailure, isCode: true},

    [Cont.DEDUPE]: {errorId: Cont.DEDUPEMSG},
    [Cont.BLACKLIST]: {errorId: Cont.BLACKLISTMSG},
    [Cont.NAME_MATCH]: {errorId: Cont.NAMEMATCHMSG},
    [Cont.CIBIL]: {errorId: Cont.CIBILECREDITFAILUREMSG},
    [Cont.CIBIL_FAILURE]: {errorId: Cont.CIBILPARAMETERFAILUREMSG},
    [Cont.CLOSE_SBA_WALLET_ACC]: {errorId: Cont.CLOSE_SBA_WALLET_ACC_MSG},
    [Cont.NAME_MATCH_DOB_NOT_MATCHED]: {errorId: Cont.NAMEMATCH_DOB_NOT_MATCHED_MSG},
    [Cont.NAME_MATCH_AADHAAR_NOT_LINKED]: {errorId: Cont.NAMEMATCH_AADHAAR_NOT_LINKED_MSG},
    [Cont.NAME_MATCH_AADHAAR_NOT_MATCHED]: {errorId: Cont.NAMEMATCH_AADHAAR_NOT_MATCHED_MSG},
    [Cont.PAN_DOB_AGE_LIMIT_FAILURE]: {errorId: Cont.PAN_DOB_AGE_LIMIT_FAILURE_MSG},
    [Cont.DDUP_Err]: {errorId: Cont.Existing_DDUP_Err},
    [Cont.Save_Acc_Details_Err]: {errorId: Cont.Existing_Acc_Err},
    [Cont.ThirdPartyFailure]: {errorId: Cont.surepass_msg},
    [Cont.LKY_no_AccountNumber]: {errorId: Cont.LKY_EXIST_NO_ACCOUNT_NUMBER},
    [Cont.Checks_Inprogress]: {errorId: Cont.checks_inprogress_msg},
    [Cont.Invalid_Category]: {errorId: Cont.Invalid_Category_Msg},
    [Cont.dob_pincode_invalid]: {errorId: Cont.dob_pincode_invalid_Err},
    [Cont.name_match_exception]: {errorId: Cont.name_match_exception_Err},
    [Cont.failed_eligibilty_check]: {errorId: Cont.failed_eligibilty_check_Err},
    [Cont.ADDRESS_ERR]: {errorId: Cont.INVALID_ADDRESS},

    [Cont.SBA_CONST]: {errorId: Cont.Non_Zero_SBA_Err, hasMobile: true},
    [Cont.LKY_CONST]: {errorId: Cont.Non_Zero_Wallet_Err, hasMobile: true},
    [Cont.SBA_REWARD_LINKED]: {errorId: Cont.SbaRewardLinkedProdErr, hasMobile: true},
    [Cont.WALLET_REWARD_LINKED]: {errorId: Cont.WalletRewardLinkedProdErr, hasMobile: true},
    [Cont.SBA_FASTAG_LINKED]: {errorId: Cont.SbaFastagLinkedProdErr, hasMobile: true},
    [Cont.WALLET_FASTAG_LINKED]: {errorId: Cont.WalletFastagLinkedProdErr, hasMobile: true},
    [Cont.SBA_Acc_Bal_Err]: {errorId: Cont.SBA_Existing_Bal_Err, hasMobile: true},
    [Cont.Wallet_Acc_Bal_Err]: {errorId: Cont.Wallet_Existing_Bal_Err, hasMobile: true},
    [Cont.SBA_Frozen_Block]: {errorId: Cont.SBA_Frozen_Block_Err, hasMobile: true},
    [Cont.Wallet_Frozen_Block]: {errorId: Cont.Wallet_Frozen_Block_Err, hasMobile: true},

    [Cont.LINKED_PROD]: {errorId: Cont.linked_Prod_Error, hasMobile: true, link: ['{}', careMail]},
    [Cont.ADHAAR_PAN_NOT_LINKED]: {
      errorId: Cont.ADHAAR_PAN_NOT_LINKED,
      link: ['<>', settings.pages.aadhaarPanLinking],
    },
  }),
);

/** For any other key, such as "CRM_BLACKLISTED" and "CRM_AWAIT", the message gives no reason. */
export function errFilter(key: string | undefined, mobileNo = ''): {code?: string; message: LinkMessage} {
  const {errorId, isCode, hasMobile, link} = rows.get(key) ?? {errorId: Cont.somethingWentWrong};
  const text = errorPrismicValue(Cont.failureScreenError, errorId);
  const message = link ? cutAtLink(text, ...link) : {startMsg: text, linkContent: '', endMsg: '', link: ''};
  const startMsg = hasMobile ? message.startMsg.replace(Cont.mobileNumber, mobileNo) : message.startMsg;
  return {code: isCode ? key : undefined, message: {...message, startMsg}};
}
