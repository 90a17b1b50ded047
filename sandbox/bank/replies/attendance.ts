// Attendance and outlet visits. Every outlet is where the phone is, until the phone's position is changed.

import {addDays} from 'date-fns/addDays';
import {format} from 'date-fns/format';
import {parse} from 'date-fns/parse';
import {subDays} from 'date-fns/subDays';
import {AGENTS, OUTLETS} from '../numbers';
import {type Cases, isRightOtp, ok, type Replies, type Reply} from '../reply';
import {picture, portrait} from '../samplePictures';
import {remember, type Session} from '../session';
import {outletOf} from './outlets';

/**
 * The order is counted from 1 within each screenType, not over the whole list. The name is encoded
 * for the link, so 'Leave request' ends it as Leave%20request.
 */
const form = (screenType: string, displayOrder: number, name: string) => ({
  screenType,
  displayOrder,
  name,
  iconURL: picture('Form'),
  link: `https://pages.trovik.example/forms/${encodeURIComponent(name)}`,
});

/**
 * The id is made from the date alone, so two starts on one day share it. The displayDate, such as
 * 05-Feb-26, is also what attendanceBetween matches on, so its format must stay the same in both
 * places.
 */
const entry = (day: Date, time: string, address: string) => ({
  attendanceId: format(day, 'yyyyMMdd'),
  displayDate: format(day, 'dd-MMM-yy'),
  dateTime: time,
  address,
});

/**
 * Without a visit the agent is checked in nowhere. Checking in sets it and checking out clears it,
 * while the started days stay.
 */
interface Day {
  started: ReturnType<typeof entry>[];
  /** The outlet of the open visit. */
  visit?: {Mobile_No: string; [detail: string]: unknown};
}

/** The day of the agent who is signed in. */
export const dayOf = (session: Session) =>
  remember(`day of ${session.mobileNo}`, (): Day => ({started: []}))(session);

/** Every agent has started each of the last 90 days except Sundays. */
const formerDays = () =>
  Array.from({length: 90}, (_, index) => subDays(new Date(), index + 1))
    .filter(day => day.getDay() !== 0)
    .map(day => entry(day, `09:${format(day, 'dd')} AM`, '12, Janpath, Connaught Place, New Delhi 110001'));

/**
 * The days started in this session come first, so a lookup by id finds them before a generated
 * entry of the same date.
 */
const knownDays = (session: Session) => [...dayOf(session).started, ...formerDays()];

/** The days from `start` up to the one before `end`. */
function attendanceBetween(start: string, end: string, session: Session) {
  // Both dates are read as midnight, so the loop below compares whole days. A date that can't be
  // parsed makes the comparison false at once, which leaves no names and a count of 0.
  const [from, to] = [start, end].map(day => parse(day, 'dd-MM-yyyy', new Date()));
  const names = new Set<string>();
  // From 01-02-2026 to 04-02-2026 this collects 01-Feb-26, 02-Feb-26 and 03-Feb-26. To include
  // today, the end has to be tomorrow.
  for (let day = from; day < to; day = addDays(day, 1)) names.add(format(day, 'dd-MMM-yy'));
  // The count covers every calendar day of the range, including the Sundays and other days without
  // an entry, since the pages are reckoned in days and not in entries.
  return {entries: knownDays(session).filter(({displayDate}) => names.has(displayDate)), days: names.size};
}

/**
 * A refused check-in is still an ok reply: CheckIn is false and the description gives the reason.
 */
const refuseCheckIn = (description: string): Reply => ok({CheckIn: false}, {code: '200', description});

function checkIn(outletNo: string, session: Session): Reply {
  const day = dayOf(session);
  // Only one visit can be open. Checking in again at the same outlet passes and writes the visit
  // anew, but another outlet has to wait for the check-out.
  if (day.visit && day.visit.Mobile_No !== outletNo) {
    return refuseCheckIn('Please check out of your earlier location first.');
  }
  // The details are kept in the session because checkinoutdetails later returns them as they are.
  // The coordinates and the limit are text, not numbers.
  day.visit = {
    Mobile_No: outletNo,
    retailerName: outletOf(outletNo).outletName,
    retailerAddress: '14, Shop No. 3, Karol Bagh Market, Pusa Road, New Delhi 110005',
    latitude: '28.6139',
    longitude: '77.2090',
    GEO_CHECKOUT_LIMIT: '150',
  };
  // The fields added here belong to this reply alone and aren't stored with the visit.
  return ok({...day.visit, CheckIn: true, inactivityLimit: 5, isOutletSummeryEnabled: true});
}

