import {AMOUNT} from '../amounts';
import {Cont} from '../constants/Cont';
import type {Rule} from '../hooks/useEntries';
import type {Payee} from '../routeTypes';

/** How much may be sent depends on the payee. */
const limits = {
  withinBank: {most: Cont.WithinBank_Max_Limit, message: Cont.Please_enter_amount_10_500000},
  saved: {most: Cont.Beni_Max_Limit, message: Cont.Please_enter_amount_10_200000},
  typed: {most: Cont.Max_Limit, message: Cont.please_enter_amount_10_10000},
};

export function amountRulesOf({isWithinBank, isBeneficiary}: Payee): Rule[] {
  const {most, message} = isWithinBank ? limits.withinBank : limits[isBeneficiary ? 'saved' : 'typed'];
  return [
    [AMOUNT, Cont.please_enter_amount],
    [amount => Number(amount) >= Cont.WithinBank_Min_Limit && Number(amount) <= most, message],
  ];
}
