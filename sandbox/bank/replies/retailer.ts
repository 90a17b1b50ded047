// Onboarding of retailers.
import {AGENTS} from '../numbers';
import {type Cases, isRightOtp, ok, type Replies, type Reply, wrongOtp} from '../reply';
import type {BankRequest} from '../request';
import {
  type Analysis,
  type Application,
  applicationOf,
  CAUTIOUS_AGENT,
  cancelApplication,
  countStateRead,
  finishLater,
  moveUpTo,
  retailerSwitches,
  retailers,
} from '../retailers';
import {portrait} from '../samplePictures';
import type {Session} from '../session';

export const cases: Cases = [
  ...Object.entries(retailers).map(([mobileNo, {about}]): Cases[number] => [mobileNo, about]),
  [CAUTIOUS_AGENT, 'signed in as this agent: PAN always compulsory, and the shop step with one photo'],
  ['123456', 'the right OTP'],
  [AGENTS.distributor, 'a distributor; so is any other mobile number'],
  ['999941057058', 'a valid Aadhaar number'],
  ['ABCPE1234F', 'a valid PAN'],
  ['07ABCPE1234F1Z5', 'its GST number'],
];

/**
 * Finds the application through the session, so the ids in the paths aren't read. Only the first
 * request, for the state, passes on a customer's number.
 */
const forApplication =
  (reply: (application: Application, request: BankRequest, session: Session) => Reply) =>
  (request: BankRequest, session: Session) =>
    reply(applicationOf(session), request, session);

/** A request whose data is saved, and which moves the application to a further state. */
const step = (appState: number, saved?: (request: BankRequest) => object) =>
  forApplication((application, request) => {
    // What is saved here later overrides the sample record in the customer's details. A step
    // without a saved function passes undefined, which Object.assign ignores.
    Object.assign(application.saved, saved?.(request));
    moveUpTo(application, appState);
    return ok({});
  });

/**
 * Derived from appId, so the reply that creates the customer and the state name the same id
 * without storing it.
 */
const customerIdOf = ({appId}: Application) => `customer-${appId}`;

function stateOf(application: Application) {
  const {appState, isPanMandatory, checks} = application;
  // Sent from state 5002 on, when the customer has been created. Before that the spread of false
  // adds nothing.
  const ofCustomer = {
    customer: {customerId: customerIdOf(application)},
    shopPhotoVerificationModeDetails: {
      status: 'SUCCESS',
      verificationModeResponse: {shopPhotoVerificationMode: 'SHOP_PHOTO_AUTOMATED_VERIFICATION'},
    },
    documents: [{docType: 'AADHAAR', docAuxiliaryInfo: {PAN_MANDATORY: !!isPanMandatory}}],
  };
  // The checks come last, so the result of the photo analysis adds to the fields before it or
  // replaces them.
  return {appState: String(appState), ...(appState >= 5002 && ofCustomer), ...checks};
}

/**
 * Shapes a result as part of an application, ready to be assigned to it. Without details the info
 * is undefined.
 */
const analysis = (status: string, appStoreShopPhotoAnalysisInfo?: object) => ({
  checks: {shopPhotoAnalysisAppStore: {status, appStoreShopPhotoAnalysisInfo}},
});

/**
 * What each outcome changes. Approved and manual move on to 5006, the manual one with its check
 * still pending. Rejected and cancelled set the checks but no state, so the shop step remains due
 * and can be sent again. Silent changes nothing, and the app goes on waiting.
 */
const analysed: Record<Analysis, Partial<Application>> = {
  approved: {appState: 5006, ...analysis('SUCCESS', {shopPhotoAnalysisStatus: 'APPROVE'})},
  rejected: analysis('SUCCESS', {
    shopPhotoAnalysisStatus: 'FAILED',
    shopPhotoAnalysisRemarks: ['The shop seems to be closed.', 'The inside photo is blurred.'],
  }),
  manual: {appState: 5006, ...analysis('PENDING')},
  cancelled: analysis('CANCELLED'),
  silent: {},
};

