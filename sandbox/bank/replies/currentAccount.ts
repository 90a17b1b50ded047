// Onboarding of current accounts: content, login, documents and captures.

import {consentGroup, errorMessageGroup, featurePageGroup} from '../currentAccount/allContents';
import type {Application} from '../currentAccount/applicant';
import {applicants, applicationOf, journeyOf, kuaOf, panOf} from '../currentAccount/applications';
import {verifyBusinessDocument} from '../currentAccount/businessDocuments';
import {type Step, startApplicants} from '../currentAccount/startApplicants';
import {type Cases, isRightOtp, ok, type Replies, type Reply, refuse} from '../reply';
import type {BankRequest} from '../request';
import type {Session} from '../session';
import {refundFee} from './currentAccountLastSteps';

/**
 * Not a right OTP either, but it is refused with 2224, where any other wrong one gets 2223.
 */
const EXPIRED_OTP = '222222';
const REFUSED_PAN = 'AAAAA0000A';
const REFUSED_AADHAAR = '000000000000';

/**
 * The applicants' numbers come from their own table, so a new applicant is listed here without
 * further work. The return type keeps each row a pair, which TypeScript would otherwise widen to
 * an array of strings.
 */
export const cases: Cases = [
  ...Object.entries(applicants).map(([mobileNo, applicant]): Cases[number] => [
    mobileNo,
    applicant?.about ?? '',
  ]),
  [EXPIRED_OTP, 'An OTP that has expired'],
  ['ABCPS1234K', 'A PAN, like any other of this form'],
  [REFUSED_PAN, 'A PAN that is refused'],
  ['234567890124', 'An Aadhaar number, like any 12 digits; 16 are a VID'],
  [REFUSED_AADHAAR, 'An Aadhaar number that is refused'],
];

type Answer = (application: Application, request: BankRequest, session: Session) => Reply;

/**
 * Looks up the application that a request belongs to, so that the handlers needn't know how it is
 * identified. They write their progress to it, and later steps read it there.
 */
const forApplication = (answer: Answer) => (request: BankRequest, session: Session) =>
  answer(applicationOf(request, session), request, session);

/** The usual answer at a step, except for applicants who have a reply of their own there. */
const step = (name: Step, usual: Answer) =>
  forApplication(
    (application, ...rest) =>
      startApplicants[application.mobileNo]?.replies?.[name] ?? usual(application, ...rest),
  );

/**
 * The merchant's validation already counts as sending an OTP, so it returns the same tokens as the
 * route that sends one.
 */
const sentOtp = {fesessionid: 'otp-session', verificationToken: 'otp-token'};

const saveDocument = forApplication((application, request) => {
  const {docType, docNumber} = request.body;
  // The header alone marks a business document, so it is tested before the numbers and types,
  // which are for identity documents.
  if (request.headers.busdocref) return verifyBusinessDocument(application, request);
  // The two refusals differ in form: a PAN is refused with a list of errors in the body, an
  // Aadhaar number with the code 1003.
  if (docNumber === REFUSED_PAN)
    return {body: {meta: {status: 1}, errors: [{description: 'This PAN does not exist.'}]}};
  if (docNumber === REFUSED_AADHAAR) return refuse('Invalid', {code: '1003'});
  if (docType === 'PAN') return ok('pan-document');
  // Whatever isn't a PAN is taken as the Aadhaar document, and its type, such as VID, is kept for
  // the later replies. The reset makes the PAN checks start again from the first one.
  Object.assign(application, {aadhaarType: docType, documentReads: 0, isPanCorrected: false});
  return ok('aadhaar-document');
});

const checkedDocuments = forApplication(application => {
  const {panChecks = ['4041'], aadhaarCheck = '4012'} = startApplicants[application.mobileNo] ?? {};
  // Each read takes the next check, and the last one then repeats: with two checks, the third read
  // gets the second again. The count goes up even when a corrected PAN overrides the result below.
  const panCheck = panChecks[application.documentReads++] ?? panChecks.at(-1);
  return ok({
    listOfDocumentResponseDTO: [
      {docId: 'pan-document', docType: 'PAN', docStatus: application.isPanCorrected ? '4041' : panCheck},
      {
        docId: 'aadhaar-document',
        docType: application.aadhaarType,
        docStatus: aadhaarCheck,
        docNumber: 'vault-reference',
      },
    ],
  });
});

