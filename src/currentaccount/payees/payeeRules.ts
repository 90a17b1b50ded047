// Saving a payee and paying one without saving use the same fields, under different rules.
import {isMobileNumber} from '@/shared/isMobileNumber';
import {Cont} from '../constants/Cont';
import type {Rule} from '../hooks/useEntries';
import type {PayeeRules} from './usePayeeForm';

const isIfsc: Rule = [/^[A-Z]{4}0[A-Z\d]{6}$/, Cont.Please_enter_a_valid_ifsc_code];

const repeatsAccountNo: Rule<'accountNo'> = [
  (text, {accountNo}) => text === accountNo,
  Cont.The_account_number_does_not_match,
];

export function rulesForSaving(ownId?: string): PayeeRules {
  const isAnother: Rule = [text => text !== String(ownId), Cont.You_cannot_add_yourself_as_beneficiary];
  return {
    name: [[/[a-z ]{2}/i, Cont.Please_enter_correct_name]],
    mobileNo: [isAnother, [isMobileNumber, Cont.Please_enter_a_valid_mobileNumber]],
    ifscCode: [isIfsc],
    accountNo: [[/\d{10}/, Cont.Please_enter_valid_account_number], isAnother],
    confirmation: [[/\d{10}/, Cont.Please_enter_account_number], isAnother, repeatsAccountNo],
  };
}

export const rulesForPaying: PayeeRules = {
  name: [[/^[a-z ]{2,30}$/i, Cont.Please_enter_correct_name]],
  mobileNo: [[isMobileNumber, Cont.Please_enter_valid_mobile_number]],
  ifscCode: [isIfsc],
  accountNo: [[/\d{8}/, Cont.Please_enter_valid_account_number]],
  confirmation: [[/\d{8}/, Cont.Please_enter_account_number], repeatsAccountNo],
};
