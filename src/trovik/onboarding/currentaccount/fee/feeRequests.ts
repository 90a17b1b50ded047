import {reportActivity} from '../common/application/reportActivity';
import {apiCall, type RequestEvents} from '../common/service/apiCall';
import {applicant} from '../common/service/applicant';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

export interface CaFeeQrRecord {
  qrString: string;
  planType?: string;
  planAmount?: string;
  isVpaNameMatchRequiredForIndividual?: boolean;
  isTurnoverAboveThreshold?: boolean;
}

interface CaFeeEnquiryRecord {
  txnStatus?: string;
}

/** The fee services identify a customer by the mobile number. */
export const feeHeaders = () => ({customerId: applicant().mobileNumber});

/** "exhausted": the bank gives this customer no further QR code. */
export async function getQRString(
  isBeforeAccount: boolean,
): Promise<CaFeeQrRecord | 'refused' | 'exhausted' | 'lost'> {
  const reply = await apiCall<CaFeeQrRecord>({
    method: 'POST',
    path: URL.GET_QR_STRING,
    body: {},
    headers: {...feeHeaders(), chargebeforeacccreation: String(isBeforeAccount)},
    start: FCont.CA_CHARGES_SCREEN_GET_QR_STRING_START,
    returned: FCont.CA_CHARGES_SCREEN_GET_QR_STRING_END,
  });
  if (reply.end === 'lost') return 'lost';

  const {meta, data} = reply;
  if (reply.end === 'accepted' && typeof data?.qrString === 'string' && data.qrString) return data;
  return meta?.status === 1 && meta.code === Cont.QR_ATTEMPT_EXHAUSTED ? 'exhausted' : 'refused';
}

/** "open": the bank hasn't seen the payment yet. "unanswered": the bank hasn't answered. */
type FeeAnswer = 'received' | 'refused' | 'refusedForTurnover' | 'open' | 'unanswered';

export const isConclusive = (answer: FeeAnswer) => answer !== 'open' && answer !== 'unanswered';

const refusals: Partial<Record<string, FeeAnswer>> = {
  [Err.E_ONB_409]: 'refused',
  [Err.E_MER_025]: 'refused',
  [Err.E_ONB_418]: 'refusedForTurnover',
};

export const enquiryEvents = {
  besideQrCode: {
    start: FCont.CA_CHARGES_SCREEN_GET_TRANSACTION_ENQUIRY_START,
    returned: FCont.CA_CHARGES_SCREEN_GET_TRANSACTION_ENQUIRY_END,
  },
  afterQrCode: {
    start: FCont.CA_PAYMENT_SCREEN_GET_TRANSACTION_ENQUIRY_START,
    returned: FCont.CA_PAYMENT_SCREEN_GET_TRANSACTION_ENQUIRY_END,
  },
};

export async function getTransactionEnquiry(events: RequestEvents, limit?: number): Promise<FeeAnswer> {
  const reply = await apiCall<CaFeeEnquiryRecord>({
    method: 'GET',
    path: URL.GET_TRAN_ENQUIRY_STATUS,
    headers: feeHeaders(),
    limit,
    ...events,
  });
  const {meta, data} = reply;
  // Either no reply came, or it is a gateway's error page, not an answer of the bank.
  if (!meta) return 'unanswered';
  if (reply.end === 'accepted' && data?.txnStatus === Cont.SUCCESS) return 'received';
  return (meta.status === 1 && refusals[String(meta.code)]) || 'open';
}

/** Tells the bank that the enquiries have run out. */
export const retryTansEnquiryState = () =>
  reportActivity(Cont.Retry_Trans_Enq_Failed_Status, applicant().mobileNumber, {
    path: URL.UPDATE_APP_STATE_AFTER_AUA,
    start: FCont.CA_PAYMENT_SCREEN_RETRY_TRANS_ENQ_STATE_START,
    success: FCont.CA_PAYMENT_SCREEN_RETRY_TRANS_ENQ_STATE_END,
  });
