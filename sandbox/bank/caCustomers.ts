// What the bank knows about the customers who apply for a current account: each record as the app last sent it.
import type {BankRequest} from './request';
import {remember, type Session} from './session';

type Sent = Record<string, string>;

export interface CaCustomer {
  /** Name, birth date and permanent address. */
  profile?: Sent;
  /** Marital status, father's name and education. */
  details?: Sent;
  onbType?: string;
  corrAddress?: Sent;
  business?: Sent;
  nominee?: Sent;
  guardian?: Sent;
}

const customers = remember('caCustomers', (): Record<string, CaCustomer> => ({}));

export const customerIdOf = (mobileNo: string) => `C${mobileNo}`;

export function caCustomer(session: Session, customerId: string): CaCustomer {
  const all = customers(session);
  all[customerId] ??= {};
  return all[customerId];
}

/** The customer whom a request names, in its path or in a header. */
export const customerOf = ({at, headers}: BankRequest, session: Session): CaCustomer =>
  caCustomer(session, at.customerId ?? headers.customerid);
