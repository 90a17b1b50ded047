import type {Payee} from '../routeTypes';

/** As it is shown and sent. */
export const nameOf = ({Beneficiary_name}: Payee) => Beneficiary_name.toUpperCase();

export const numberOf = ({isWithinBank, mobileNo, accountNo}: Payee) =>
  isWithinBank ? (mobileNo ?? '') : accountNo;
