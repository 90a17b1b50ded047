// Onboarding and re-KYC of distributors.
import {documentTypes, storedDocument} from '../distributorDocuments';
import {consentGroups, staticLists} from '../distributorLists';
import {
  type Application,
  applicationOf,
  applicationsOf,
  distributors,
  openedApplication,
  STEP_FIELDS,
  type StepField,
} from '../distributors';
import {type Cases, isRightOtp, ok, type Replies, type Reply, refuse, wrongOtp} from '../reply';
import type {BankRequest} from '../request';
import type {Session} from '../session';

/**
 * Answers the onboarding calls of distributors, with the application in the session as the shared
 * state. Handlers wrapped in forApplication get the application that their request points to.
 * Those that complete a step pass through finish, which stores the data and adds the step to done.
 * The states of the steps are worked out from done at each request, not stored. The asynchronous
 * check has to be asked at least twice before it gives a verdict.
 */
const REFUSED = '0000';

/**
 * The known mobile numbers come first, each explained by the first item of its entry in
 * distributors.
 */
export const cases: Cases = [
  ...Object.entries(distributors).map(([mobileNo, [about]]): Cases[number] => [mobileNo, about]),
  ['123456', 'every OTP'],
  ['ABCPE1234F', 'a PAN'],
  ['07ABCPE1234F1Z5', 'its GST number'],
  ['999941057058', 'an Aadhaar number'],
  ['400001', 'a PIN code in Mumbai'],
  ['999999', 'an unknown PIN code'],
  [REFUSED, 'an account number, RRN/UTR or document number that is refused'],
  ['Utility bill', 'the document without which the check of the documents is refused'],
];

/**
 * Looks in the path, the query and the body, in that order, and then derives the id from the
 * token: 'distributor-17' becomes 'DST17'. String() keeps replace from throwing when the header is
 * absent.
 */
const appIdOf = ({at, query, body, headers}: BankRequest): string =>
  at.appId ?? query.appId ?? body.appId ?? String(headers['x-access-token']).replace('distributor-', 'DST');

/** A reply about the application that the request names, or whose token it carries. */
const forApplication =
  (reply: (application: Application, request: BankRequest) => Reply) =>
  (request: BankRequest, session: Session) =>
    reply(applicationOf(appIdOf(request), session), request);

/**
 * Completes a step unless the application is set to refuse it once. The data and done are assigned
 * together, and a refusal assigns neither. A step that is saved again is added to done again,
 * which makes no difference to statesOf, as it only asks whether done includes it.
 */
function finish(application: Application, step: StepField, saved: Partial<Application> = {}): Reply {
  if (application.refusesOnce?.includes(step)) {
    // Struck off before the refusal, so the same request gets through when it is sent again.
    application.refusesOnce = application.refusesOnce.filter(other => other !== step);
    return refuse('The bank could not accept this. Please try again.');
  }
  Object.assign(application, saved, {done: [...application.done, step]});
  return ok({saved: true});
}

/** The first step that isn't done is due. Done ones can be edited up to the review, except the first two. */
function statesOf({appType, done, locked = []}: Application) {
  // The security step is for DIST alone. For another type it is neither listed nor waited for.
  const fields = STEP_FIELDS.filter(field => appType === 'DIST' || field !== 'securityState');
  // Undefined once each step is done, and then nothing is PENDING.
  const due = fields.find(field => !done.includes(field));
  const statusOf = (field: StepField, index: number) => {
    // The index counts in the filtered list. Once summaryState is done, all completed steps lock
    // together.
    const isLocked = index < 2 || locked.includes(field) || done.includes('summaryState');
    // With the first three steps done and none in locked, the result is COMPLETED_LOCKED twice,
    // COMPLETED, PENDING, and PENDING_LOCKED for the rest.
    if (done.includes(field)) return isLocked ? 'COMPLETED_LOCKED' : 'COMPLETED';
    return field === due ? 'PENDING' : 'PENDING_LOCKED';
  };
  return Object.fromEntries(fields.map((field, index) => [field, {status: statusOf(field, index)}]));
}

