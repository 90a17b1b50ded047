// A transfer and the one enquiry after it. The holder is told of a failure only if the bank has said so, or if nothing
// can have reached the bank. After a wrong "failed" the holder would pay twice.
import {isConnected} from '@/device/network';
import {withLimit} from '@/host/askHost';
import {settings} from '@/settings';
import {Cont} from '../constants/Cont';
import {Err} from '../constants/Err';
import {FCont} from '../constants/FCont';
import {URL} from '../constants/URL';
import {type PasscodeRefusal, refusalOfPayees} from '../passcode/passcodeRefusals';
import {caHttpClient, type Outcome} from '../requests/caHttpClient';
import {newReference} from '../requests/randomIds';
import {byCode, type CaServiceResponse, isDone, isRefused} from '../requests/replies';
import type {Payee, PaymentStatus, TransferResult} from '../routeTypes';
import type {Figure} from '../state/customerProfile';
import {inThisOpening} from '../state/opening';
import {storedCustomerId} from '../state/store';
import {nameOf} from './payee';

/** Exactly one of the three is set. */
interface TransferEnd {
  refusal?: PasscodeRefusal;
  /** No money has moved; this message says why. */
  fault?: string;
  receipt?: TransferResult;
}

type TransferReply = CaServiceResponse<{transactionId?: string}>;
type EnquiryReply = CaServiceResponse<{errorCode?: Figure; amount?: Figure; referenceNo?: string}>;

const SERVICE_ID = 1;

const refusals = {[Err.P2B113]: Cont.account_not_valid, [Err.P2B114]: Cont.NOT_sufficient_balance};

export async function sendMoney(payee: Payee, amount: string, mpin: string): Promise<TransferEnd> {
  const requestId = newReference(settings.codes.transferIdPrefix);
  const outcome = await postTransfer(requestId, payee, amount, mpin);
  if (neverReachedService(outcome)) return {fault: Cont.Something_went_wrong};

  const {body} = outcome;
  const refusal = refusalOfPayees(body);
  if (refusal) return {refusal};
  if (isRefused(body) && body?.meta?.code !== Err.P2B112) {
    return {fault: byCode(refusals, body) ?? Cont.sendMoneyErrMsg};
  }
  const id = (isDone(body) && body?.data?.transactionId) || requestId;
  return {receipt: await enquireTransaction(id, amount)};
}

/** True if the transfer was not sent, if the session had expired, or if a gateway stopped it before the service. */
const neverReachedService = (outcome: Outcome<TransferReply>) =>
  outcome.end === 'answered'
    ? !outcome.body.meta && outcome.status >= 400 && outcome.status <= 404
    : outcome.end !== 'lost';

/** A request that fails offline looks like one whose reply was lost. So the phone is asked first if it is online. */
const mayBeOnline = () =>
  inThisOpening(withLimit(isConnected(), settings.limits.hostCall, undefined).catch(() => true));

async function postTransfer(
  requestId: string,
  payee: Payee,
  amount: string,
  mpin: string,
): Promise<Outcome<TransferReply>> {
  const customerId = storedCustomerId();
  if (!customerId || !(await mayBeOnline())) return {end: 'unsent'};

  const {isWithinBank, accountNo, ifscCode} = payee;
  const transactionType = isWithinBank ? Cont.P2P : Cont.IMPS;
  const name = nameOf(payee);
  const mobileNo = payee.mobileNo ?? '';
  const beneficiaryId = payee.beneficiaryId ?? null;
  return caHttpClient.post<TransferReply>(
    URL.SEND_MONEY,
    {
      accessChannel: Cont.MAPP,
      amount,
      beneficiaryMobileNumber: mobileNo,
      beneficiaryName: name,
      customerId,
      mpin,
      serviceId: SERVICE_ID,
      transactionType,
      ...(!isWithinBank && {beneficiaryAccountNumber: accountNo, beneficiaryIfsc: ifscCode}),
      beneficiaryId,
    },
    {
      headers: {'x-request-id': requestId},
      hash: [
        ...[requestId, transactionType, Cont.MAPP, SERVICE_ID, customerId, amount],
        ...[beneficiaryId, name, mobileNo],
        ...(isWithinBank ? [null, null] : [ifscCode, accountNo]),
        mpin,
      ],
      events: FCont.CA_ENTER_AMOUNT_SEND_MONEY,
    },
  );
}

const statuses = new Map<string, PaymentStatus>([
  ['0', 'success'],
  ['2', 'pending'],
]);

async function enquireTransaction(id: string, typedAmount: string): Promise<TransferResult> {
  const {enquiryRequestId} = settings.codes;
  const {body} = await caHttpClient.get<EnquiryReply>(
    URL.TRANS_ENQ + encodeURIComponent(id) + URL.TRANS_ENQ_REL_PATH,
    {
      headers: {'x-request-id': enquiryRequestId},
      hash: [enquiryRequestId, SERVICE_ID],
      events: FCont.CA_TRANSACTION_DETAILS_ENQUIRE_TRANSACTION,
    },
  );
  const {errorCode, amount, referenceNo} = (isDone(body) && body?.data) || {};
  const code = String(errorCode ?? '');
  // An enquiry that has failed says nothing about the transfer.
  if (!code) return {status: 'pending', amount: typedAmount, transactionId: id};
  return {
    status: statuses.get(code) ?? 'failure',
    amount: amount ?? typedAmount,
    transactionId: referenceNo ?? id,
  };
}
