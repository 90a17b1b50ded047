// Current-account onboarding: review, declarations, fee and the account's creation.
import {type CaCustomer, customerOf} from '../caCustomers';
import {lastStepApplicants} from '../currentAccount/lastStepApplicants';
import {type Cases, ok, type Replies, type Reply, refuse} from '../reply';
import type {BankRequest} from '../request';
import {remember, type Session} from '../session';

/**
 * Answers the last onboarding calls: reading back the saved records, the credit assessment, the
 * fee and the final updates. The read handlers work on the session's customer records and fill in
 * samples when there is no profile. The fee is a small state per number: each new QR code restarts
 * its count of enquiries, and the payment route marks it paid. The applicant's payer value decides
 * how the enquiries end.
 */
const PAY_THE_FEE = 'https://upi.vantor.example/pay-the-fee';

export const cases: Cases = [['Pay', 'The fee of the last QR code arrives now', PAY_THE_FEE]];

/**
 * Has to stand before sample, whose person() calls read it while the module loads.
 */
const delhi = {city: 'New Delhi', state: 'Delhi', zip: '110001'};

/** A customer's records for scenes, because they skip the steps that save them. */
const sample: Partial<CaCustomer> = {
  profile: {
    gender: 'F',
    dateOfBirth: '1988-04-12',
    addressLine1: '14',
    addressLine2: 'Janpath',
    addressLine3: 'Connaught Place',
    city: delhi.city,
    state: delhi.state,
    pinCode: delhi.zip,
  },
  details: {fatherOrHusbandName: 'Mohan Sharma', maritalStatus: 'Married', educationLevel: 'Graduate'},
  corrAddress: {line1: 'Shop 7', line2: '12, Janpath', line3: 'Post office', district: 'New Delhi', ...delhi},
  business: {
    emailId: 'anita@sharmastores.example',
    natureOfBusiness: 'grocery store',
    firmName: 'Sharma Stores',
    annualIncome: '1 to 5 Lakh',
    netWorth: 'Up to 10 Lakh',
    occupation: 'business',
    sourceOfFunds: 'business income',
    transactionType: 'cash and digital',
    annualTurnover: '5 to 25 Lakh',
    expectedCreditAndDebit: 'Up to 1 Lakh a month',
    officeOwnership: 'rented',
    yearsInBusiness: '6',
  },
  nominee: person('nominee', 'Rohan Sharma', 'Son', '2019-03-05'),
  guardian: person('guardian', 'Vikram Sharma', 'Father', '1985-11-20'),
};

/**
 * Puts the role before each field name, so 'nominee' and 'Name' give nomineeName. Being a function
 * declaration, it can be called by sample above.
 */
function person(role: string, Name: string, Relationship: string, Dob: string) {
  const fields = {
    Name,
    Relationship,
    Dob,
    Address1: '14, Janpath',
    City: delhi.city,
    State: delhi.state,
    Zip: delhi.zip,
  };
  return Object.fromEntries(Object.entries(fields).map(([field, value]) => [role + field, value]));
}

/**
 * Makes a handler from a function that picks a part of the customer. An undefined part is refused;
 * the address profile builds an object in any case and so is never refused.
 */
const read =
  (part: (customer: CaCustomer) => object | undefined) => (request: BankRequest, session: Session) => {
    const customer = customerOf(request, session);
    // Saved records are spread last and win over the samples. That holds for a key saved as
    // undefined too, so a nominee declined with 'No' stays absent. The result is written to the
    // customer, so later reads see the same records.
    if (!customer.profile) Object.assign(customer, {...sample, ...customer});
    const data = part(customer);
    return data ? ok(data) : refuse('No record was found.');
  };

interface Fee {
  /**
   * Goes up to 3 and ends the reference in each QR code.
   */
  qrCodes: number;
  /** Enquiries since the last QR code. */
  enquiries: number;
  /**
   * A new QR code leaves this as it is; refundFee clears it by dropping the whole record.
   */
  isPaid: boolean;
}

/**
 * lastNumber is kept because the payment route doesn't read from its request whose fee is paid.
 */
const fees = remember('current account fees', () => ({byNumber: {} as Record<string, Fee>, lastNumber: ''}));

/**
 * Creates the record at first use, so that an enquiry before any QR code has one to count in.
 * Callers get the stored object and change it in place.
 */
function feeOf(mobileNo: string, session: Session): Fee {
  const {byNumber} = fees(session);
  byNumber[mobileNo] ??= {qrCodes: 0, enquiries: 0, isPaid: false};
  return byNumber[mobileNo];
}

/**
 * The next feeOf starts afresh, with no QR codes counted and the fee unpaid.
 */
export function refundFee(mobileNo: string, session: Session): void {
  delete fees(session).byNumber[mobileNo];
}

