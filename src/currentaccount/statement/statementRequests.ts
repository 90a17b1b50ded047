import {format} from 'date-fns/format';
import {settings} from '@/settings';
import {recordsIn} from '@/shared/asSent';
import {Cont} from '../constants/Cont';
import {Err} from '../constants/Err';
import {FCont} from '../constants/FCont';
import {URL} from '../constants/URL';
import {getDoriBalance} from '../requests/accountRequests';
import {caHttpClient} from '../requests/caHttpClient';
import {type CaServiceResponse, isDone, isRefused} from '../requests/replies';
import {store} from '../state/store';
import type {StatementEntry} from './statement';

/** The accepted passcode, and what its check has told about the holder. */
export interface Access {
  passcode: string;
  accountNumber?: string;
  email?: string;
}

/** Local calendar days. */
export interface Range {
  from: Date;
  to: Date;
}

/** "none": the service says that the range has no entries. "lost": no reply, or none that can be read. */
export type StatementReply = StatementEntry[] | 'none' | 'refused' | 'lost';

/** This service doesn't use the usual envelope (`meta` and `data`). */
type HistoryBody = CaServiceResponse & {code?: string; txnList?: StatementEntry[]};
type SweepBody = CaServiceResponse<{accountStatementDetails?: {accountStatement?: StatementEntry[]}}>;

const isAccepted = ({code}: HistoryBody) => code === Err.E_0;

/** With `email`, the bank sends the statement to that address. */
export async function getTransactionHistory(
  {passcode, accountNumber}: Access,
  {from, to}: Range,
  email?: string,
): Promise<StatementReply> {
  if (!accountNumber) return 'lost';
  const mobileNo = store.getState().caUserDetail?.merchantMsisdn;
  const {body} = await caHttpClient.post<HistoryBody>(
    URL.CA_Tran_History,
    {
      ver: Cont.ver,
      feSessionId: settings.codes.statementSessionId,
      channel: Cont.channel,
      appVersion: Cont.appVersion,
      mobileNo,
      accountNo: accountNumber,
      languageId: Cont.languageId,
      category: Cont.category,
      crDr: Cont.crDr,
      fromDate: format(from, Cont.YYYY_MM_DD),
      toDate: format(to, Cont.YYYY_MM_DD),
      customerAuthType: Cont.customerAuthType,
      customerAuthValue: passcode,
      txnMode: Cont.txnMode,
      ...(email && {mode: Cont.mode, email}),
    },
    {
      headers: {mobileNumber: mobileNo},
      events: FCont.CA_TRANSACTION_HISTORY_GET_TRANSACTION_HISTORY,
      hasSucceeded: isAccepted,
    },
  );
  if (body && !isAccepted(body)) return 'refused';
  if (!Array.isArray(body?.txnList)) return 'lost';
  const entries = recordsIn(body.txnList);
  return entries.length > 0 ? entries : 'none';
}

export async function hasSweepAccount(): Promise<boolean> {
  const {body} = await getDoriBalance(FCont.CA_TRANSACTION_HISTORY_GET_RESPONSE_FROM_DORI_BALANCE_API);
  return isDone(body);
}

export async function getDoriTransactionList({from, to}: Range): Promise<StatementReply> {
  const {body} = await caHttpClient.post<SweepBody>(
    URL.SWEEP_OUT_TRANS_HISTORY,
    {fromDate: format(from, Cont._DD_MM_YYYY), toDate: format(to, Cont._DD_MM_YYYY)},
    {
      events: FCont.CA_TRANSACTION_HISTORY_GET_DORI_BALANCE_LIST,
      hasSucceeded: reply => !!reply.meta && !isRefused(reply),
    },
  );
  if (!body?.meta) return 'lost';
  if (isRefused(body)) return body.meta.code === Err.VTM_SW_000 ? 'none' : 'refused';
  return recordsIn(body.data?.accountStatementDetails?.accountStatement);
}
