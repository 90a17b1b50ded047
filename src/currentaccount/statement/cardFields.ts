// Which fields of an entry the statement card shows, for each account.
import {Cont} from '../constants/Cont';
import type {Account, StatementEntry} from './statement';

interface CardFields {
  isCredit: (entry: StatementEntry) => boolean;
  amount: string;
  /** Stands before the amount, in the first line of the open card. */
  currency: string;
  /** The field that gets a line of its own, with spaces in place of its hyphens. */
  narration?: string;
  details: readonly (readonly [label: string, field: string])[];
}

export const cardFields: Record<Account, CardFields> = {
  current: {
    isCredit: entry => entry.CR_DR_INDICATOR === Cont.CR,
    amount: 'TRAN_AMT',
    currency: '₹',
    narration: 'TRAN_PARTICULARS',
    details: [
      [Cont.TRANSACTION_ID, 'TRAN_ID'],
      [Cont.SERVICE_CHARGE, 'SERVICE_CHARGE'],
      [Cont.GST, 'GST'],
      [Cont.TDS, 'TDS'],
    ],
  },
  sweep: {
    isCredit: entry => entry.typeOfTransaction === Cont._creditType,
    amount: 'txnAmount',
    currency: '₹.',
    details: [
      [Cont.dori_description, 'doriDescription'],
      [Cont.TRANSACTION_SEQUENCE, 'txnSequence'],
      [Cont.TRANSACTION_DATE, 'postedTxnDate'],
      [Cont.value_date, 'valueDate'],
    ],
  },
};
