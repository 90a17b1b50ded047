// A retailer's re-KYC and shop address, and the status of applications.
import {getDistanceFromLatLonInKm} from '@/shared/distance';
import {consentsFor, natureOfBusinesses, tenureOfShops} from '../rekyc/contents';
import {
  admitted,
  admittedToRekyc,
  profileDetails,
  type Renewal,
  renewalOf,
  retailers,
  STEP_FIELDS,
  type StepField,
} from '../rekyc/renewals';
import {distributorStatus, onboardedRetailers, renewalStatus, WITHOUT_DATA} from '../rekyc/statuses';
import {type Cases, isRightOtp, ok, type Replies, type Reply, refuse, wrongOtp} from '../reply';
import type {BankRequest} from '../request';
import type {Session} from '../session';

/**
 * The retailers' descriptions come from their own table, where the first item of each entry is the
 * text.
 */
export const cases: Cases = [
  ...Object.entries(retailers).map(([mobileNo, [about]]): Cases[number] => [mobileNo, about]),
  ['123456', 'every OTP'],
  ['9000000708', 'status of a distributor, a shop update or a re-KYC: with stages'],
  [WITHOUT_DATA, 'any status: without data'],
  ['9000000712', 'onboarding status: a retailer who has signed up'],
  ['9000000713', 'onboarding status: rejected and failed'],
];

/**
 * Given for a missing or foreign token, and for one that has run out midway.
 */
const expired: Reply = {status: 401, body: {message: 'Unauthorized'}};

/** A reply about the retailer whose token the request carries. */
const forRetailer =
  (reply: (renewal: Renewal, request: BankRequest) => Reply) => (request: BankRequest, session: Session) => {
    // Takes the digits after 'renewal-' and ignores what follows them. If the header is missing,
    // nothing matches and the request counts as expired.
    const mobileNo = /^renewal-(\d+)/.exec(request.headers['x-access-token'])?.[1];
    if (!mobileNo) return expired;
    const renewal = renewalOf(mobileNo, session);
    // The token of a retailer with expires works until the first step is done. From then on, every
    // request through forRetailer gets a 401 and leaves the renewal as it is.
    return renewal.expires && renewal.done.length > 0 ? expired : reply(renewal, request);
  };

/**
 * Changes the renewal in place, so later requests see the step. Without a step nothing is
 * recorded, not even saved, and the reply is still a success. A step done twice is listed twice,
 * which changes nothing, as the list is only asked what it contains and whether it is empty.
 */
function finish(renewal: Renewal, step: StepField | undefined, saved: Partial<Renewal> = {}): Reply {
  if (step) Object.assign(renewal, saved, {done: [...renewal.done, step]});
  return ok({});
}

/** The first step that isn't done is due. Once the last one is done, all are locked. */
function statesOf({done}: Renewal) {
  // STEP_FIELDS gives the order. No step due means that all are done.
  const due = STEP_FIELDS.find(field => !done.includes(field));
  // With the first two steps done, these are COMPLETED, the third is PENDING and the rest are
  // PENDING_LOCKED. Once the last is done, all change to COMPLETED_LOCKED together.
  const statusOf = (field: StepField) => {
    if (done.includes(field)) return due ? 'COMPLETED' : 'COMPLETED_LOCKED';
    return field === due ? 'PENDING' : 'PENDING_LOCKED';
  };
  // The first two never change here, as they aren't among the steps recorded by finish. The
  // documents wait for the CRM as soon as no step is due.
  return {
    aadhaarState: {status: 'COMPLETED_LOCKED'},
    profileState: {status: 'COMPLETED'},
    docUploadState: {status: due ? 'COMPLETED' : 'PENDING_CRM'},
    ...Object.fromEntries(STEP_FIELDS.map(field => [field, {status: statusOf(field)}])),
  };
}

/**
 * The saved shop holds the id of its business, while the summary shows the name, so the id is
 * looked up. An unknown id leaves the name undefined.
 */
const summaryOf = ({shop}: Renewal) => ({
  legalEntity: 'Sole Proprietorship',
  profileDetails,
  shopDetails: {
    ...shop,
    natureOfBusiness: natureOfBusinesses.find(row => row.natureOfBusinessId === shop.natureOfBusiness)
      ?.natureOfBusiness,
  },
  documentDetails: {
    documents: [
      {docType: 'PAN', docNumber: profileDetails.panNumber, docUrl: 'documents/retailers/pan-card.pdf'},
      {docType: 'GST certificate', docNumber: profileDetails.gstNumber, docUrl: ''},
    ],
  },
});

