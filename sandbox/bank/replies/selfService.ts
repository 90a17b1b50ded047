// A current-account holder's self-service.
import {type Holder, holderOf, PASSCODE} from '../holders';
import {type Cases, ok, type Replies, type Reply, refuse} from '../reply';
import type {BankRequest} from '../request';
import {remember, type Session} from '../session';
import {currentEntries, sweepEntries} from '../statements';

/**
 * Answers a current-account holder's requests: login, profile, balance, passcode reset, payees,
 * transfers, sweep-in and statements. Each entry goes through forHolder, which finds the holder or
 * replies that the session has expired; withPasscode adds a check of the typed passcode before the
 * entry's own answer runs. Typed values such as an amount of '11' choose the outcome through small
 * lookup tables. A reset, a payee change and a sweep-in alter the holder object, while accepted
 * transfers are kept by session. A transfer has to be posted before the enquiry can find its
 * amount.
 */
const ONE_TIME_CODE = '4321';

export const cases: Cases = [
  [PASSCODE, 'passcode of both holders, until it is reset; any other is wrong'],
  ['9018', 'passcode: blocked'],
  ['9019', 'passcode: expired'],
  ['5030', 'passcode: technical issue'],
  ['4010', 'passcode: the session has expired'],
  ['Meera', 'first name for a reset, with any day of birth; any other does not match'],
  ['Busy', 'first name: too many resets'],
  [ONE_TIME_CODE, 'one-time code of a reset; any other is wrong'],
  ['9145', 'one-time code: blocked'],
  ['9811100009', "a new payee's mobile number"],
  ['9811100001', 'payee: already added'],
  ['9811100113', 'payee: no account at the bank'],
  ['501002003005', "a new payee's account number"],
  ['NRMV0001201', "a payee's IFSC"],
  ['XXXX0000000', 'IFSC: unknown'],
  ['500', 'transfer or sweep-in: successful'],
  ['11', 'transfer or sweep-in: pending'],
  ['12', 'transfer or sweep-in: failed'],
  ['13', 'transfer: slow at the bank, then successful'],
  ['14', 'transfer: its reply is lost, the enquiry finds it successful'],
  ['15', 'transfer: the enquiry is refused, so it is pending'],
  ['16', 'transfer: balance too low'],
  ['17', 'transfer: refused for another reason'],
  ['18', 'transfer: stopped by the gateway'],
  ['refused@shop.in', 'e-mail address for a statement: refused'],
];

/**
 * Puts the code in meta beside status 0, whereas refused below gives status 1 and a code that
 * names the reason.
 */
const done = (data?: unknown) => ok(data, {code: '000'});
const refused = (code: string, description = 'Refused') => refuse(description, {code});
/**
 * Unlike a refusal, this has HTTP status 401 and a bare body without meta. It serves both a
 * request without a holder and the passcode '4010'.
 */
const expired: Reply = {status: 401, body: {exp: 'token expired'}};

type Answer = (holder: Holder, request: BankRequest, session: Session) => Reply;

/**
 * The holder is looked up on each request, not when the table is built, so an answer can rely on
 * having one.
 */
const forHolder =
  (answer: Answer): Replies[string] =>
  (request, session) => {
    const holder = holderOf(request, session);
    return holder ? answer(holder, request, session) : expired;
  };

/**
 * The keys are typed passcodes, and `wrong` is the fallback for any that isn't listed. Number keys
 * become text in an object, so the typed '9018' finds 9018.
 */
const ofAccounts = {wrong: 'MPIN_9017', 9018: 'MPIN_9018', 9019: 'MPIN_9019', 5030: '503'};
/**
 * There is no entry for 9019 here, so with payees and transfers that passcode gets the fallback
 * 'P2B110'.
 */
const ofPayees = {wrong: 'P2B110', 9018: 'P2B116', 5030: 'P2B100'};

