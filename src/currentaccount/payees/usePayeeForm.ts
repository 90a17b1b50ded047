import {useState} from 'react';
import {type Rules, useEntries} from '../hooks/useEntries';

const empty = {name: '', accountNo: '', confirmation: '', ifscCode: '', mobileNo: '', comment: ''};

export type PayeeEntries = typeof empty;

export type PayeeRules = Rules<keyof PayeeEntries>;

/** A payee within the bank is identified by the mobile number, any other also by account number and IFSC. */
export function usePayeeForm(startsWithinBank = true) {
  const [isWithinBank, setWithinBank] = useState(startsWithinBank);
  const {values, field, change, check, clear} = useEntries(empty);
  return {
    isWithinBank,
    values,
    field,
    setIfsc: (ifsc: string) => change('ifscCode', ifsc),
    toggleBankType(withinBank: boolean) {
      setWithinBank(withinBank);
      clear();
    },
    validateData: (rules: PayeeRules) =>
      check(isWithinBank ? {name: rules.name, mobileNo: rules.mobileNo} : rules),
  };
}

export type PayeeForm = ReturnType<typeof usePayeeForm>;