/**
 * The reply to the first enquiry of a round, whatever the verdict will be.
 */
const stillChecking = {
  status: 'PENDING',
  panVerification: {status: 'SUCCESS'},
  gstVerification: {status: 'PENDING'},
};

/**
 * Serves both profile routes, so saving and verifying store the same field and complete the same
 * step.
 */
const saveProfile = forApplication((application, {body}) =>
  finish(application, 'profileState', {profileData: body.profileData}),
);

/**
 * The consents that complete a step. Another type is accepted without any change to the
 * application.
 */
const declarationSteps: Record<string, StepField | undefined> = {
  FATCA_CRS_0: 'fatcaState',
  DISTT_DUE_DILIGENCE_1: 'dueDiligState',
};

const saveConsents = forApplication((application, {body}) => {
  const rows: {consentType: string}[] = body.consents;
  // Takes the first row that stands for a step, so one request completes one step at most, even if
  // it brings both declarations.
  const step = rows.map(({consentType}) => declarationSteps[consentType]).find(Boolean);
  return step ? finish(application, step) : ok();
});

const register = forApplication((application, {body: {docType, docNumber, fileRequestId}}) => {
  // Returns before anything is stored, so an earlier document of the same type stays.
  if (docNumber === REFUSED) return refuse('This document number is not valid.');
  if (docType === 'SHOP_PHOTO') application.officePhotos = {docId: fileRequestId};
  if (docType === 'SECURITY_DEPOSIT') application.depositProof = {docId: fileRequestId};
  // Only the types in documentTypes enter the list. The office photo and the deposit proof are
  // kept in fields of their own, which their get routes return.
  if (documentTypes.some(({option}) => option === docType)) {
    const others = application.documents.filter(document => document.docType !== docType);
    // The same type was left out above, so a new upload replaces the old one and the list holds
    // one document of that type.
    application.documents = [
      ...others,
      storedDocument(docType, {docNumber, createdAt: new Date().toISOString()}),
    ];
  }
  return ok({docId: `document-${docType}`});
});

/**
 * The sample father's name gives way to one in the saved profile. A record that hasn't been saved
 * yet comes out as undefined.
 */
const summary = forApplication(application =>
  ok({
    profileData: {fatherName: 'Suresh Agarwal', ...application.profileData},
    panNumber: 'ABCPE1234F',
    gstNumber: '07ABCPE1234F1Z5',
    annualTurnover: 'More than ₹1 crore',
    distOfficeData: application.distOfficeData,
    nominee: application.nomineeData,
    settlementAccountData: application.settlementAccountData,
    securityDepositData: application.securityDepositData,
    documentData: {documents: application.documents},
  }),
);

/**
 * The two replies that take an OTP check it first, so a wrong one opens no application and hands
 * out no token.
 */