/** Answers only if the passcode is right. `codes` are this service's error codes for the wrong ones among the cases. */
const withPasscode = (codes: Record<string, string>, answer: Answer) =>
  forHolder((holder, request, session) => {
    // The holder's own passcode is compared first. If a reset has set it to '9018', that value is
    // accepted and no longer leads to the code for a blocked one.
    const {mpin} = request.body;
    if (mpin === holder.passcode) return answer(holder, request, session);
    return mpin === '4010' ? expired : refused(codes[mpin] ?? codes.wrong);
  });

/** The amounts of the transfers that the bank has accepted, by request id and by transaction id. */
const transfersOf = remember('transfers', (): Record<string, string> => ({}));

/**
 * These replies are given before the transfer is recorded, so a later enquiry with the same new
 * request id finds no amount and is refused with 'P2B100'.
 */
const refusedTransfers: Record<string, Reply> = {
  16: refused('P2B114'),
  17: refused('P2B100'),
  18: {status: 403, body: '<h1>Forbidden</h1>'},
};

/**
 * These replies are given after the transfer is recorded. The sender of 13 waits 3 seconds and
 * gets 'P2B112', the sender of 14 gets a 504, and the enquiry then reports errorCode 0 for both.
 */
const unclearTransfers: Record<string, Reply> = {
  13: {...refused('P2B112'), delay: 3000},
  14: {status: 504, body: '<h1>Gateway Time-out</h1>'},
};

/**
 * Used by the enquiry only. An amount that isn't listed counts as 0: '12' gives 1, '500' gives 0.
 */
const errorCodes: Record<string, number> = {11: 2, 12: 1};

/**
 * Amounts listed here are refused before any balance changes.
 */
const sweepCodes: Record<string, string> = {11: 'VTM_SWI_021', 12: 'VTM_SWI_005'};

const BENEFICIARIES = '/ca_p2b/api/v1/beneficiaries';

