// Current-account onboarding: profile, business documents, address, business and nominee.
import {caCustomer, customerIdOf, customerOf} from '../caCustomers';
import {appIdOf, applicants, applicationOf} from '../currentAccount/applications';
import {addBusinessDocument} from '../currentAccount/businessDocuments';
import {detailApplicants} from '../currentAccount/detailApplicants';
import {type Cases, ok, type Replies, type Reply, refuse} from '../reply';
import type {BankRequest} from '../request';
import type {Session} from '../session';

/**
 * Answers the onboarding calls of a current account from a table of routes. Handlers look up the
 * applicant by a number in the headers, so each number can have its own scripted outcome, with
 * defaults for a number that isn't listed. What a call saves goes into the session's customer or
 * application records, where later calls find it. The nominee has to be posted before the
 * guardian, since saving a nominee clears the guardian.
 */
export const cases: Cases = [
  ['UDYAM-DL-01-1234567', 'A business document that is verified, like any number but these:'],
  ['UDYAM-DL-01-1230000', 'Ending in 0000: it cannot be verified'],
  ['UDYAM-DL-01-1231111', "Ending in 1111: it is somebody else's"],
  ['UDYAM-DL-01-1232222', 'Ending in 2222: it has another address'],
  ['UDYAM-DL-01-1239999', 'Ending in 9999: the business is barred'],
  ['999999', "A nominee's PIN code that is unknown"],
];

const GSTIN = '07ABCPS1234K1Z5';

/**
 * Refuses inside the body: a meta status of 1 with the code, and data beside it, so that a refusal
 * can still carry fields, as those of createCustomer can.
 */
const refusedWith = (code: string, description: string, data: object = {}): Reply => ({
  body: {meta: {status: 1, code, description}, data},
});

/**
 * The mobilenumber header goes first; customerhandlenumber counts only where the first is absent.
 * An unlisted number gives undefined, so callers fall back on {} or use ?. before they read a
 * field.
 */
const applicantOf = ({headers}: BankRequest) =>
  detailApplicants[headers.mobilenumber ?? headers.customerhandlenumber];

function createCustomer(request: BankRequest, session: Session): Reply {
  const {headers, body, path} = request;
  const customerId = customerIdOf(headers.mobilenumber);
  // Counts how often this number has asked this path. The present request has to be in
  // session.requests already: a count of 0 would give the index -1 below, and destructuring the
  // undefined entry would throw.
  const asked = session.requests.filter(
    each => each.path === path && each.headers.mobilenumber === headers.mobilenumber,
  );
  const accType = applicants[headers.mobilenumber]?.heldAccount;
  // Without a script of its own, a number gets a single entry: 8023 with the type of the account
  // it holds, or 8010 if it holds none.
  const {creation = [accType ? {code: '8023', accType} : {code: '8010'}]} = applicantOf(request) ?? {};
  // Steps through the script and then stays on its last entry: with two entries, the first request
  // reads index 0, the second 1 and the third min(3, 2) - 1 = 1.
  const {code, description, ...data} = creation[Math.min(asked.length, creation.length) - 1];
  // A description marks a refusal. It returns before the profile is stored, so a refused attempt
  // saves nothing.
  if (description) return refusedWith(code, description, data);
  caCustomer(session, customerId).profile = body.data;
  return ok({customerId, ...data}, {code});
}

function findDocuments(request: BankRequest, session: Session): Reply {
  // The default replaces undefined alone. A null code stays null, and then the reply lists no
  // fetched document.
  const {gstCode = '4080'} = applicantOf(request) ?? {};
  // Only 4080 also enters the GST document in the application; another code is just reported in
  // the reply.
  if (gstCode === '4080') addBusinessDocument(applicationOf(request, session), '1', 'GST');
  return ok({
    panFetchedDocs: gstCode ? [{docType: 'GST', docNumber: GSTIN, responseCode: gstCode}] : [],
    allowedBusinessDocs: ['GST', 'UDYAM', 'SNEC', 'IEC'],
    busDocAddressMismatchReasons: [
      'The shop has moved',
      'The document names the head office',
      'The document names the home',
    ],
  });
}

