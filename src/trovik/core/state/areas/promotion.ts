// The registration as a field sales executive (FSE).
import {key} from '../key';

/** One of the server's checks. Without a status it hasn't been made yet. */
export interface FseCheck {
  status?: string | null;
  message?: string;
}

/** The applicant's data from the earlier sign-up as a promoter. */
export interface FseApplicant {
  firstName?: string;
  middleName?: string;
  lastName?: string;
  /** A PNG picture in Base64. */
  photo?: string;
  permAddr1?: string;
  permAddr2?: string;
  permAddr3?: string;
  permAddr4?: string;
  permDistrict?: string;
  permState?: string;
  permPosCode?: string;
}

/** How far the agent's registration has come. */
export interface FseAppState {
  appState?: string;
  dedupeConsumerResponses?: {FSE_DEDUPE_MOB_AADHAAR?: FseCheck | null} | null;
  pincodeParentValidationResponse?: (FseCheck & {statusCode?: string; distributorShopName?: string}) | null;
  oldAppIdResponse?: FseApplicant | null;
  cbscspSaveResponse?: FseCheck | null;
  finalSubmitStatusResponse?: FseCheck | null;
}

export interface FseProfile {
  dob?: string;
  gender?: string;
  /** The distributor's number. */
  parentNo?: string;
}

export interface FseCircle {
  city?: string;
  state?: string;
}

export const promotion = {
  fseProfileDetails: key('saveFseProfileDetails', 'SAVE_FSE_PROFILE_DETAILS', null as FseProfile | null),
  fatherName: key('saveFatherName', 'FATHER_NAME', ''),
  selectedLanguage: key('saveSelectedLanguage', 'SELECTED_LANGUAGE', ''),
  selectedLanguageId: key('saveSelectedLanguageId', 'SELECTED_LANGUAGE_ID', ''),
  distributorOfficeAddress: key('saveDistributorOfficeAddress', 'DISTRIBUTOR_OFFICE_ADDRESS', ''),
  distributorOfficeLandmark: key('saveDistributorOfficeLandmark', 'DISTRIBUTOR_OFFICE_LANDMARK', ''),
  distributorOfficeDistrict: key('saveDistributorOfficeDistrict', 'DISTRIBUTOR_OFFICE_DISTRICT', ''),
  fseAppId: key('saveFseAppId', 'FSE_APP_ID', ''),
  saveFseAadhar: key('saveFseAadhar', 'SAVE_FSE_AADHAR', ''),
  saveFseOnbDetails: key('saveFseOnbDetails', 'SAVE_FSE_ONB_DETAILS', null as FseAppState | null),
  saveFseCircleDetails: key('saveFseCircleDetails', 'SAVE_FSE_CIRCLE_DETAILS', null as FseCircle | null),
};
