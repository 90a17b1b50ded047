// Bill payment, in both editions. The hosts' network bridges bring the requests here.

import {billerWith, billOf, dependentsOf, formOf} from '../billers';
import {type Cases, ok, type Replies, type Reply, refuse} from '../reply';
import type {BankRequest} from '../request';
import {picture} from '../samplePictures';

export const cases: Cases = [
  ['Delhi', 'has the billers below; Punjab has a single one, and those of Goa fail to load'],
  ['City Power', 'one bill, which may be paid with another amount'],
  ['Northern Grid', 'several bills, each with its own fee'],
  ['Prepaid Meters', 'validate and pay'],
  ['Solar Co-operative', 'direct pay, without a bill'],
  ['Smart Top-up', 'an amount with fee and total, up to ₹10,000'],
  ['Industrial Supply', "above the day's limit: a retailer is asked for the customer's PAN"],
  ['Ring Road Power', 'has no bill for the customer'],
  ['Ridge Electric', 'the payment is refused'],
  ['Riverside Electric', 'the reply to the payment is lost'],
  ['Piped Gas', "in the category Gas, which a retailer pays on the bank's page"],
  ['ABCDE1234F', 'the PAN that is accepted'],
  ['ZZZZZ9999Z', 'a barred PAN: the refusal closes bill payment'],
];

/**
 * The limit itself still passes: 49,999 is accepted and 50,000 is refused. The text of the refusal
 * repeats the figure, so change both together.
 */
const DAY_LIMIT = 49_999;

/**
 * The keys are the codes that requests carry in their path, and they are matched exactly, so
 * Fastag must keep its mixed case. Their order is the order of the list that is sent.
 */
const categories = {
  ELECTRICITY: 'Electricity',
  GAS: 'Gas',
  Fastag: 'FASTag',
  WATER: 'Water',
  BROADBAND: 'Broadband',
  DTH: 'DTH',
  LANDLINE: 'Landline Postpaid',
  LOAN: 'ऋण भुगतान',
  INSURANCE: 'Insurance',
  TAX: 'Municipal Tax',
};

export const categoryResponseList = {
  rowCount: 2,
  columnCount: 4,
  categories: Object.entries(categories).map(([subCategory, title]) => ({
    title,
    subCategory,
    iconUrl: picture(title),
    androidDeepLink: `vantor://bills?subCategory=${subCategory}`,
  })),
};

/**
 * Shared by the payment page and the retailer's direct payment, so that a refusal reads the same
 * in both.
 */
const declined = 'The biller has declined this payment.';

/** The host reports this reply as a failure. */
const lost: Reply = {status: 504, body: {messageText: 'The bank did not answer in time.'}};

/**
 * Serves the retailer's and the merchant's route alike. Gas is the only category with another
 * paymentChannel.
 */
const form = ({at}: BankRequest) =>
  ok({
    title: categories[at.category as keyof typeof categories],
    heading: 'Biller Details',
    paymentChannel: at.category === 'GAS' ? '2.1' : '1.0',
    fields: formOf(at.category),
  });

/**
 * One handler for fetching and validating, since both look up a bill by biller, mobile number and
 * consumer number. When billOf gives nothing, the customer gets a refusal and not an empty list of
 * fields.
 */
function bill({body}: BankRequest) {
  const fields = billOf(body.biller, body.customerMobileNo, body.consumerNo);
  return fields ? ok({fields}) : refuse('No bill is due for this consumer number.');
}

/**
 * The biller decides the outcome: RIDGE is refused, RIVER gets the 504, and any other one leads to
 * a page whose path holds the biller and the total amount.
 */
function paymentPage({body}: BankRequest) {
  if (body.biller === 'RIDGE') return refuse(declined);
  if (body.biller === 'RIVER') return lost;
  return ok({redirectionUrl: `https://pay.vantor.example/${body.biller}/${body.totalAmount}`});
}

/**
 * Bypasses ok because a picture is sent as it is, with its own content type, and not as a payload.
 */