export const cases: Cases = [
  [AGENTS.teamLead, 'agent who checks in with the OTP that the outlet was sent'],
  [AGENTS.ofRetailersAndMerchants, "agent who has the merchant's QR code too"],
  [AGENTS.atMetroStations, "agent who checks in with a station's number"],
  [AGENTS.ofMerchants, 'agent who has only the QR code'],
  [OUTLETS.retailer, 'an outlet, like every number from here on; the scanner reads its code'],
  ['123456', "the outlet's OTP"],
  ['The poster hangs', 'a remark for the check-out'],
];

export const attendance: Replies = {
  '/app-services/v1/users/attendanceview': ({body: {startDate, endDate}}, session) => {
    const {entries, days} = attendanceBetween(startDate, endDate, session);
    // A page stands for 20 days, so a range of 31 days gives 2 pages. The entries themselves
    // aren't cut into pages: each reply holds those of the whole range.
    return ok({
      attendance: entries,
      totalPageCount: Math.ceil(days / 20),
      attendViewAbsentPresentDayMsg: 'You have not started your day yet.',
      attendViewAbsentOldDayMsg: 'You did not start your day on this date.',
    });
  },
  '/app-services/v2/users/attendance-upload': ({body}, session) => {
    // A single reading of the clock gives both the id and the time, so they can't fall on
    // different days around midnight.
    const now = new Date();
    dayOf(session).started.push(entry(now, format(now, 'hh:mm a'), body.address.address));
    return ok({});
  },
  '/app-services/v1/attendanceDetailsById': ({body: {attendanceId}}, session) => {
    // Searches the same list that the attendance view is drawn from, so the ids listed there can
    // be found here.
    const found = knownDays(session).find(day => day.attendanceId === attendanceId);
    return ok({
      encryptedSelfie: portrait,
      address: found?.address,
      displayDate: `${found?.displayDate} ${found?.dateTime}`,
    });
  },

  '/app-services/v1/dashboard/checkinoutdetails': (_, session) => {
    const {visit} = dayOf(session);
    // The payload is null when no visit is open, and inOrOut appears only with an open one.
    return ok(visit ? {...visit, inOrOut: 'LATEST_STATUS_CHECKIN'} : null);
  },
  '/app-services/v1/dashboard/check-in': ({body}, session) =>
    isRightOtp(body.otpCode)
      ? checkIn(body.outletNo, session)
      : refuseCheckIn('The OTP is not correct. Please try again.'),
  '/app-services/v1/dashboard/check-in/NCMC': ({body}, session) => checkIn(body.outletNo, session),
  // The payment address of a merchant begins with the mobile number.
  '/app-services/v1/merchant/checkIn/details': ({body: {vpa}}) =>
    ok({MerchantDetail: {contactNo: /^\d{10}(?=@)/.exec(vpa)?.[0]}}),
  '/app-services/v1/dashboard/check-out': (_, session) => {
    dayOf(session).visit = undefined;
    return ok({});
  },
  '/app-services/v1/captureLocationDetails': ok({}),
  '/app-services/v2/compliance/capture': ({body: {type}}) => ok({documentId: `document-${type}`}),
  '/app-services/v2/checkInImages/remove': ok({}),

  '/app-services/v1/loadcheckinconfig': ok({
    checkInConfig: {imageConfig: {compliance: true, marketingActivity: false, shopBranding: false}},
    formIconList: [
      form('HOMESCREEN', 1, 'Market feedback'),
      form('HOMESCREEN', 2, 'Leave request'),
      form('CHECKIN', 1, 'Outlet survey'),
    ],
  }),
};
