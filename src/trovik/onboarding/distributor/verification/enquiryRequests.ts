// After PAN, GST number or Aadhaar have been saved, the bank checks them. An enquiry asks how far these checks are.

import {runQuietly} from '@/trovik/onboarding/common/service/runRequest';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentApplication, customerHeader} from '../application';

export type EnquiryType = 'poipoa' | 'kua';

type CheckRecord = {status?: string; message?: string} | null;

export interface Checks {
  status?: string;
  aadhaarVerification?: CheckRecord;
  panVerification?: CheckRecord;
  gstVerification?: CheckRecord;
  /** One of these three is there if the bank asks whether the application may continue in spite of a problem. */
  panpopup?: unknown;
  gstpopup?: unknown;
  aadhaarpopup?: unknown;
  popupMessage?: string;
}

export type Enquiry =
  | {end: 'pending' | 'finished'; checks: Checks}
  /** The message of the check that failed. Missing if the bank doesn't say which one. */
  | {end: 'failed'; message?: string}
  /** "unusable": an answer without the state of the checks. "lost": no answer. */
  | {end: 'unusable' | 'lost'; message: string};

function failureOf(type: EnquiryType, {aadhaarVerification, panVerification, gstVerification}: Checks) {
  const failed =
    (type === 'kua' && aadhaarVerification) ||
    [panVerification, gstVerification].find(check => check?.status === OnboardingConst.FAILED);
  return failed ? failed.message || OnboardingConst.SOMETHING_WENT_WRONG : undefined;
}

/** Shows no popup, as a dialog may be open. Returns nothing if the session has expired. */
export async function getEnquiryStatus(enquiryType: EnquiryType): Promise<Enquiry | undefined> {
  const {
    end,
    value: checks,
    message,
  } = await runQuietly<Checks>({
    endpoint: 'getAsyncEnquiry',
    headers: customerHeader(),
    body: {appId: currentApplication().appId, enquiryType},
    encrypted: true,
    needsData: true,
  });
  if (checks?.status === OnboardingConst.PENDING) return {end: 'pending', checks};
  if (checks?.status === OnboardingConst.FAILED)
    return {end: 'failed', message: failureOf(enquiryType, checks)};
  if (checks && end === 'accepted') return {end: 'finished', checks};
  return message ? {end: end === 'refused' ? 'unusable' : 'lost', message} : undefined;
}