function newQrCode({headers: {customerid: mobileNo}}: BankRequest, session: Session): Reply {
  const fee = feeOf(mobileNo, session);
  const payer = lastStepApplicants[mobileNo]?.payer;
  if (payer === 'noQrCode') return refuse('The payment service is out of reach.');
  // Three codes are given; the fourth request finds qrCodes at 3. Neither this refusal nor the one
  // above changes the count or lastNumber.
  if (fee.qrCodes >= 3) return refuse('No further QR code is given.', {code: 'ONB_412'});
  // The count goes up before the reply is built, so the first code's reference ends in -1.
  // Enquiries restart at 0, which makes a late payer wait the full time again.
  Object.assign(fee, {qrCodes: fee.qrCodes + 1, enquiries: 0});
  fees(session).lastNumber = mobileNo;
  return ok({
    qrString: `upi://pay?pa=fees@vantor&am=499&tr=${mobileNo}-${fee.qrCodes}`,
    planType: 'YEARLY',
    planAmount: '499',
    isVpaNameMatchRequiredForIndividual: payer === 'turnover',
    isTurnoverAboveThreshold: payer === 'turnover',
  });
}

function enquire({headers: {customerid: mobileNo}}: BankRequest, session: Session): Reply {
  const fee = feeOf(mobileNo, session);
  const payer = lastStepApplicants[mobileNo]?.payer;
  // A resumed application asks before its customer has a QR code.
  const hasQrCode = fee.qrCodes > 0;
  // Counted before the checks, so a late payer's tenth enquiry since the last QR code is the first
  // above 9.
  fee.enquiries += 1;
  // The fee is paid but this one reply hides it: isPaid is set first, so the next enquiry skips
  // this branch and reports SUCCESS.
  if (payer === 'sessionEnds' && hasQrCode && !fee.isPaid) {
    fee.isPaid = true;
    return refuse('The session has ended.', {status: '001'});
  }
  // Worked out anew at each enquiry and not stored in isPaid. A secondTry payer fails on the first
  // QR code and succeeds once qrCodes is 2.
  const arrives =
    (payer === 'prompt' && hasQrCode) ||
    (payer === 'late' && fee.enquiries > 9) ||
    (payer === 'secondTry' && fee.qrCodes > 1);
  // Stands before the refusals, so that a fee marked paid by the payment route succeeds even for a
  // payer who is otherwise refused.
  if (fee.isPaid || arrives) return ok({txnStatus: 'SUCCESS'});
  if (payer === 'turnover') return refuse('The payer is not the firm.', {code: 'ONB_418'});
  if (payer === 'refused' || payer === 'secondTry') return refuse('The payment failed.', {code: 'ONB_409'});
  return ok({txnStatus: 'PENDING'});
}

const READER = 'GET /cust_reader/api/v4/secured/customers';

export const currentAccountLastSteps: Replies = {
  [`${READER}/business-profile`]: read(({business}) => business),
  [`${READER}/addressProfile`]: read(({profile = {}, details, corrAddress}) => {
    const {gender, dateOfBirth, addressLine1, addressLine2, addressLine3, city, state, pinCode} = profile;
    // Renames the profile's fields to those of the correspondence address, such as addressLine1 to
    // line1 and pinCode to zip.
    const registeredAddress = {
      line1: addressLine1,
      line2: addressLine2,
      line3: addressLine3,
      city,
      state,
      zip: pinCode,
    };
    return {gender, dateOfBirth, ...details, registeredAddress, corrAddress};
  }),
  [`${READER}/nominees`]: read(({nominee}) => nominee),
  [`${READER}/nominees/guardian`]: read(({guardian}) => guardian),

  '/cust_writer/api/v4/secured/customers/{customerId}/declarations': ok(),
  '/current-account/api/v2/{appId}/getCreditAssessment': ({headers}) =>
    lastStepApplicants[headers.customerhandlenumber]?.credit ?? ok({}, {code: '000'}),

  '/onb-fee/fetch-plans': ok({
    gst: '18',
    monthlyMainCharge: '50',
    subscriptionPlans: [
      {subscriptionType: 'YEARLY', subscriptionAmt: '499'},
      {subscriptionType: 'MONTHLY', subscriptionAmt: '50'},
    ],
  }),
  '/onb-fee/generate-qr-string': newQrCode,
  '/onb-fee/transaction-enquiry': enquire,
  '/pay-the-fee': (_, session) => {
    // Pays for the number that last got a QR code, even if another number has enquired since.
    feeOf(fees(session).lastNumber, session).isPaid = true;
    return ok();
  },
  '/ca_onb/trovik/wdtToken/api/v2/application/update': ok(),
  '/wdtToken/current-account/api/v2/customer/profile': ({body}) =>
    lastStepApplicants[body.customerId]?.getsNoAccount ? refuse('There is no such customer.') : ok({}),
};