/** Each step with the state at which it is due, and the one at which it is done. */
const steps: [key: string, name: string, due: number, done: number][] = [
  ['distributorMapping', 'Distributor Mapping', 5001, 5002],
  ['aadhaarVerification', 'Aadhaar Verification', 5002, 5003],
  ['retailerIncome', 'Retailer Income', 5003, 5004],
  ['retailerProfile', 'Retailer Profile', 5004, 5005],
  ['shopDetails', 'Shop Details', 5005, 5006],
  ['onboardingSummary', 'Onboarding Summary', 5006, 5007],
  ['retailerAUA', 'Retailer AUA', 5007, 5007],
  ['promoterAUA', 'Promoter AUA', 5007, 5008],
];

const summaryOf = ({appState}: Application) =>
  Object.fromEntries(
    steps.map(([key, name, due, done]) => [
      key,
      {name, status: appState >= done ? 'COMPLETED' : appState >= due ? 'TODO' : 'PENDING_LOCKED'},
    ]),
  );

/**
 * Ids are text and count from 1: the first language becomes {languageId: '1', language:
 * 'English'}. A new name belongs at the end, or the ids after it shift.
 */
const entries = (id: string, text: string, names: string[]) =>
  names.map((name, index) => ({[id]: String(index + 1), [text]: name}));

/**
 * The slabs follow on from each other without a gap. The upper end of the second is text with
 * commas, the other bounds are numbers, so a reader has to take both.
 */
const staticData = {
  incomeSlab: [
    {incomeSlabId: '1', incomeSlabDesc: 'No income', minValue: 0, maxValue: 0},
    {incomeSlabId: '2', incomeSlabDesc: 'Up to ₹1 lakh', minValue: 1, maxValue: '1,00,000'},
    {incomeSlabId: '3', incomeSlabDesc: '₹1 to 1.5 lakhs', minValue: 100_001, maxValue: 150_000},
    {incomeSlabId: '4', incomeSlabDesc: '₹1.5 to 5 lakhs', minValue: 150_001, maxValue: 500_000},
  ],
  language: entries('languageId', 'language', ['English', 'Hindi', 'Marathi']),
  natureOfBusiness: entries('natureOfBusinessId', 'natureOfBusiness', ['Grocery', 'Mobile shop', 'Pharmacy']),
  tentureOfBusiness: entries('tentureId', 'tentureOfBusiness', [
    'Less than 1 year',
    '1 to 5 years',
    'More than 5 years',
  ]),
};

/** The customer's record, with what an earlier visit may have saved. The steps of this visit overwrite it. */
const customerDetail = {
  photo: portrait,
  custFullName: 'Sunil Yadav',
  careOf: 'Mahesh Yadav',
  custDob: '1988-04-12',
  gender: 'M',
  permAddr1: '27, Gali No. 4,',
  permAddr2: 'Laxmi Nagar,',
  permDistrict: 'East Delhi',
  agrIncome: '1',
  nonAgrIncome: '4',
  pan: 'ABCPE1234F',
  language: 'Hindi',
  natureOfBusiness: 'Grocery',
  tentureOfBusiness: '1 to 5 years',
  shopDetails: {
    shopName: 'Yadav General Store',
    addressLine1: 'Shop 3, Janpath Market',
    addressLine2: 'NA',
    landMark: 'Post office',
    pinCode: '110001',
    city: 'New Delhi',
    district: 'New Delhi',
    state: 'Delhi',
  },
  promoterFullName: 'Asha Verma',
};

/**
 * Turns the list of documents into the flat fields of the customer's record. A document that
 * wasn't sent gives undefined, and this overwrites the sample when the records are merged: after
 * an income step without a PAN, the sample PAN is gone from the details.
 */
function savedIncome({body}: BankRequest) {
  const listed = (type: string) =>
    body.documentDetails.find(({docType}: {docType: string}) => docType === type);
  // The summary reads isForm60 from here to tell whether the form was chosen instead of a PAN.
  return {
    agrIncome: body.agricultureIncomeCode,
    nonAgrIncome: body.otherIncomeCode,
    pan: listed('PAN')?.docNumber,
    gstNo: listed('GSTN')?.docNumber,
    panAckNo: listed('PAN-ACK')?.docNumber,
    panAckDate: listed('PAN-ACK')?.docDateIssue,
    isForm60: !!listed('FORM-60'),
  };
}

