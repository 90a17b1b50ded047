import {recordsIn} from '@/shared/asSent';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {isAccepted, runRequest} from '@/trovik/onboarding/common/service/runRequest';
import {currentApplication, customerHeader} from '../application';
import type {Deposit} from '../deposit/depositForm';
import type {DocStoreRecord} from '../documents/DocStoreRecord';
import type {Nominee} from '../nominee/nomineeForm';
import type {Office} from '../office/officeForm';
import type {Profile} from '../profile/profileForm';
import type {Account} from '../settlement/settlementForm';

type TaxDetails = Partial<Record<'panNumber' | 'gstNumber' | 'annualTurnover', string | null>>;

export type SummaryProfile = Partial<Profile> & TaxDetails & {fatherName?: string | null};

interface SummaryReply extends TaxDetails {
  profileData: SummaryProfile | null;
  distOfficeData: Saved<Office> | null;
  nominee: Saved<Nominee> | null;
  settlementAccountData: Saved<Account> | null;
  securityDepositData: Saved<Deposit> | null;
  documentData: {documents?: DocStoreRecord[] | null} | null;
}

const toRow = ({docType, docNumber, docAuxiliaryInfo}: DocStoreRecord) => ({
  title: docType,
  state: docNumber,
  fileName: docAuxiliaryInfo?.FILE_DETAILS?.fileURL,
});

/** Returns the sections of the summary, each under the key of its step. */
export async function getSummaryDetails(signal: AbortSignal) {
  const outcome = await runRequest<Partial<SummaryReply>>({
    endpoint: 'getSummaryDetails',
    id: currentApplication().appId,
    headers: customerHeader(),
    signal,
    noReplyText: null,
  });
  if (outcome.end !== 'accepted') return null;
  const data = outcome.value ?? {};
  const {profileData, panNumber, gstNumber, annualTurnover} = data;
  const documents = data.documentData?.documents;
  return {
    profile: profileData && {...profileData, panNumber, gstNumber, annualTurnover},
    office: data.distOfficeData,
    nominee: data.nominee,
    settlement: data.settlementAccountData,
    security: data.securityDepositData,
    document: documents && recordsIn(documents).map(toRow),
  };
}

export const submitReview = () =>
  isAccepted({
    endpoint: 'submitReview',
    id: currentApplication().appId,
    headers: customerHeader(),
    encrypted: true,
    errorStatus: 'no reply',
    noReplyText: null,
  });