const drawing = (shapes: string, viewBox: string): Reply => ({
  type: 'image/svg+xml',
  body: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${shapes}</svg>`,
});

/**
 * Sent for any picture name under BBPS-COU, including the one that the ui-configs reply points to.
 * The path ends in .png, but the type declares an SVG.
 */
const logo = drawing(
  '<rect y="12" width="80" height="36" rx="8" fill="#43425D"/><text x="40" y="37" fill="#fff" font-family="sans-serif" font-size="20" text-anchor="middle">BBPS</text>',
  '0 0 80 60',
);

/**
 * The convenience fee is one percent, rounded up, and the platform fee of 2 starts above 1000: an
 * amount of 250 costs 3 and 0, 1000 costs 10 and 0, and 1001 costs 11 and 2.
 */
export const billPayment: Replies = {
  '/utl/frontend/retailer/utility/categories': ok(categoryResponseList),
  '/api/v1/merchant/utility/categories': ok(categoryResponseList),

  '/utl/frontend/retailer/fields/{version}/{category}/1': form,
  '/utl/frontend/fields/{version}/{category}/1': form,
  '/utl/frontend/dependentFields/{version}/{criteria}': ({at}) => {
    // The criteria from the path select the fields. If dependentsOf has none for them, the billers
    // count as failed to load, which is a refusal and not an empty form.
    const fields = dependentsOf(at.criteria);
    return fields ? ok({fields}) : refuse('The billers of this state are not available right now.');
  },

  '/utl/frontend/retailer/fetchBill/{version}/{category}': bill,
  '/utl/frontend/validateBill/{version}/{category}': bill,
  '/utl/frontend/merchant/fetchBill/{version}/{category}': bill,

  '/utl/frontend/fetchCustCCF': ({body}) =>
    ok({
      cusConvFee: {fieldName: 'Convenience Fee', ccfValue: Math.ceil(body.paymentAmt / 100)},
      couCusConvFee: {fieldName: 'Platform Fee', ccfValue: body.paymentAmt > 1000 ? 2 : 0},
    }),

  '/utl/frontend/limit/enquiry': ({body}) =>
    body.amount > DAY_LIMIT
      ? refuse("Payments above ₹49,999 a day need the customer's PAN.", {code: 'VTMHEP202'})
      : ok(),

  '/utl/frontend/pan/panValidation': ({body}) => {
    // Tested first, because the line below would refuse this PAN too, but with PAN_001. The code
    // is what sets a barred PAN apart from one that merely isn't verified.
    if (body.pan === 'ZZZZZ9999Z') return refuse('This PAN may not be used for payments.', {code: 'PAN_002'});
    return body.pan === 'ABCDE1234F' ? ok() : refuse('The PAN could not be verified.', {code: 'PAN_001'});
  },

  '/payUtilityBillCouponRet.action': ({body}) => {
    // Goes out with the success and with the decline. The lost reply carries no token.
    const token = 'sandbox-next-token';
    // A decline comes without a status of its own and has a messageText in place of the bill's
    // amount and biller.
    if (body.biller === 'RIDGE') return {body: {messageText: declined, token}};
    if (body.biller === 'RIVER') return lost;
    return {body: {billAmount: body.paymentAmt, billerName: billerWith(body.biller)?.value, token}};
  },

  '/utl/frontend/payment/initiatepayment': paymentPage,
  '/utl/frontend/merchant/payment/initiatepayment': paymentPage,

  '/utl/frontend/v1/ui-configs/load': ok([
    {key: 'BBPS_CONNECT_LOGO', value: {value: 'https://assets.vantor.example/BBPS-COU/configured.png'}},
  ]),
  '/BBPS-COU/{name}.png': logo,
  '/bluearrow.png': drawing(
    '<path d="M2 2l7 7 7-7" fill="none" stroke="#027bfc" stroke-width="2.5"/>',
    '0 0 18 12',
  ),
};