export const distributor: Replies = {
  '/v2/otp/verify': ({body}) =>
    isRightOtp(body.otpCode)
      ? ok({verificationToken: `verified-${body.verificationToken}`, authToken: `proof-${body.customerId}`})
      : wrongOtp,
  '/dist/api/v1/application/create': ({body}) =>
    isRightOtp(body.otpCode) ? ok(openedApplication(body.customerId)) : wrongOtp,
  '/dist/api/v1/application/state/appId/{appId}': forApplication(application => ok(statesOf(application))),
  '/dist/api/v1/application/state/appId/{appId}/Cancelled': ({at}, session) => {
    // forApplication passes no session on, so this handler takes it directly and empties the entry
    // itself.
    applicationsOf(session)[at.appId] = undefined;
    return ok();
  },

  '/dist/api/v1/get/static': ({query}) =>
    ok({staticData: Object.fromEntries(query.types.split(',').map(type => [type, staticLists[type]]))}),
  '/dist/api/v1/get-consents': ok({consents: consentGroups}),
  '/dist/api/v1/save-consents': saveConsents,
  'POST /dist/api/v1/docs/doc-store': register,
  '/dist/api/v1/docs/aadhaar/kua': ok({}),
  '/dist/api/v1/application/state/async/enquiry': forApplication((application, {body}) => {
    // One count serves both types of enquiry. The first of a round is answered with stillChecking,
    // and from the second on the verdict decides.
    application.enquiries += 1;
    if (application.enquiries === 1) return ok(stillChecking);
    const type: 'poipoa' | 'kua' = body.enquiryType;
    // Without a scripted verdict for this type, the check succeeds.
    const verdict = {status: 'SUCCESS', ...application.verdicts?.[type]};
    // A final verdict ends the round, so the next enquiry is again answered as a first one. A
    // pending verdict keeps the count, and the following enquiry goes straight to the verdict.
    if (verdict.status !== 'PENDING') application.enquiries = 0;
    // Only poipoa completes its step here. The kua step is left to create-new-customer, which has
    // to be called after it.
    if (verdict.status === 'SUCCESS' && type === 'poipoa') finish(application, 'poipoaState');
    return ok(verdict);
  }),
  '/dist/api/v1/create-new-customer': forApplication(application => finish(application, 'kuaState')),

  '/dist/api/v1/get/profile': forApplication(({profileData}) => ok({profileData})),
  '/dist/api/v1/save/profile': saveProfile,
  '/dist/api/v1/save/profile-verify': saveProfile,
  '/dist/api/v1/get/nominee': forApplication(({nomineeData}) => ok({nomineeData})),
  '/dist/api/v1/save/nominee': forApplication((application, {body}) =>
    finish(application, 'nomineeState', {nomineeData: body.nomineeData}),
  ),
  '/dist/api/v1/get/dist-office': forApplication(({distOfficeData, officePhotos}) =>
    ok({distOfficeData, ...officePhotos}),
  ),
  '/dist/api/v1/save/dist-office': forApplication((application, {body}) =>
    finish(application, 'officeState', {distOfficeData: body.distOfficeData}),
  ),

  '/dist/api/v1/get/settlement/account': forApplication(({settlementAccountData}) =>
    ok({settlementAccountData}),
  ),
  '/dist/api/v1/save/settlement/account': forApplication((application, {body: {settlementAccountData}}) =>
    settlementAccountData.accountNumber === REFUSED
      ? refuse('The account could not be verified. Please check its number and IFSC.')
      : finish(application, 'settlemState', {settlementAccountData}),
  ),
  '/dist/api/v1/get/security': forApplication(({securityDepositData, depositProof}) =>
    ok({...securityDepositData, ...depositProof}),
  ),
  '/dist/api/v1/save/security-deposit': forApplication((application, {body}) =>
    body.txnId === REFUSED
      ? refuse('No payment with this reference has been received.')
      : finish(application, 'securityState', {securityDepositData: body}),
  ),
  '/dist/api/v1/docs/doc-store/appId/{appId}': forApplication(({documents}) =>
    ok({size: documents.length, documents}),
  ),
  '/dist/api/v1/docs/doc-store/delete/docId/{docId}': forApplication((application, {at}) => {
    // Once no UTILITY_BILL is left, docs/validate refuses. Deleting doesn't touch done, so an
    // upload step that was completed before stays completed.
    application.documents = application.documents.filter(({docId}) => docId !== at.docId);
    return ok();
  }),
  '/dist/api/v1/docs/validate/{appId}': forApplication(application =>
    application.documents.some(({docType}) => docType === 'UTILITY_BILL')
      ? finish(application, 'docUploadState')
      : refuse('Please upload a utility bill as proof of the office address.'),
  ),
  '/dist/api/v1/get/summary': summary,
  '/dist/api/v1/application/state/review/appId/{appId}': forApplication(application =>
    finish(application, 'summaryState'),
  ),
  '/dist/api/v1/docs/aadhaar/aua': forApplication((application, {body}) =>
    finish(application, body.auaType === 'DST' ? 'distAuaState' : 'trovikAuaState'),
  ),
};
