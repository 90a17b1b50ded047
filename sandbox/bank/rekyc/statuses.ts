// The status of submitted applications.
import {format} from 'date-fns/format';
import {subDays} from 'date-fns/subDays';

/** A number for which no lookup finds anything. */
export const WITHOUT_DATA = '9000000709';

/**
 * The two pending stages show both ways in which a time can be absent, an empty string and null,
 * so a reader of this reply has to cope with either.
 */
export const distributorStatus = {
  name: 'Meena Agarwal',
  submittedDateTime: '2026-01-12T10:05:00',
  applicationStatus: 'Under review',
  appType: 'DIST_ONB',
  panAadhaarNameMatch: {status: 'Approved', timeStamp: '2026-01-12T10:06:00'},
  officePhotoVerification: {status: 'Rejected', timeStamp: '2026-01-13T15:40:00'},
  documentVerification: {status: 'Approved', timeStamp: '2026-01-13T16:10:00'},
  securityDepositVerification: {status: 'Pending', timeStamp: ''},
  finalOnboarding: {status: 'Pending', timeStamp: null},
};

/**
 * Only the name of the third stage varies. That stage is still pending and so has a null dateTime,
 * while the two before it are settled.
 */
export const renewalStatus = (lastStage: string) => ({
  name: 'Ramesh Gupta',
  onboardingDate: '12/01/2026',
  onboardingTime: '10:05 am',
  state: [
    {key: 'Request submitted', status: 'Completed', dateTime: '12/01/2026 10:05 am'},
    {key: 'Shop photo verification', status: 'Approved', dateTime: '13/01/2026 03:40 pm'},
    {key: lastStage, status: 'Pending', dateTime: null},
  ],
});

/**
 * The photo and final stages are passed as objects because they may bring a discripton along with
 * their status; the sign-up has a status alone. The Aadhaar stage is completed in every case.
 */
const stagesOf = (photo: object, final: object, signUp: string) => [
  {key: 'Aadhaar verification', status: 'Completed'},
  {key: 'Shop photo verification', ...photo},
  {key: 'Final Onboarding', ...final},
  {key: 'Retailer Signup', status: signUp},
];

const onboarded = stagesOf({status: 'Approved'}, {status: 'Completed'}, 'ACTIVE');
const waiting = stagesOf({status: 'Pending'}, {status: 'Pending'}, 'Pending');
/**
 * A failure has two spellings here, REJECT for the photo and Failed for the final stage, and the
 * sign-up stays Pending after it.
 */
const failed = stagesOf(
  {status: 'REJECT', discripton: 'Only one wall of the shop can be seen in the photo.'},
  {
    status: 'Failed',
    discripton:
      'The shop photo was rejected and no new one was uploaded within seven days. Please visit the shop and begin a new application.',
  },
  'Pending',
);

/**
 * The third item is the age in days: 0 is onboarded today, and 70 falls outside a search over the
 * last month. The const assertion keeps each row a tuple, so the map below gets a number for the
 * age and not a mixed type.
 */
const applications = [
  ['9000000711', 'Sunita Devi', 0, waiting],
  ['9000000712', 'Imran Qureshi', 2, onboarded],
  ['9000000713', 'Lakshmi Narayana Subramanian Venkataraman', 6, failed],
  ['9000000714', 'हरप्रीत कौर', 15, onboarded],
  ['9000000715', 'Joseph Mathew', 28, onboarded],
  ['9000000716', 'Anil Yadav', 70, onboarded],
] as const;

/**
 * The dates have the form dd-MM-yyyy, like onboardingDate. A retailerNumber that isn't empty
 * decides alone, and the dates are then ignored.
 */
interface Search {
  fromDate: string;
  toDate: string;
  retailerNumber: string;
}

/**
 * Turns 05-02-2026 into 20260205, so that comparing text compares dates. This needs days and
 * months of two digits. The search includes both of its end days.
 */
const sortable = (day: string) => day.split('-').reverse().join('');

/** The retailers whom the agent has onboarded. Their dates are counted back from today. */
export const onboardedRetailers = ({fromDate, toDate, retailerNumber}: Search) =>
  applications
    .map(([msisdn, name, daysAgo, state]) => ({
      msisdn,
      name,
      onboardingDate: format(subDays(new Date(), daysAgo), 'dd-MM-yyyy'),
      onboardingTime: '11:20 am',
      state,
    }))
    .filter(({msisdn, onboardingDate: day}) =>
      retailerNumber
        ? msisdn === retailerNumber
        : sortable(fromDate) <= sortable(day) && sortable(day) <= sortable(toDate),
    );
