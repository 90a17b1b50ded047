// Applicants whose case plays from the review on.
import type {Applicant} from './applicant';

export const closingApplicants: Record<string, Applicant | undefined> = {};
