// Onboarding and re-KYC of distributors.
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
import {type Cases, isRightOtp, ok, type Replies, type Reply, wrongOtp} from '../reply';
import type {BankRequest} from '../request';
import type {Session} from '../session';

export const cases: Cases = [
  ...Object.entries(distributors).map(([mobileNo, [about]]): Cases[number] => [mobileNo, about]),
  ['123456', 'every OTP'],
  ['ABCPE1234F', 'a PAN'],
  ['07ABCPE1234F1Z5', 'its GST number'],
  ['999941057058', 'an Aadhaar number'],
  ['400001', 'a PIN code in Mumbai'],
  ['999999', 'an unknown PIN code'],
];

/** A reply about the application that the request names. */
const about =
  (reply: (application: Application, request: BankRequest) => Reply) =>
  (request: BankRequest, session: Session) =>
    reply(applicationOf(request.at.appId ?? request.query.appId ?? request.body.appId, session), request);

function finish(application: Application, step: StepField, saved: Partial<Application> = {}): Reply {
  Object.assign(application, saved, {done: [...application.done, step]});
  return ok({saved: true});
}

/** The two identity steps can't be done twice; the first step that isn't done is due. */
function statesOf({appType, done}: Application) {
  const fields = STEP_FIELDS.filter(field => appType === 'DIST' || field !== 'securityState');
  const due = fields.find(field => !done.includes(field));
  const statusOf = (field: StepField, index: number) => {
    if (done.includes(field)) return index < 2 ? 'COMPLETED_LOCKED' : 'COMPLETED';
    return field === due ? 'PENDING' : 'PENDING_LOCKED';
  };
  return Object.fromEntries(fields.map((field, index) => [field, {status: statusOf(field, index)}]));
}

const stillChecking = {
  status: 'PENDING',
  panVerification: {status: 'SUCCESS'},
  gstVerification: {status: 'PENDING'},
};

const saveProfile = about((application, {body}) =>
  finish(application, 'profileState', {profileData: body.profileData}),
);

export const distributor: Replies = {
  '/v2/otp/verify': ({body}) =>
    isRightOtp(body.otpCode)
      ? ok({verificationToken: `verified-${body.verificationToken}`, authToken: `proof-${body.customerId}`})
      : wrongOtp,
  '/dist/api/v1/application/create': ({body}) =>
    isRightOtp(body.otpCode) ? ok(openedApplication(body.customerId)) : wrongOtp,
  '/dist/api/v1/application/state/appId/{appId}': about(application => ok(statesOf(application))),
  '/dist/api/v1/application/state/appId/{appId}/Cancelled': ({at}, session) => {
    applicationsOf(session)[at.appId] = undefined;
    return ok();
  },

  '/dist/api/v1/get/static': ({query}) =>
    ok({staticData: Object.fromEntries(query.types.split(',').map(type => [type, staticLists[type]]))}),
  '/dist/api/v1/get-consents': ok({consents: consentGroups}),
  '/dist/api/v1/save-consents': ok(),
  'POST /dist/api/v1/docs/doc-store': about((application, {body}) => {
    if (body.docType === 'SHOP_PHOTO') application.officePhotos = {docId: body.fileRequestId};
    return ok({docId: `document-${body.docType}`});
  }),
  '/dist/api/v1/docs/aadhaar/kua': ok({}),
  '/dist/api/v1/application/state/async/enquiry': about((application, {body}) => {
    application.enquiries += 1;
    if (application.enquiries === 1) return ok(stillChecking);
    const type: 'poipoa' | 'kua' = body.enquiryType;
    const verdict = {status: 'SUCCESS', ...application.verdicts?.[type]};
    if (verdict.status !== 'PENDING') application.enquiries = 0;
    if (verdict.status === 'SUCCESS' && type === 'poipoa') finish(application, 'poipoaState');
    return ok(verdict);
  }),
  '/dist/api/v1/create-new-customer': about(application => finish(application, 'kuaState')),

  '/dist/api/v1/get/profile': about(({profileData}) => ok({profileData})),
  '/dist/api/v1/save/profile': saveProfile,
  '/dist/api/v1/save/profile-verify': saveProfile,
  '/dist/api/v1/get/nominee': about(({nomineeData}) => ok({nomineeData})),
  '/dist/api/v1/save/nominee': about((application, {body}) =>
    finish(application, 'nomineeState', {nomineeData: body.nomineeData}),
  ),
  '/dist/api/v1/get/dist-office': about(({distOfficeData, officePhotos}) =>
    ok({distOfficeData, ...officePhotos}),
  ),
  '/dist/api/v1/save/dist-office': about((application, {body}) =>
    finish(application, 'officeState', {distOfficeData: body.distOfficeData}),
  ),
};
