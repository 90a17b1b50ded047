import type {promotionRoutes} from '@/trovik/promotion/routes';
import {AGENTS, PROMOTERS} from '../../bank/numbers';
import {checkedApplication} from '../../bank/promoters';
import type {Scenes} from '../scene';

const mobileNo = PROMOTERS.becomingFse;

/** The app after the server has checked a new application. */
const started = {
  mobileNo,
  state: {fseAppId: 'FSE-2041', saveFseAadhar: '7058', saveFseOnbDetails: checkedApplication},
};

/** The app after the profile and the office were filled in. */
export const filledIn = {
  mobileNo,
  state: {
    ...started.state,
    fseProfileDetails: {dob: '15/08/1994', gender: 'F', parentNo: AGENTS.distributor},
    fatherName: 'Suresh Verma',
    selectedLanguage: 'Hindi',
    selectedLanguageId: '002',
    distributorOfficeAddress: 'Shop 7, Janpath Market',
    distributorOfficeLandmark: 'Post office',
    distributorOfficeDistrict: 'Central Delhi',
    saveFseCircleDetails: {city: 'New Delhi', state: 'Delhi'},
  },
};

export const promotion: Scenes<typeof promotionRoutes> = {
  FseProfileDetails: started,
  DistributorOfficeDetails: started,
  FseSummary: filledIn,
  FseAuthentication: filledIn,
  FseOnboardingSuccess: {},
  UpgradeDist: {},
};