/**
 * Between two whole states: the distributor is chosen, but the step isn't COMPLETED until the
 * customer is created at 5002. Both mapping paths share this handler.
 */
const mapping = step(5001.5);

/**
 * The states rise along the way: 5001 after the OTP, 5001.5 after the mapping, 5002 with the
 * customer, 5002.5 when the Aadhaar data is fetched, 5003 when it is confirmed, 5004 after the
 * income, 5005 after the profile, 5006 after the shop, then 5007 and 5008 for the two AUAs. The
 * AUA handler builds its step per request, as the body tells whose turn it is: RET gives 5007,
 * anything else 5008.
 */
export const retailer: Replies = {
  'POST /api/v3/application/state': ({headers}, session) =>
    ok({appId: applicationOf(session, headers.customerhandlenumber).appId}),
  '/api/v1/application/identity/mobile/{appId}': forApplication((application, {body}) => {
    // A wrong OTP returns before the move, so the application stays where it was and the user can
    // try again.
    if (!isRightOtp(body.otpCode)) return wrongOtp;
    moveUpTo(application, 5001);
    return ok({authToken: `identity-${application.appId}`});
  }),
  '/api/v1/application/state/phone': forApplication(application => {
    // Counted before the reply is built, so a change that falls due with this read is already in
    // it.
    countStateRead(application);
    return ok(stateOf(application));
  }),
  '/api/v3/application/summary': forApplication(application =>
    ok({
      summaryData: summaryOf(application),
      previousData: {
        aadharNumber: application.appState >= 5003 ? '999941057058' : null,
        isFrom60Opted: !!application.saved.isForm60,
      },
    }),
  ),
  '/api/v3/application/cancel': (_, session) => {
    cancelApplication(session);
    return ok({});
  },

  '/api/v4/customers/parent-mapping': mapping,
  '/api/v1/retailers/dist-mapping': mapping,
  '/api/v4/customers/create': forApplication(application => {
    moveUpTo(application, 5002);
    return ok({customerId: customerIdOf(application)});
  }),

  '/v3/consents': ok({}),
  '/api/v1/docs': ok({}),
  '/api/v1/docs/aadhaar/kua': forApplication(application => {
    moveUpTo(application, 5002.5);
    return ok({
      name: customerDetail.custFullName,
      house: '27',
      street: 'Gali No. 4',
      locality: 'Laxmi Nagar',
    });
  }),
  'POST /api/v4/customers/{customerId}': forApplication(application => {
    // Set directly, not through moveUpTo: the state is 5003 afterwards, whatever it was before.
    application.appState = 5003;
    return ok({});
  }),

  '/api/v4/getStaticData': ok(staticData),
  '/api/v4/customers/appId/{appId}': forApplication(({saved}) =>
    ok({customerDetail: {...customerDetail, ...saved}}),
  ),
  '/api/v4/customers/{customerId}/income': step(5004, savedIncome),
  '/api/v4/customers/{customerId}/business-profile': step(5005, ({body}) => body.data),

  '/api/v2/files': (_, {requests}) =>
    ok({fileRequestId: `file-${requests.length}`, shopPhotoResponseModel: {pages: 2}}),
  '/api/v4/customers/{customerId}/shop-details': forApplication((application, {body}, session) => {
    // Saved whatever the verdict on the photos, so the details show the entered shop even after a
    // rejection.
    application.saved.shopDetails = body.data.shopDetails;
    // With the switch on, each submission takes the next planned analysis, and approved when none
    // is left. With analyses of just 'rejected', the first try fails and the second passes. With
    // the switch off, the step completes without checks and uses up no analysis.
    const verdict = retailerSwitches(session).shop_photo_automation_enable
      ? analysed[application.analyses?.shift() ?? 'approved']
      : {appState: 5006};
    // The verdict is chosen now but assigned later, so the reply to this request doesn't tell it.
    // The app learns it by reading the state.
    finishLater(application, () => Object.assign(application, verdict));
    return ok({});
  }),

  '/api/v1/retcharging/appId/{appId}': forApplication(({charge}) => ok({charge})),
  '/api/v1/docs/aadhaar/aua': (request, session) =>
    step(request.body.auaType === 'RET' ? 5007 : 5008)(request, session),
};