/**
 * Consents that complete a step of their own. Any other type finds no entry, and finish then saves
 * nothing but still replies with success.
 */
const stepOfConsent: Record<string, StepField> = {
  FATCA_CRS_0: 'fatcaState',
  DUE_DILIGENCE_0: 'dueDiligState',
};

/**
 * Makes a handler for each kind of status; they differ in the last stage alone. The number without
 * data gets an empty list here, but null in the distributor's lookup.
 */
const statusOf =
  (lastStage: string) =>
  ({body}: BankRequest) =>
    ok({retailers: body.retailerNumber === WITHOUT_DATA ? [] : [renewalStatus(lastStage)]});

/**
 * Requests after the OTP go through forRetailer and need the token; the OTP checks, the file
 * upload and the status lookups don't. The deviation check accepts a position less than 0.2 km, or
 * 200 metres, from the shop. Capturing an address records a step just for a retailer with expires,
 * which makes the token run out at the next request. For the static contents, a usecase becomes a
 * prefix with an underscore, and without one the prefix is empty. File ids contain the number of
 * requests in the session, so they rise with it.
 */
export const rekyc: Replies = {
  '/rekyc2/otp/application/verify': ({body}) =>
    isRightOtp(body.otpCode) ? ok(admittedToRekyc(body.customerId)) : wrongOtp,
  '/rekyc2/application/dashboard/{appId}': forRetailer(renewal => ok(statesOf(renewal))),
  '/captureLatLong/api/v1/deviationCheck': forRetailer(({shopPosition: shop}, {headers}) =>
    getDistanceFromLatLonInKm(shop.latitude, shop.longitude, headers.latitude, headers.longitude) < 0.2
      ? ok()
      : refuse("You are not at the retailer's registered shop. Please go there and try again."),
  ),
  '/rekyc2/shop-details': forRetailer(({shop}) => ok(shop)),
  '/rekyc2/update/shop-details': forRetailer((renewal, {body}) =>
    finish(renewal, 'shopDetailState', {shop: body}),
  ),
  '/rekyc2/summary': forRetailer(renewal => ok(summaryOf(renewal))),
  '/rekyc2/summary/review': forRetailer(renewal => finish(renewal, 'summaryState')),
  '/rekyc2/application/aua': forRetailer((renewal, {body}) =>
    finish(renewal, body.auaType === 'RET' ? 'retAuaState' : 'trovikAuaState'),
  ),

  '/shopAddUpd/application/verify': ({body}) =>
    isRightOtp(body.otpCode) ? ok(admitted(body.customerId)) : wrongOtp,
  '/shopAddUpd/captureAddress': forRetailer(renewal =>
    finish(renewal, renewal.expires ? 'shopDetailState' : undefined),
  ),
  '/shopAddUpd/shopDetails': forRetailer(() => ok({actorName: profileDetails.fullName})),
  '/rekyc2/shop-update/aua': forRetailer(() => ok({})),
  '/shopAddUpd/updateStatus': forRetailer(() => ok({})),

  // For both flows
  '/rekyc2/getstatic-contents': forRetailer((_, {query}) =>
    ok({natureOfBusinesses, tenureOfShops, consents: consentsFor(query.usecase ? `${query.usecase}_` : '')}),
  ),
  '/api/v1/dms/file-upload': (_, {requests}) => ok({fileRequestId: `file-${requests.length}`}),
  '/rekyc2/save-consent': forRetailer((renewal, {body}) =>
    finish(renewal, stepOfConsent[body.consents[0]?.consentType]),
  ),

  // Lookups of a status
  '/post-onb/application-status/{mobileNo}': ({at}) =>
    ok(at.mobileNo === WITHOUT_DATA ? null : distributorStatus),
  '/shop-update/summary-view': statusOf('Address updated'),
  '/rekyc2/summary-view': statusOf('Re-KYC approval'),
  '/api/v1/retailers/Onboarding/list/Stages': ({body}) => ok({retailers: onboardedRetailers(body)}),
};
