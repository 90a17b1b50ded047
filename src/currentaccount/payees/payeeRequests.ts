// The holder's saved beneficiaries. Without a profile there is no customer id, and nothing is sent.
import {settings} from '@/settings';
import {recordsIn} from '@/shared/asSent';
import type {BankDirectory} from '@/shared/ifsc/bankDirectory';
import {Cont} from '../constants/Cont';
import {FCont} from '../constants/FCont';
import {URL} from '../constants/URL';
import {caHttpClient} from '../requests/caHttpClient';
import {type CaServiceResponse, isDone} from '../requests/replies';
import {storedCustomerId} from '../state/store';
import type {PayeeEntries} from './usePayeeForm';

export interface Beneficiary {
  beneficiaryId?: string;
  beneficiaryName?: string;
  beneficiaryMobileNumber?: string;
  beneficiaryBankName?: string;
  beneficiaryAccountNumber?: string;
  beneficiaryIfsc?: string;
}

export type UseCase = 'P2P' | 'P2B';

export const toUseCase = (isWithinBank: boolean): UseCase => (isWithinBank ? Cont.P2P : Cont.P2B);

const headers = {'x-request-id': settings.codes.beneficiaryRequestId};

const lists = {
  P2P: {path: URL.GET_BENE_LIST_P2P, events: FCont.CA_MANAGE_BENEFICIARY_GET_BENEFICIARY_LIST_P2P},
  P2B: {path: URL.GET_BENE_LIST_P2B, events: FCont.CA_MANAGE_BENEFICIARY_GET_BENEFICIARY_LIST_P2B},
};

/** Undefined if the request has failed. */
export async function getBeneficiaryList(useCase: UseCase): Promise<Beneficiary[] | undefined> {
  const customerId = storedCustomerId();
  if (!customerId) return undefined;
  const {path, events} = lists[useCase];
  const {body} = await caHttpClient.get<CaServiceResponse<Beneficiary[]>>(
    path + encodeURIComponent(customerId),
    {headers, hash: [useCase, customerId], events},
  );
  return isDone(body) ? recordsIn(body?.data) : undefined;
}

export async function deleteBeni(beneficiaryId: string, useCaseId: UseCase, mpin: string) {
  const customerId = storedCustomerId();
  if (!customerId) return undefined;
  const {body} = await caHttpClient.post(
    URL.DEL_BENE,
    {beneficiaryId, customerId, mpin, useCaseId},
    {
      headers,
      hash: [beneficiaryId, customerId, mpin, useCaseId],
      events: FCont.CA_MANAGE_BENEFICIARY_DELETE_BENE,
    },
  );
  return body;
}

export async function addBeneficiary(payee: PayeeEntries, isWithinBank: boolean, mpin: string) {
  const customerId = storedCustomerId();
  if (!customerId) return undefined;
  const {name, mobileNo, accountNo, ifscCode} = payee;
  const useCaseId = toUseCase(isWithinBank);
  const {body} = await caHttpClient.post(
    URL.ADD_BENE,
    {
      ...(!isWithinBank && {beneficiaryAccountNumber: accountNo, beneficiaryIfsc: ifscCode}),
      beneficiaryMobileNumber: mobileNo,
      beneficiaryName: name,
      customerId,
      mpin,
      useCaseId,
    },
    {
      headers,
      hash: [
        ...(isWithinBank ? [null, null] : [accountNo, ifscCode]),
        mobileNo,
        name,
        customerId,
        mpin,
        useCaseId,
      ],
      events: FCont.CA_ADD_BENEFICIARY_WITH_BANK_ADD_BENEFICIARY,
    },
  );
  return body;
}

export const bankDirectory: BankDirectory = {
  get: async path => (await caHttpClient.get(URL.GET_BANK + path, {})).body,
  events: {
    bank: FCont.CA_SEARCH_IFSC_GET_BANK_NAMES,
    state: FCont.CA_SEARCH_IFSC_GET_STATES,
    district: FCont.CA_IFSC_MODAL_DISTRICT_LIST,
    branch: FCont.CA_SEARCH_IFSC_GET_BRANCHES,
  },
};
