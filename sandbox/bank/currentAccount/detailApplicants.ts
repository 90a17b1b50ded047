// Applicants whose case plays between the e-KYC and the review.
import type {Applicant} from './applicant';

export const detailApplicants: Record<string, Applicant | undefined> = {};
