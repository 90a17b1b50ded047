/*
 * Sends the requests of the profile step and shapes their replies for the hooks. The two reads
 * reduce a reply to the few values needed, while the two saves hand the whole reply on, since its
 * meta code decides what happens next. For a new customer saveCustomer has to come first, because
 * saveCustomerDetails needs the customerId from its reply.
 */
import {track} from '@/shared/track';
import {isAnswered} from '@/trovik/core/requests/outcome';
import type {KuaDetails, PanDetails} from '@/trovik/core/state/areas/currentAccount';
import type {ProfileAnswers} from '@/trovik/core/state/areas/currentAccountDetails';
import {choicesOf, saveCustomerRecord} from '../common/details/detailRequests';
import {fullNameOf} from '../common/details/fullNameOf';
import {apiCall, type CaReply, type RequestEvents} from '../common/service/apiCall';
import {applicant} from '../common/service/applicant';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';
import {addressLines} from './addressLines';

export interface ProfileLists {
  educationalLevels: string[];
  maritalStatus: string[];
}

/**
 * Gives undefined if the reply wasn't accepted. An accepted reply that lacks a list still gives an
 * object, with choicesOf deciding what stands for the missing list.
 */
export async function getCustomerDetailsDropDownValues(): Promise<ProfileLists | undefined> {
  const reply = await apiCall<Partial<ProfileLists>>({
    method: 'GET',
    path: URL.CUSTOMER_PROFILE_DROPDOWN_VALUES,
    start: FCont.CA_GET_CUSTOMER_DETAILS_DROPDOWN_VALUES_START,
    success: FCont.CA_GET_CUSTOMER_DETAILS_DROPDOWN_VALUES_END,
  });
  if (reply.end !== 'accepted') return undefined;
  return {
    educationalLevels: choicesOf(reply.data?.educationalLevels),
    maritalStatus: choicesOf(reply.data?.maritalStatus),
  };
}

interface MerchantStatus {
  merchantStatus?: string;
  isMerDetailsMisMatched?: string;
}

/**
 * A status is returned only for an accepted reply with data. Without one, isAnswered lets
 * useBasicDetails choose between two failures: Err.FE_199 if there was an answer and Err.FE_200 if
 * not.
 */
export async function getMerchantStatus(): Promise<{status?: MerchantStatus; isAnswered: boolean}> {
  const reply = await apiCall<MerchantStatus>({
    method: 'GET',
    path: URL.MER_DETAILS_URL,
    headers: {mobilenumber: applicant().mobileNumber},
    start: FCont.CA_BASIC_PAGE_GET_MER_CLOSE_FLAG_START,
  });
  if (reply.end !== 'accepted' || !reply.data) return {isAnswered: isAnswered(reply)};
  // Tracked after the test for data, so an accepted but empty reply doesn't count as an end.
  track(FCont.CA_BASIC_PAGE_GET_MER_CLOSE_FLAG_END);
  return {status: reply.data, isAnswered: true};
}

interface SavedCustomer {
  customerId?: string;
  /** The kind of an account that the customer already has. */
  accType?: string;
  existingAccMobNumber?: string;
  /**
   * The readers compare both flags with true, so a missing flag counts as no.
   */
  eligibilityResponse?: {isSbaWithRewardsAssociation?: boolean; isLienAssociated?: boolean};
}

export type CustomerReply = CaReply<SavedCustomer>;

/**
 * The date of birth comes from the PAN details and everything else from the KYC details, the same
 * sources that ProfileFields shows to the customer.
 */
export function saveCustomer(kyc: KuaDetails, {dob}: PanDetails, start?: string): Promise<CustomerReply> {
  const {firstName, lastName, middleName, gender, city, state, pinCode, district, photo} = kyc;
  const data = {
    firstName,
    lastName,
    middleName,
    dateOfBirth: dob,
    gender,
    city,
    state,
    pinCode,
    fullName: fullNameOf(kyc),
    ...addressLines(kyc),
    district,
    photo,
  };
  return saveCustomerRecord({path: URL.SAVE_CUSTOMERS, data, start});
}

export async function saveCustomerDetails(
  customerId: string,
  answers: ProfileAnswers,
  events: RequestEvents = {},
) {
  // Two answers go out under other names: fatherName as fatherOrHusbandName and educationalLevel
  // as educationLevel.
  const {maritalStatus, fatherName, educationalLevel} = answers;
  const reply = await saveCustomerRecord({
    path: URL.SAVE_CUSTOMER,
    customerId,
    data: {maritalStatus, fatherOrHusbandName: fatherName, educationLevel: educationalLevel},
    start: events.start,
  });
  // Both the code and the data are needed. E_8020 without data gives isSaved false and no success
  // event, and the caller still gets the reply to show.
  const isSaved = reply.meta?.code === Err.E_8020 && !!reply.data;
  if (isSaved && events.success) track(events.success);
  return {reply, isSaved};
}
