import type {Payee} from '../routeTypes';

/** The payee's name as it is shown and sent. */
export const nameOf = ({Beneficiary_name}: Payee) => Beneficiary_name.toUpperCase();

export const numberOf = ({isWithinBank, mobileNo, accountNo}: Payee) =>
  isWithinBank ? (mobileNo ?? '') : accountNo;
