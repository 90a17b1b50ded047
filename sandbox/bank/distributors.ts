// The distributors whom the bank knows, and how far their applications are in a session.
import type {DocStoreRecord} from '@/trovik/onboarding/distributor/documents/DocStoreRecord';
import {reviewedDocuments} from './distributorDocuments';
import {DISTRIBUTORS} from './numbers';
import {portrait} from './samplePictures';
import {remember, type Session} from './session';

/** The steps in their order, as the state reply names them. */
export const STEP_FIELDS = [
  'poipoaState',
  'kuaState',
  'profileState',
  'nomineeState',
  'officeState',
  'settlemState',
  'securityState',
  'docUploadState',
  'summaryState',
  'fatcaState',
  'distAuaState',
  'dueDiligState',
  'trovikAuaState',
] as const;

/**
 * Taken from the list, so a step added there is known here at once. The presets below cut that
 * list by position, so a step put in the middle also changes what each of them counts as done.
 */
export type StepField = (typeof STEP_FIELDS)[number];

/**
 * One distributor's application as a session keeps it. The optional data is absent until its step
 * has been saved or a preset supplies it.
 */
export interface Application {
  appType: 'DIST' | 'DIST_REKYC';
  /**
   * In the presets this is an unbroken run from the first step, and the step after it is next:
   * with two done, poipoaState and kuaState, the profile follows.
   */
  done: StepField[];
  /** The results of the checks that don't simply pass. */
  verdicts?: {poipoa?: object; kua?: object};
  /** How often the app has asked for the result of the running check. */
  enquiries: number;
  /**
   * Never absent: a new application starts with the identity, and the later presets add what the
   * profile step saves.
   */
  profileData: object;
  nomineeData?: object;
  distOfficeData?: object;
  /**
   * A reason means that the photos were rejected. The preset with a reason also leaves officeState
   * out of done, so that the step is open again.
   */
  officePhotos?: {docId: string; reason?: string};
  settlementAccountData?: object;
  securityDepositData?: object;
  /**
   * Works like officePhotos: the preset with a reason has only six steps done, which opens
   * securityState again.
   */
  depositProof?: {docId: string; reason?: string};
  /**
   * Starts as an empty list, so it can be read without a check.
   */
  documents: DocStoreRecord[];
  /** Steps that are done and can't be edited. */
  locked?: StepField[];
  /** Steps whose first attempt is refused. */
  refusesOnce?: StepField[];
}

/**
 * The start of each new profile, and the base of the one in upToOffice. The email address and the
 * second number are null until the profile step; upToOffice sets them after its spread, which is
 * why they win there.
 */
const identity = {
  name: 'Meena Agarwal',
  dateOfBirth: '1984-03-21',
  gender: 'F',
  careOf: 'Suresh Agarwal',
  legalEntity: 'Sole Proprietorship',
  permanentAddress: '48, Model Town, Second Floor, Near Central Park, New Delhi, Delhi 110009',
  photo: portrait,
  emailId: null,
  alternateMobNumber: null,
};

/** Everything that the steps up to the office save. */
export const upToOffice = {
  done: STEP_FIELDS.slice(0, 5),
  profileData: {
    ...identity,
    emailId: 'meena@agarwal.example',
    emailVerify: true,
    alternateMobNumber: '9000000299',
    verifyAlterMobNumber: true,
    language: 'Hindi',
    natureOfBusiness: 'Telecom distribution',
    sourceOfIncome: 'Business',
    educationQualification: 'Graduate',
  },
  nomineeData: {
    nomineeName: 'Rohit Agarwal',
    dob: '09-11-1980',
    nomineeRel: 'Spouse',
    guardianName: null,
    guardianDob: null,
    nomineeAddr1: '48, Shanti Niwas',
    nomineeAddr2: 'Model Town Road',
    nomineeAddr3: 'Central Park',
    nomineeDistrict: 'North Delhi',
    nomineePCode: '110009',
    nomineeCity: 'New Delhi',
    nomineeState: 'Delhi',
  },
  distOfficeData: {
    officeName: 'Agarwal Telecom Distributors',
    officeDisplayName: 'Agarwal Telecom',
    officeAddress1: 'Shop 7, Janpath Market',
    officeAddress2: 'Connaught Place',
    landMark: 'Opposite the post office',
    district: 'New Delhi',
    pincode: '110001',
    city: 'New Delhi',
    state: 'Delhi',
  },
  officePhotos: {docId: 'document-1'},
} satisfies Partial<Application>;

/**
 * Adds the account, the deposit and the documents to upToOffice. Its own done replaces the shorter
 * one and ends with docUploadState, so the summary is next. Only the first two reviewed documents
 * are taken, as a rejected one would belong to an earlier stage.
 */
const upToDocuments = {
  ...upToOffice,
  done: STEP_FIELDS.slice(0, 8),
  settlementAccountData: {
    accountType: 'Current',
    accountName: 'Agarwal Telecom Distributors',
    accountNumber: 50100234567891,
    reEnterAccountNumber: 50100234567891,
    ifsCode: 'NRMV0001201',
  },
  securityDepositData: {
    securityType: 'Non-Mobility',
    amount: 10000,
    senderName: 'Meena Agarwal',
    txnId: 'UTR260305114477',
    paymentMode: 'NEFT',
    waiverReason: null,
  },
  depositProof: {docId: 'document-2'},
  documents: reviewedDocuments.slice(0, 2),
} satisfies Partial<Application>;

/**
 * The name of the check becomes a key: failed('panVerification', text) gives the status FAILED
 * both for the whole and under panVerification, where the message is.
 */
