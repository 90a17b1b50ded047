import {track} from '@/shared/track';
import type {BusinessProfile, CorrAddressBody} from '@/trovik/core/state/areas/currentAccountDetails';
import {store} from '@/trovik/core/state/store';
import {maskedAadhaar} from '../common/masks';
import {apiCall} from '../common/service/apiCall';
import {getAadhaarVault} from '../common/service/getAadhaarVault';
import {FCont} from '../common/tables/FCont';
import {URL} from '../common/tables/URL';

export interface ProfileRecord {
  gender?: string;
  dateOfBirth?: string;
  registeredAddress?: Partial<CorrAddressBody> | null;
  corrAddress?: Partial<CorrAddressBody> | null;
  fatherOrHusbandName?: string;
  maritalStatus?: string;
  educationLevel?: string;
}

type PersonField = 'Name' | 'Relationship' | 'Dob' | 'Address1' | 'City' | 'State' | 'Zip';

/** Nominee and guardian have the same fields, each with its own prefix: `nomineeName`, `guardianName`. */
export type PersonRecord<Role extends string> = Partial<Record<`${Role}${PersonField}`, string>>;

/** What the bank has saved of the application. A part that wasn't read is missing. */
export interface Application {
  business?: Partial<BusinessProfile>;
  profile?: ProfileRecord;
  /** Only the masked number leaves the request. It is missing if the vault has refused. */
  aadhaar?: {masked?: string};
  nominee?: PersonRecord<'nominee'>;
  guardian?: PersonRecord<'guardian'>;
}

/** Returns undefined if no reply came. `endEvent` comes only with an accepted reply. */
type Read = () => Promise<{part: Application; endEvent?: string} | undefined>;

const readOf =
  (name: keyof Application, path: string, start: string, endEvent: string): Read =>
  async () => {
    const {caLogin, caCustomerId} = store.getState();
    const reply = await apiCall<object>({
      method: 'GET',
      path,
      headers: {
        mobileNumber: caLogin?.encryptedMobile,
        'Content-Type': 'application/json',
        customerId: caCustomerId,
      },
      start,
    });
    if (reply.end === 'accepted') return {part: {[name]: reply.data ?? {}}, endEvent};
    return reply.end === 'refused' ? {part: {}} : undefined;
  };

const readAadhaar: Read = async () => {
  const {end, uid} = await getAadhaarVault({start: FCont.CA_REVIEW_SCREEN_GET_AADHAAR_VAULT_START});
  if (!uid) return end === 'refused' ? {part: {aadhaar: {}}} : undefined;
  return {
    part: {aadhaar: {masked: maskedAadhaar(uid)}},
    endEvent: FCont.CA_REVIEW_SCREEN_GET_AADHAAR_VAULT_END,
  };
};

const reads: Read[] = [
  readOf(
    'business',
    URL.BUSINESS_PROFILE,
    FCont.CA_REVIEW_SCREEN_CALL_BUSINESS_PROFILE_START,
    FCont.CA_REVIEW_SCREEN_CALL_BUSINESS_PROFILE_END,
  ),
  readOf(
    'profile',
    URL.BASIC_DETAILS,
    FCont.CA_REVIEW_SCREEN_CALL_BASIC_DETAILS_START,
    FCont.CA_REVIEW_SCREEN_CALL_BASIC_DETAILS_END,
  ),
  readAadhaar,
  readOf(
    'nominee',
    URL.NOMINEE_DETAILS,
    FCont.CA_REVIEW_SCREEN_CALL_NOMINEE_START,
    FCont.CA_REVIEW_SCREEN_CALL_NOMINEE_END,
  ),
  readOf(
    'guardian',
    URL.GUARDIAN_DETAILS,
    FCont.CA_REVIEW_SCREEN_CALL_GUARDIAN_START,
    FCont.CA_REVIEW_SCREEN_CALL_GUARDIAN_END,
  ),
];

/**
 * Reads one part after the other. A refused part is missing; after a missing reply, all that follow are missing too.
 */
export async function readApplication(signal: AbortSignal): Promise<Application> {
  const application: Application = {};
  const endEvents: string[] = [];
  for (const read of reads) {
    const answer = signal.aborted ? undefined : await read();
    if (!answer) break;
    Object.assign(application, answer.part);
    if (answer.endEvent) endEvents.push(answer.endEvent);
  }
  // The analytics expect the end events in reverse order: each read encloses those that follow it.
  for (const event of endEvents.reverse()) track(event);
  return application;
}
