/*
 * Checks what afterVerdict returns for each kind of verdict, one row per case. A row gives the
 * verdict, the fields that differ from the default state, and the expected result. By default a
 * verified GST comes first and an untried IEC second, and the verdict is about the second. The
 * rows start the counts at 2 or 3 to stand on either side of the retry limit.
 */
import {Cont} from '../common/tables/Cont';
import {afterVerdict, type DocumentState} from './afterVerdict';
import {blank} from './documentPair';
import type {Verdict} from './documentRequests';

/**
 * In first place this type stands for the registration the bank has found, which a mismatch leaves
 * verified.
 */
const gst = {...blank, docType: 'GST', docNumber: '07ABCPS1234K1Z5', isVerified: true};
/**
 * Verified as well, but not a GST, so a mismatch of the other document takes its verification
 * away.
 */
const snec = {...blank, docType: 'SNEC', docNumber: 'DL/2020', isVerified: true};
const iec = {...blank, docType: 'IEC', docNumber: 'ABCPS1234K'};
const refusedIec = {...iec, needsEdit: true};

const unverified: Verdict = {end: 'unverified', errorId: 'not in the register'};
const mismatch: Verdict = {end: 'mismatch', errorId: 'another name'};

type Case = [
  title: string,
  verdict: Verdict,
  before: Partial<DocumentState> & {caIndividualFlag?: boolean},
  after: ReturnType<typeof afterVerdict>,
];

test.each<Case>([
  [
    'a third failure is told with the name of the document',
    unverified,
    {documents: [gst, {...iec, failures: 2}]},
    {
      documents: [gst, {...refusedIec, failures: 3}],
      message: {errorId: 'not in the register', docType: 'IEC'},
    },
  ],
  [
    "a fourth failure leaves only an individual's account",
    unverified,
    {documents: [gst, {...iec, failures: 3}]},
    {
      documents: [gst, {...refusedIec, failures: 4}],
      isExhausted: true,
      message: {errorId: Cont.docVerificationExhaust},
    },
  ],
  [
    'a fourth failure ends the opening where no individuals are served',
    unverified,
    {documents: [gst, {...iec, failures: 3}], caIndividualFlag: false},
    {documents: [gst, {...refusedIec, failures: 4}], failure: Cont.stopSolepropJourney},
  ],
  [
    'a third mismatch leaves a found GST verified',
    mismatch,
    {mismatches: 2},
    {documents: [gst, refusedIec], mismatches: 3, message: {errorId: 'another name'}},
  ],
  [
    'a fourth mismatch refuses both documents and leads home',
    mismatch,
    {documents: [snec, iec], mismatches: 3},
    {
      documents: [{...snec, isVerified: false, needsEdit: true}, refusedIec],
      mismatches: 4,
      message: {errorId: Cont.docMisMatchExhaust, endsOpening: true},
    },
  ],
  [
    'another address needs a reason',
    {end: 'verified', hasOtherAddress: true},
    {},
    {documents: [gst, {...iec, isVerified: true}], reason: {chosen: ''}},
  ],
  [
    'a reason that was chosen before stays',
    {end: 'verified', hasOtherAddress: true},
    {reason: {chosen: 'The shop has moved'}},
    {documents: [gst, {...iec, isVerified: true}], reason: {chosen: 'The shop has moved'}},
  ],
  ['a barred customer ends the opening', {end: 'barred'}, {}, {failure: Cont.BLACKLIST}],
  ['a lost reply costs no try', {end: 'failed'}, {}, {message: {errorId: Cont.docDefaultExhaust}}],
])('%s', (_, verdict, {caIndividualFlag = true, ...before}, after) => {
  // `before` is spread last, so a row's fields replace the defaults. `caIndividualFlag` isn't part
  // of the state and has been taken out of `before`; it is true unless a row says otherwise.
  const state = {documents: [gst, iec], mismatches: 0, isExhausted: false, ...before};
  // A returned field that the row doesn't list makes it fail, unless that field is undefined.
  expect(afterVerdict(state, {index: 1, sent: iec, verdict, caIndividualFlag})).toEqual(after);
});