const failed = (check: string, message: string) => ({status: 'FAILED', [check]: {status: 'FAILED', message}});
/**
 * The status is SUCCESS although a question is open, so a reader must look at the popup key as
 * well. True there lets the distributor continue or cancel; false leaves only the cancellation.
 */
const asks = (key: string, mayGoOn: boolean, popupMessage: string) => ({
  status: 'SUCCESS',
  [key]: mayGoOn,
  popupMessage,
});
/**
 * Makes Aadhaar the next step, so that the kua verdicts are met without passing the PAN check
 * first.
 */
const poiDone = {done: STEP_FIELDS.slice(0, 1)};

/** By mobile number. Any other number is a new distributor's. */
export const distributors: Record<string, [about: string, application: Partial<Application>]> = {
  [DISTRIBUTORS.new]: ['a new distributor; each check is pending once, then passes', {}],
  [DISTRIBUTORS.inRekyc]: ['a re-KYC', {appType: 'DIST_REKYC'}],
  [DISTRIBUTORS.atProfile]: ['half-way: the profile is next', {done: STEP_FIELDS.slice(0, 2)}],
  [DISTRIBUTORS.withRejectedOfficePhotos]: [
    'the office photos were rejected',
    {
      ...upToOffice,
      done: STEP_FIELDS.slice(0, 4),
      officePhotos: {
        docId: 'document-1',
        reason: 'The name of the firm cannot be read in any of the photos.',
      },
    },
  ],
  [DISTRIBUTORS.withFailedPan]: [
    'the PAN check fails',
    {verdicts: {poipoa: failed('panVerification', 'The name does not match the PAN.')}},
  ],
  [DISTRIBUTORS.withFailedGst]: [
    'the GST check fails',
    {verdicts: {poipoa: failed('gstVerification', 'This GST number does not belong to the PAN.')}},
  ],
  [DISTRIBUTORS.askedAboutPan]: [
    'the PAN check asks: continue or cancel',
    {
      verdicts: {
        poipoa: asks(
          'panpopup',
          true,
          'This PAN belongs to a retailer of the bank. Continue as a distributor?',
        ),
      },
    },
  ],
  [DISTRIBUTORS.refusedForGst]: [
    'the GST check leaves only the cancellation',
    {verdicts: {poipoa: asks('gstpopup', false, 'Another distributor is registered with this GST number.')}},
  ],
  [DISTRIBUTORS.withPendingPan]: [
    'the PAN check stays pending',
    {
      verdicts: {
        poipoa: {
          status: 'PENDING',
          panVerification: {status: 'PENDING', message: 'The PAN service is slow. Please try again.'},
        },
      },
    },
  ],
  [DISTRIBUTORS.withFailedAadhaar]: [
    'Aadhaar is next, and its check fails',
    {
      ...poiDone,
      verdicts: {kua: failed('aadhaarVerification', 'The name on the Aadhaar does not match the PAN.')},
    },
  ],
  [DISTRIBUTORS.askedAboutAadhaar]: [
    'Aadhaar is next, and its check asks: continue or cancel',
    {
      ...poiDone,
      verdicts: {
        kua: asks(
          'aadhaarpopup',
          true,
          'This Aadhaar belongs to a retailer of the bank. Continue as a distributor?',
        ),
      },
    },
  ],
  [DISTRIBUTORS.afterOffice]: ['complete up to the office', upToOffice],
  [DISTRIBUTORS.inRekycAfterOffice]: [
    'a re-KYC, complete up to the office',
    {...upToOffice, appType: 'DIST_REKYC'},
  ],
  [DISTRIBUTORS.withRejectedDocuments]: [
    'the deposit proof was rejected; documents are approved, pending and rejected',
    {
      ...upToDocuments,
      done: STEP_FIELDS.slice(0, 6),
      depositProof: {docId: 'document-2', reason: 'The reference number cannot be read.'},
      documents: reviewedDocuments,
    },
  ],
  [DISTRIBUTORS.refusedOnceAtEachStep]: [
    'the summary is next, with a locked nominee; review, declarations and fingerprints are each refused once',
    {...upToDocuments, locked: ['nomineeState'], refusesOnce: STEP_FIELDS.slice(8)},
  ],
  [DISTRIBUTORS.atFatca]: [
    'reviewed: the FATCA declaration is next',
    {...upToDocuments, done: STEP_FIELDS.slice(0, 9)},
  ],
};

/**
 * The record starts empty and is filled by applicationOf on first use. A function makes it, so
 * that sessions don't share one object.
 */
export const applicationsOf = remember('distributors', (): Record<string, Application | undefined> => ({}));

/**
 * Finds the application or creates it at the first call. The id is DST and the mobile number, as
 * openedApplication makes it; without the prefix the number leads to the preset. An unknown number
 * has no preset, so only the defaults remain: type DIST and no step done. The preset is spread
 * last to replace them. This copy is shallow, so lists and objects inside it are still those of
 * the table above: give a field a new value and don't change the old one in place.
 */
export function applicationOf(appId: string, session: Session): Application {
  const applications = applicationsOf(session);
  const [, known] = distributors[appId.replace('DST', '')] ?? [];
  applications[appId] ??= {
    appType: 'DIST',
    done: [],
    enquiries: 0,
    profileData: identity,
    documents: [],
    ...known,
  };
  // The stored object itself and not a copy, so what a caller sets on it is there at the next call
  // in the same session.
  return applications[appId];
}

/** What the app stores when the OTP of this number is accepted. */
export const openedApplication = (customerId: string) => ({
  customerId,
  appId: `DST${customerId}`,
  appType: distributors[customerId]?.[1].appType ?? 'DIST',
  authToken: `distributor-${customerId}`,
});
