import {asText, recordsIn} from '@/shared/asSent';
import type {Saved} from '@/trovik/onboarding/common/form/form';
import {fetchNeeded, isAccepted, runRequest} from '@/trovik/onboarding/common/service/runRequest';
import {forRetailer, rekycRequests, shopEditRequests} from '../requestTables';
import type {blankDetails} from '../shop/shopFields';

type Texts<Name extends string> = Partial<Record<Name, string | null>>;

export type RetailerProfile = Texts<
  | 'fullName'
  | 'fatherName'
  | 'dob'
  | 'gender'
  | 'emailId'
  | 'panNumber'
  | 'gstNumber'
  | 'language'
  | 'education'
  | 'shopTenure'
  | 'agrIncome'
  | 'nonAgrIncome'
  /** A PNG picture in Base64. */
  | 'photo'
>;

/** In the summary, the nature of business is a text instead of an id. */
export type ReviewedShop = Saved<typeof blankDetails> & Texts<'natureOfBusiness'>;

interface RekycSummaryData {
  legalEntity?: string | null;
  profileDetails?: RetailerProfile | null;
  shopDetails?: ReviewedShop | null;
  documentDetails?: {documents?: Texts<'docType' | 'docNumber' | 'docUrl'>[] | null} | null;
}

export async function getSummaryDetails(signal: AbortSignal) {
  const outcome = await runRequest<RekycSummaryData>(forRetailer(rekycRequests.getSummaryDetails, {signal}));
  if (outcome.end !== 'accepted' || !outcome.value) return null;
  const {documentDetails, ...sections} = outcome.value;
  return {
    ...sections,
    documents:
      documentDetails?.documents &&
      recordsIn(documentDetails.documents).map(({docType, docNumber, docUrl}) => ({
        title: docType,
        state: docNumber,
        fileName: docUrl,
      })),
  };
}

export const submitReview = () => isAccepted(forRetailer(rekycRequests.submitReview));

/** For a shop update, only the retailer's name is read. */
export const getShopDetails = (signal: AbortSignal) =>
  fetchNeeded(forRetailer(shopEditRequests.getShopDetails, {signal}), ({actorName}: Texts<'actorName'>) => ({
    actorName: actorName === undefined ? undefined : asText(actorName),
  }));