export const selfService: Replies = {
  '/ca_login/current-account/v2/jwt-token/create': withPasscode(ofAccounts, () => done('sandbox-login')),
  '/ca_services/current-account/api/v2/customer/profile': forHolder(({profile, profileFails}) =>
    profileFails ? refused('503') : done(profile),
  ),
  '/ca_services/WithMpin/current-account/api/v2/customer/profile': withPasscode(ofAccounts, ({profile}) =>
    done(profile),
  ),
  '/ca_services/current-account/api/v2/balance/customer': forHolder(({sweepBalance}) =>
    sweepBalance === undefined ? refused('VTM_SW_002') : done({balance: String(sweepBalance)}),
  ),

  '/ca_onb/auth/api/v1/mpin/reset': forHolder(({profile}, {body}) => {
    if (body.firstName === 'Busy') return refused('MPIN_9013', 'Too many resets today. Please try tomorrow.');
    // Case is ignored, so 'MEERA' equals 'Meera'. A profile without a first name gives undefined,
    // which equals no text, so the reset is refused.
    const isKnown = body.firstName.toLowerCase() === profile.name?.firstName?.toLowerCase();
    return isKnown ? done({resetId: 'sandbox-reset'}) : refused('MPIN_9876');
  }),
  '/ca_onb/auth/api/v1/mpin/change': forHolder((holder, {body}) => {
    // In this request `oldMpin` carries the one-time code, not the former passcode.
    if (body.oldMpin !== ONE_TIME_CODE) return refused(body.oldMpin === '9145' ? '99145' : '99105');
    // This is the field that withPasscode and the account statement compare with, so they expect
    // the new passcode from here on.
    holder.passcode = body.newMpin;
    return done();
  }),

  [`${BENEFICIARIES}/use-case/{useCase}/customer/{id}`]: forHolder(({beneficiaries}, {at}) =>
    done(beneficiaries.filter(({useCaseId}) => useCaseId === at.useCase)),
  ),
  [BENEFICIARIES]: withPasscode(
    ofPayees,
    ({beneficiaries}, {body: {mpin, customerId, ...payee}}, session) => {
      // The passcode and customer id are split off in the parameters, so `payee` holds just what
      // may be saved and the passcode doesn't end up in the list of payees.
      const number = payee.beneficiaryMobileNumber;
      if (number === '9811100113') return refused('P2B113');
      if (payee.beneficiaryIfsc === 'XXXX0000000') return refused('P2B109');
      if (beneficiaries.some(saved => saved.beneficiaryMobileNumber === number)) return refused('P2B108');
      const beneficiaryBankName = 'Narmada Valley Bank';
      // The bank name and id come after the spread, so they win over fields of the same name in
      // the request. With 7 requests in the session the id is 'N7', and the delete entry matches
      // on it.
      beneficiaries.push({...payee, beneficiaryBankName, beneficiaryId: `N${session.requests.length}`});
      return done();
    },
  ),
  [`${BENEFICIARIES}/delete`]: withPasscode(ofPayees, (holder, {body}) => {
    // An id that no payee has leaves the list as it was, and the reply is still a success.
    holder.beneficiaries = holder.beneficiaries.filter(saved => saved.beneficiaryId !== body.beneficiaryId);
    return done();
  }),

  'POST /ca_p2b/p2b/api/v1/transactions': withPasscode(ofPayees, (_, {body, headers}, session) => {
    if (body.beneficiaryMobileNumber === '9811100113') return refused('P2B113');
    if (refusedTransfers[body.amount]) return refusedTransfers[body.amount];
    const transactionId = `T${session.requests.length}`;
    // Must come before the reply is chosen: amounts 13 and 14 get an unclear reply, and only this
    // record lets the enquiry settle them.
    Object.assign(transfersOf(session), {
      [headers['x-request-id']]: body.amount,
      [transactionId]: body.amount,
    });
    return unclearTransfers[body.amount] ?? done({transactionId});
  }),
  'GET /ca_p2b/p2b/api/v1/transactions': forHolder((_, {query}, session) => {
    const amount = transfersOf(session)[query.xRequestId];
    // An unknown request id and the amount '15' get the same refusal, so the enquiry doesn't tell
    // them apart.
    if (!amount || amount === '15') return refused('P2B100');
    // The amount was stored as sent and is given two decimals here: '500' becomes '500.00'.
    return done({
      errorCode: errorCodes[amount] ?? 0,
      amount: Number(amount).toFixed(2),
      referenceNo: '608914237701',
    });
  }),

  '/ca_services/ca_sweepin': withPasscode(ofAccounts, (holder, {body: {amount}}) => {
    if (sweepCodes[amount]) return refused(sweepCodes[amount]);
    // What leaves the sweep balance is added to the account below: 20000 less 500 leaves 19500.
    holder.sweepBalance = (holder.sweepBalance ?? 0) - Number(amount);
    for (const {balance} of holder.profile.accountList ?? []) {
      // Both sides are made numbers because + would join texts: '1000' and '500' must give 1500,
      // not '1000500'.
      if (balance) balance.availableBalance = Number(balance.availableBalance) + Number(amount);
    }
    return done({txnId: 'SW40021877'});
  }),

  '/ca_transaction_history': forHolder(({passcode}, {body}) =>
    body.customerAuthValue !== passcode || body.email === 'refused@shop.in'
      ? {body: {code: '1'}}
      : {body: {code: '0', txnList: currentEntries(body.fromDate, body.toDate)}},
  ),
  '/ca_services/ca_transaction_history': forHolder(({sweepBalance}, {body}) => {
    // Compares with undefined, so a holder whose sweep balance is 0 still gets a statement.
    if (sweepBalance === undefined) return refused('VTM_SW_002');
    const accountStatement = sweepEntries(body.fromDate, body.toDate);
    // A period without entries is answered with a refusal code, not with an empty list.
    return accountStatement.length
      ? done({accountStatementDetails: {accountStatement}})
      : refused('VTM_SW_000');
  }),
};
