// What the login says when it can't go on.
import {isMobileNumber} from '@/shared/isMobileNumber';
import {careMail} from '../common/content/careMail';
import {cutAtLink, type LinkMessage} from '../common/content/cutAtLink';
import {errorPrismicValue} from '../common/content/errorPrismicValue';
import {existingAccountKind} from '../common/existingAccountKind';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';

export interface Eligibility {
  isEligible?: boolean;
  existingAccountType?: string;
  isRewardsAssociated?: boolean;
  isFastagAssociated?: boolean;
  isLinkedProductAssociated?: boolean;
  isZkyProfileExists?: boolean;
}

export interface Refusal {
  code?: string;
  message: string | LinkMessage;
}

export const loginText = (errorId: string) => errorPrismicValue(Cont.loginError, errorId);

const refusalOf = (errorId: string): Refusal => ({message: loginText(errorId)});

const refusalWithMail = (errorId: string): Refusal => ({
  message: cutAtLink(loginText(errorId), '<>', careMail),
});

export const failed = (code: string): Refusal => ({code, ...refusalOf(Cont.SOMETHINGWENTWRONG)});

export function mobileNumberFault(number: string): string | undefined {
  if (!/^\d+$/.test(number)) return Cont.ENTER_MOBILE_NUMBER;
  return isMobileNumber(number) ? undefined : Cont.ENTER_VALID_MOBILE_NUMBER;
}

export function merchantRefusal(code: unknown): Refusal {
  if (code === Err.CODE_VTM_CUS_005) return refusalOf(Cont.MERCHANTPROFILE_DOES_NOT_EXIST);
  return code === Err.CODE_VTM_CUS_004 ? refusalOf(Cont.MERCHANTNOT_ACTIVE) : failed(Err.FE_104);
}

/** Why an applicant isn't eligible. Only the first reason that applies is shown. */
export function eligibilityRefusal(eligibility: Eligibility): Refusal {
  const {isEligible, existingAccountType: type} = eligibility;
  const isSavings = type === Cont.SBA_CONST;
  if (isEligible !== false) return {code: Err.FE_103, ...refusalOf(Cont.somethingWentWrong)};
  if (type === Cont.CUR_CONST) return refusalOf(Cont.EXISTINGCUR_ACCT);
  if (existingAccountKind(type) === 'none') return refusalOf(Cont.multipleRelationErr);
  if (eligibility.isRewardsAssociated)
    return refusalOf(isSavings ? Cont.sbaRewardLinkedProdErr : Cont.walletRewardLinkedProdErr);
  if (eligibility.isFastagAssociated)
    return refusalOf(isSavings ? Cont.sbaFastagLinkedProdErr : Cont.walletFastagLinkedProdErr);
  return refusalWithMail(
    eligibility.isLinkedProductAssociated === true ? Cont.linked_Prod_Err : Cont.EXISTING_SBA_OR_WALLET_ACCT_,
  );
}