function verifyShopPhoto(request: BankRequest, session: Session): Reply {
  const {headers, body} = request;
  const {refusedPhotos, natures = ['grocery store']} = applicantOf(request) ?? {};
  // Only a request with the inside image gets a verdict. One without it is accepted and nothing is
  // stored.
  if (!body.shopInsideImage) return ok();
  if (refusedPhotos?.test(body.transactionId)) return refusedWith('SHP_ERR_033', 'The shop is closed.');
  const calculatedNOBs = natures.map(nob => ({nob}));
  const passed = {
    shopValidationStatus: true,
    shopAuxiliaryInfo: {SHOP_FETCH_DETAILS: {result: {categories: calculatedNOBs}}},
  };
  // The path names a customer, not an application, so at is replaced by one that holds the appId
  // worked out from the mobile number.
  const application = applicationOf({...request, at: {appId: appIdOf(headers.mobilenumber)}}, session);
  application.customer = {customerDetail: {shopVerificationResponses: [passed], calculatedNOBs}};
  return ok();
}

/**
 * Builds a handler that stores the posted data whole under one record name, in place of what was
 * there. Without a code, as for the guardian, ok is handed an undefined one.
 */
const keep =
  (record: 'details' | 'corrAddress' | 'business' | 'guardian', code?: string) =>
  (request: BankRequest, session: Session) => {
    customerOf(request, session)[record] = request.body.data;
    return ok({customerId: request.at.customerId}, {code});
  };

const CUSTOMER = 'POST /cust_writer/api/v4/secured/customers/{customerId}';

export const currentAccountDetails: Replies = {
  '/loadData/getBasicDetailsDropDownValues': ok({
    educationalLevels: ['Below SSC', 'SSC', 'HSC', 'Graduate', 'Postgraduate'],
    maritalStatus: ['Married', 'Unmarried', 'Other'],
  }),
  'GET /current-account/api/v2/custOnbDetails': request =>
    ok({
      merchantStatus: 'MER_ACTIVE',
      isMerDetailsMisMatched: applicantOf(request)?.isMerchantMismatched ? 'YES' : 'NO',
    }),
  'POST /current-account/api/v2/custOnbDetails': ({body}, session) => {
    caCustomer(session, customerIdOf(body.phoneNumber)).onbType = body.onbType;
    return ok();
  },
  'POST /cust_writer/api/v4/secured/customers': createCustomer,
  [`${CUSTOMER}/details`]: keep('details', '8020'),
  '/docs/appId/{appId}/getPanFetchedDocs': findDocuments,
  '/ca_onb/trovik/api/v2/validate/{pin}': ({at: {pin}}) =>
    pin.startsWith('9')
      ? refuse('This PIN code is not known.')
      : ok(
          pin.startsWith('4') ? {city: 'Mumbai', state: 'Maharashtra'} : {city: 'New Delhi', state: 'Delhi'},
        ),
  '/customers/{customerId}/shop-details-verification': verifyShopPhoto,
  [`${CUSTOMER}/corr-address`]: keep('corrAddress', '8030'),
  '/ca_onb/trovik/api/v1/loadData/businessProfileValues': ok({
    natureOfBusiness: ['grocery store', 'chemist', 'tailor', 'jeweller', 'bullion dealer', 'others'],
    annualTurnover: ['Up to 5 Lakh', '5 to 25 Lakh', '25 Lakh to 1 Crore'],
    annualIncome: ['Up to 1 Lakh', '1 to 5 Lakh', '5 to 25 Lakh', '25 Lakh to 1 Crore'],
    netWorth: ['Up to 10 Lakh', '10 to 50 Lakh', 'Above 50 Lakh'],
    occupation: ['business', 'professional', 'agriculture', 'retired'],
    sourceOfFunds: ['business income', 'savings', 'others'],
    transactionType: ['cash', 'digital', 'cash and digital'],
    expectedCreditAndDebit: ['Up to 1 Lakh a month', 'Above 1 Lakh a month'],
    officeOwnership: ['owned', 'rented'],
  }),
  [`${CUSTOMER}/business-profile`]: keep('business', '8070'),
  [`${CUSTOMER}/nominees`]: (request, session) => {
    const {data} = request.body;
    const nominee = data.isNomineeProvided === 'No' ? undefined : data;
    // Both keys are written even when undefined. The guardian of an earlier nominee goes in any
    // case, and 'No' removes the nominee as well.
    Object.assign(customerOf(request, session), {nominee, guardian: undefined});
    return ok();
  },
  [`${CUSTOMER}/nominees/guardian`]: keep('guardian'),
};
