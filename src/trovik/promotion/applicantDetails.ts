// The applicant's details, as the profile and the summary show them.
import type {FseApplicant, FseProfile} from '@/trovik/core/state/areas/promotion';
import {useAppState} from '@/trovik/core/state/store';

const eachWith = (suffix: string, parts: (string | undefined)[]) =>
  parts.map(part => (part ? part + suffix : '')).join('');

const fullName = ({firstName, middleName, lastName}: FseApplicant) =>
  eachWith(' ', [firstName, middleName]) + (lastName ?? '');

function fullAddress(applicant: FseApplicant): string {
  const {permAddr1, permAddr2, permAddr3, permAddr4, permDistrict, permState, permPosCode} = applicant;
  return (
    eachWith(', ', [permAddr1, permAddr2, permAddr3, permAddr4, permDistrict, permState]) +
    (permPosCode ?? '')
  );
}

const genders: Record<string, string | undefined> = {M: 'Male', F: 'Female'};

const genderLabel = (gender?: string) => (gender ? (genders[gender.toUpperCase()] ?? 'Transgender') : '');

export type ApplicantDetails = ReturnType<typeof useApplicantDetails>;

export function useApplicantDetails(profile: FseProfile | null) {
  const applicant = useAppState('saveFseOnbDetails')?.oldAppIdResponse ?? {};
  const lastDigits = useAppState('saveFseAadhar');
  const ownNumber = useAppState('userDetails')?.mobileNo;
  return {
    photo: applicant.photo,
    aadhaar: lastDigits && `XXXXXXXX${lastDigits}`,
    name: fullName(applicant),
    birth: profile?.dob,
    gender: genderLabel(profile?.gender),
    ownNumber,
    distributorNumber: profile?.parentNo,
    address: fullAddress(applicant),
  };
}

/** Each detail with its label. The two cards show them in different orders. */
export const applicantCells = {
  aadhaar: ['Your Aadhaar Number', 'aadhaar'],
  name: ['Full Name', 'name'],
  birth: ['Date of Birth', 'birth'],
  gender: ['Gender', 'gender'],
  ownNumber: ['FSE LAPU', 'ownNumber'],
  distributorNumber: ['DISTRIBUTOR LAPU', 'distributorNumber'],
  address: ['Full address', 'address'],
} satisfies Record<string, [label: string, field: keyof ApplicantDetails]>;

/** The name of the distributor's office, or '' if the distributor's record has none. */
export const useOfficeName = () =>
  useAppState('saveFseOnbDetails')?.pincodeParentValidationResponse?.distributorShopName ?? '';
