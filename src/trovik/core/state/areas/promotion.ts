// FSE registration.
import {key} from '../key';

export const promotion = {
  fseProfileDetails: key('saveFseProfileDetails', 'SAVE_FSE_PROFILE_DETAILS', '' as unknown),
  fatherName: key('saveFatherName', 'FATHER_NAME', ''),
  selectedLanguage: key('saveSelectedLanguage', 'SELECTED_LANGUAGE', ''),
  selectedLanguageId: key('saveSelectedLanguageId', 'SELECTED_LANGUAGE_ID', ''),
  distributorOfficeAddress: key('saveDistributorOfficeAddress', 'DISTRIBUTOR_OFFICE_ADDRESS', ''),
  distributorOfficeLandmark: key('saveDistributorOfficeLandmark', 'DISTRIBUTOR_OFFICE_LANDMARK', ''),
  distributorOfficeDistrict: key('saveDistributorOfficeDistrict', 'DISTRIBUTOR_OFFICE_DISTRICT', ''),
  fseAppId: key('saveFseAppId', 'FSE_APP_ID', ''),
  saveFseAadhar: key('saveFseAadhar', 'SAVE_FSE_AADHAR', ''),
  saveFseOnbDetails: key('saveFseOnbDetails', 'SAVE_FSE_ONB_DETAILS', '' as unknown),
  saveFseCircleDetails: key(
    'saveFseCircleDetails',
    'SAVE_FSE_CIRCLE_DETAILS',
    null as {city: string; state: string} | null,
  ),
};