const applicationState = forApplication((application, _, session) => {
  // Counted before the applicant's own state is asked for, so that function sees a number that
  // includes this read.
  application.stateReads += 1;
  const own = applicants[application.mobileNo]?.state?.(application, session);
  const {mobileNo, aadhaarType, documents, appState, customer} = application;
  const identity = [
    {docType: 'PAN', docStatus: '4041', docAuxiliaryInfo: {PAN_AADHAAR_DETAILS: panOf(mobileNo)}},
    {docType: aadhaarType, docStatus: '4027', docAuxiliaryInfo: {KUA_DETAILS: kuaOf(mobileNo)}},
  ];
  // An applicant's own state replaces the whole reply. Otherwise the two identity documents come
  // first and the application's other documents follow.
  return own ?? ok({appState, customer, documents: [...identity, ...documents]});
});

/**
 * The flag is set only by the usual answer. An applicant with a reply of their own for this step
 * gets that reply, and the application is not marked as authenticated.
 */
const authenticate = step('aua', application => {
  application.isAuthenticated = true;
  return ok();
});

export const currentAccount: Replies = {
  '/ca_onb/trovik/api/v2/prismic-content/features': ok({featurePageGroup}),
  '/ca_onb/trovik/api/v2/prismic-content/consents': ok({consentGroup}),
  '/ca_onb/trovik/api/v2/prismic-content/error-messages': ok({errorMessageGroup}),

  '/ca_onb/trovik/merchant-auth/v1/generateToken': ({body: {mobileNo}}) =>
    startApplicants[mobileNo]?.replies?.token ?? ok({authToken: `customer-${mobileNo}`}),
  '/ca_onb/trovik/api/v2/application/state': forApplication(application => {
    // Read before the flag is set, or even the first call would count as resumed. So the first
    // call gives 7010 and the next ones 7011, while an applicant marked as resumed gets 7011 at
    // once.
    const isResumed = application.isOpen || startApplicants[application.mobileNo]?.isResumed;
    application.isOpen = true;
    return ok({appId: application.appId}, {code: isResumed ? '7011' : '7010'});
  }),
  '/ca_onb/trovik/api/v2/application/state/appId/{appId}': applicationState,
  '/ca_onb/trovik/api/v2/application/update': ok(),
  '/ca_onb/trovik/current-account/api/v2/validate-merchant-profile': step('merchant', ({mobileNo}) =>
    ok({
      ...journeyOf(mobileNo),
      eligibilityResponse: {isEligible: true, ...applicants[mobileNo]?.eligibility},
      sendOtpResponse: sentOtp,
    }),
  ),
  '/ca_onb/trovik/v3/secured/consents': step('consents', () => ok()),
  '/ca_onb/trovik/v2/otp/send': ok(sentOtp),
  '/ca_onb/trovik/v2/otp/verify': ({body: {otpCode}}) =>
    isRightOtp(otpCode)
      ? ok({isVerified: true})
      : refuse('Refused', {code: otpCode === EXPIRED_OTP ? '2224' : '2223'}),

  '/ca_onb/trovik/current-account/api/v2/{appId}/promoterDetails': step('promoter', () => ok()),
  '/ca_onb/trovik/api/v2/docs': saveDocument,
  '/ca_onb/trovik/api/v2/docs/appId/{appId}': checkedDocuments,
  '/ca_onb/trovik/api/v2/validatePanData': forApplication((application, {body: {nameOnPan}}) => {
    // An empty name or 'Anita Sharma' corrects the PAN, and any other name takes the correction
    // back. The reply is ok in both cases; the outcome shows when the documents are next read,
    // where a corrected PAN has the status 4041.
    application.isPanCorrected = ['', 'Anita Sharma'].includes(nameOnPan);
    return ok();
  }),

  '/ca_onb/trovik/validation/api/v1/getAadhaarNumber': step('vault', ({aadhaarType}) =>
    ok({uid: aadhaarType === 'VID' ? '9123456789012345' : '234567890124'}, {code: '1780'}),
  ),
  '/ca_onb/trovik/api/v2/biometric/aadhaar/kua': step('kua', () => ok()),
  '/ca_onb/trovik/api/v2/docs/aadhaar/kua': step('kua', () => ok()),
  '/ca_onb/trovik/api/v2/biometric/aadhaar/aua': authenticate,
  '/ca_onb/trovik/api/v2/docs/aadhaar/aua': authenticate,
  '/ca_onb/trovik/api/v2/docs/saveFaceRdState': ok(),
  '/ca_onb/trovik/wdtToken/current-account/api/v2/onb-fee/transaction-refund': forApplication(
    (application, _, session) => {
      // The refund is noted twice, on the application and by refundFee under the mobile number in
      // the session. Keep the two together, so that they don't tell different stories.
      application.isRefunded = true;
      refundFee(application.mobileNo, session);
      return ok();
    },
  ),
};
