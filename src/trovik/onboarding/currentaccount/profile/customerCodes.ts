// What the codes of a save-customer reply mean.

import {maskedMobileNo} from '../common/masks';
import {type Exit, toFailure} from '../common/steps/exits';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {parseErrorPriority} from './parseErrorPriority';
import type {CustomerReply} from './profileRequests';

/**
 * Makes a test for the code of a reply. A reply without meta or without a code matches none of
 * them.
 */
const hasCode =
  (...codes: string[]) =>
  ({meta}: CustomerReply) =>
    codes.some(code => code === meta?.code);

const isNewCustomer = hasCode(Err.E_8010, Err.E_8004, Err.E_8046);
/**
 * acceptedCustomerId takes an id under these codes too, but useBasicDetails then stops for the
 * closing consents instead of saving the answers.
 */
export const holdsAccount = hasCode(Err.E_8023, Err.E_8177);
/**
 * useBasicDetails sends the request again while one of these comes back. Once its limit is
 * reached, the last reply is looked up in creationRefusals, which is why both codes also have an
 * entry there.
 */
export const isBeingChecked = hasCode(Err.E_8089, Err.E_8016);
/**
 * creationRefusals lists the same five codes. Keep both lists equal, or a failed check may be
 * tracked without ending the opening, or the reverse.
 */
export const hasFailedChecks = hasCode(Err.E_8033, Err.E_8034, Err.E_8035, Err.E_8086, Err.E_8087);

/**
 * The code decides, so an id under any other code is ignored. An accepted code without an id also
 * gives undefined, and useBasicDetails then handles the reply as a refusal.
 */
export const acceptedCustomerId = (reply: CustomerReply): string | undefined =>
  isNewCustomer(reply) || holdsAccount(reply) ? reply.data?.customerId : undefined;

type Refusal = (reply: CustomerReply) => Exit;

const failWith =
  (key: string): Refusal =>
  () =>
    toFailure(key);

/** The message quotes the mobile number of the existing account. */
const failWithNumber =
  (savings: string, wallet = savings): Refusal =>
  ({data}) =>
    toFailure(
      data?.accType === Cont.SBA_CONST ? savings : wallet,
      maskedMobileNo(data?.existingAccMobNumber),
    );

/**
 * A description of one word goes to toFailure as it stands, even if the priority table lacks it.
 * With no description, or several words that the table doesn't hold, `otherwise` is used.
 */
const failWithCheck =
  (otherwise: string): Refusal =>
  ({meta}) =>
    toFailure(parseErrorPriority(meta?.description) ?? otherwise);

const forCodes = (codes: string[], refusal: Refusal) =>
  Object.fromEntries(codes.map(code => [code, refusal]));

/** The codes that end the opening. Any other refusal is shown on the form. */
type Refusals = Partial<Record<string, Refusal>>;

/**
 * Both tables below spread this one first, so an entry they add for the same code replaces the
 * shared one.
 */
const sharedRefusals: Refusals = {
  [Err.E_8024]: failWithNumber(Cont.SBA_CONST, Cont.LKY_CONST),
  [Err.E_8025]: failWithNumber(Cont.SBA_REWARD_LINKED, Cont.WALLET_REWARD_LINKED),
  [Err.E_8026]: failWithNumber(Cont.SBA_FASTAG_LINKED, Cont.WALLET_FASTAG_LINKED),
  [Err.E_8028]: failWithNumber(Cont.LINKED_PROD),
  [Err.E_8216]: failWithNumber(Cont.SBA_Acc_Bal_Err, Cont.Wallet_Acc_Bal_Err),
  [Err.E_8214]: failWith(Cont.DDUP_Err),
  [Err.E_8215]: failWith(Cont.DDUP_Err),
  [Err.E_8217]: failWith(Cont.Save_Acc_Details_Err),
  [Err.E_8212]: failWith(Cont.dob_pincode_invalid),
  [Err.E_8213]: failWith(Cont.name_match_exception),
  [Err.E_8047]: failWith(Cont.failed_eligibilty_check),
};

export const creationRefusals: Refusals = {
  ...sharedRefusals,
  [Err.E_8065]: failWith(Cont.accountApiFailMsg),
  [Err.E_8066]: failWith(Cont.lienFailMsg),
  [Err.E_8059]: failWith(Cont.doriInvalidResMsg),
  [Err.E_8055]: failWith(Cont.Account_Status_Err),
  [Err.E_8219]: failWithNumber(Cont.SBA_Frozen_Block, Cont.Wallet_Frozen_Block),
  [Err.E_8016]: failWith(Cont.ThirdPartyFailure),
  [Err.E_8029]: failWith(Cont.LKY_no_AccountNumber),
  [Err.E_8088]: failWith(Cont.NAME_MATCH),
  [Err.E_8089]: failWith(Cont.Checks_Inprogress),
  [Err.E_8036]: failWith(Cont.Invalid_Category),
  [Err.E_8058]: failWith(Cont.WALLET_NCMC_ERR),
  // failWithNumber makes the same choice by accType but would also pass the masked mobile number.
  [Err.E_8057]: ({data}) =>
    toFailure(data?.accType === Cont.SBA_CONST ? Cont.invalid_status_sba : Cont.invalid_status_wallet),
  ...forCodes([Err.E_8033, Err.E_8034, Err.E_8035, Err.E_8086, Err.E_8087], failWithCheck(Err.FE_136)),
  ...forCodes(
    [
      Err.E_8056,
      Err.E_VTM_CUS_008,
      Err.E_VTM_CUS_010,
      Err.E_VTM_CUS_011,
      Err.E_VTM_CUS_012,
      Err.E_VTM_CUS_013,
      Err.E_VTM_CUS_014,
      Err.E_VTM_CUS_015,
    ],
    failWith(Cont.technical_issue),
  ),
};

/**
 * E_8016 is read as a failed check here, while creationRefusals gives it a fixed failure.
 */
export const editRefusals: Refusals = {
  ...sharedRefusals,
  ...forCodes([Err.E_8016, Err.E_8033, Err.E_8034, Err.E_8035], failWithCheck(Cont.SomethingWentWrong)),
};
