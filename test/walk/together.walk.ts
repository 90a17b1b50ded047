// Uses several features in one run of the app, and checks what reaches the bank and the host.

import type {LaunchData} from '@/currentaccount/App';
import {type Holder, imran, meera} from '~sandbox/bank/holders';
import {AGENTS, APPLICANTS, MEMBERS, OUTLETS, RETAILERS} from '~sandbox/bank/numbers';
import type {BankRequest} from '~sandbox/bank/request';
import {retailerRecord} from '~sandbox/host/modules/retailerHost';
import type {PreviewHost} from '~sandbox/preview/run';
import {type Phone, walkOnPhone} from './phone';
import * as account from './steps/currentAccount';
import {type Customer, OTP} from './steps/customer';
import * as distributors from './steps/distributor';
import * as retailers from './steps/retailer';
import {enterFirstPasscode, enterPasscode, fetchBill} from './steps/tillora';
import {enterOtp, finishSteps, startDay} from './steps/visit';

/**
 * Lives in the page and not in the test's process. Functions given to page.evaluate run over there
 * and cannot see the variables here, so values are handed to them as arguments.
 */
declare const host: PreviewHost;

// The first walk is as long as three of the others.
jest.setTimeout(420_000);

/**
 * Signs in for most of the walks below, and its number is searched for where another agent has
 * taken over.
 */
const AGENT = AGENTS.teamLead;
const OUTLET = OUTLETS.retailer;

/** Goes some steps, and returns what bank and host were told during them. */
async function record({page, bankLog}: Phone, steps: () => Promise<void>) {
  // The bank's log is kept and just its length noted: with 40 requests before and 47 after, the
  // last seven are returned. Later checks can thus still read the log of the whole run.
  const before = (await bankLog()).length;
  // The host's calls are thrown away instead. `void` keeps the removed ones from being sent back
  // as a result.
  await page.evaluate(() => void host.calls.splice(0));
  await steps();
  const requests = (await bankLog()).slice(before);
  const calls = await page.evaluate(() => JSON.stringify(host.calls));
  return {requests, all: JSON.stringify(requests) + calls};
}

type Recorded = Awaited<ReturnType<typeof record>>;

/**
 * Looks for each mark as a part of the text, so a number is also found inside a token such as
 * agent-<number>. The result keeps the order of the marks and names each at most once per entry,
 * however often it occurs.
 */
const findMarks = ({all}: Pick<Recorded, 'all'>, marks: string[]) => marks.filter(mark => all.includes(mark));

/**
 * Compares only the end of the path and keeps the order of the log, so the last entry is the
 * latest request.
 */
const sentTo = (requests: BankRequest[], end: string) => requests.filter(({path}) => path.endsWith(end));

/**
 * Gives each value once, without the requests that lack the header, and sorted. Three requests
 * with 'b', nothing and 'b' give ['b']. Expected lists must therefore be in sorted order too.
 */
const headerValues = ({requests}: Recorded, name: string) =>
  [...new Set(requests.map(({headers}) => headers[name]))].filter(Boolean).sort();

/** Takes no pictures, since the features' own walks do, and skips the pauses between the requests for a state. */
function withoutPauses(phone: Phone): Phone {
  const {page, skip} = phone;
  page.on('requestfinished', request => {
    // Matches /state/phone and /enquiry as whole words, also before a query. Nobody waits for this
    // listener, so a skip that fails, for instance because the page has closed, is caught here and
    // does not become an unhandled rejection.
    if (/\/(state\/phone|enquiry)\b/.test(request.url())) skip(2000).catch(() => undefined);
  });
  return {...phone, shoot: async () => undefined};
}

/** Signs in and begins a visit, then goes back to the home. */
async function beginVisit(phone: Phone) {
  const {page, logIn, press, pressEach, see, type} = phone;
  // Comes before the sign-in, so that the timers set from then on run by a clock that the test can
  // move.
  await page.clock.install();
  await logIn(AGENT);
  await see('Market feedback');
  await startDay(phone);
  await press('Check-In');
  await type('mobile number', OUTLET);
  await enterOtp(phone);
  await see('Open two savings accounts');
  // Leaves the visit without checking out. It stays open while the walks do other things.
  await pressEach('Back', 'Back');
}

/**
 * Goes from the home back to the home, so that another customer can follow.
 */
async function onboardDistributor(phone: Phone, customer: Customer) {
  const {pressEach, see, type} = phone;
  await distributors.askForCode(phone, customer.mobileNo);
  await type('Enter verification code', OTP);
  await pressEach('Verify', 'Start App');
  await distributors.enterDetails(phone, customer);
  await distributors.enterAccount(phone, '50100234567891');
  // enterAccount fills in the account but neither this code nor the button after it.
  await type('IFSC code', 'NRMV0001201');
  await pressEach('Proceed', 'Security type', 'Mobility');
  await distributors.photograph(phone);
  await pressEach('Proceed');
  await see('Add More Document');
  await distributors.uploadDocument(phone, 'Utility bill');
  await pressEach('Proceed');
  await see('UTILITY_BILL.pdf');
  // The application's number is made from the customer's, so the closing text shows whose
  // application has gone through.
  await distributors.sign(phone, `Your application number is DST${customer.mobileNo}`);
}

async function onboardRetailer(phone: Phone, customer: Customer) {
  await retailers.openApplication(phone, customer.mobileNo);
  await retailers.signUp(phone, customer);
}

/**
 * Also ends at the home. It suits only a customer whose Aadhaar number ends in 0124, since that
 * ending is looked for here and in account.declare.
 */
async function openAccount(phone: Phone, customer: Customer) {
  const {pressEach, see, type} = phone;
  await account.askForCode(phone, customer.mobileNo);
  await type('Enter Verification Code', OTP);
  await pressEach('Yes', 'Proceed');
  await account.enterDocuments(phone, customer);
  await see('********0124');
  await pressEach('Fingerprint');
  await account.enterIndividual(phone);
  await see('Nomination?');
  // The steps already filled in are still in the page, so 'No' and 'Proceed' must go to the step
  // in front.
  const agent = account.agentOn(phone);
  await agent.press('No');
  await agent.proceed();
  await account.declare(phone);
  await account.authenticate(phone);
  await pressEach('Home');
}

/** Texts that only this customer's requests may contain. The number is also part of the customer's tokens and ids. */
function marksOf(customer: Customer, {all}: Recorded): string[] {
  // With the flag g, match() returns all the matches, or null if there are none.
  const found = (pattern: RegExp) => all.match(pattern) ?? [];
  return [
    ...Object.values(customer),
    ...found(/"(file|otp)-\d+"/g),
    ...found(/"consentDescription":"[^"]+"/g),
    ...found(/data:image\/svg\+xml;base64,[\w+/=]+/g),
  ];
}

walkOnPhone(
  'three customers are onboarded during one visit, and nothing of one reaches the next',
  async usual => {
    const phone = withoutPauses(usual);
    const {press, see} = phone;
    await beginVisit(phone);

    // Grows with each customer, so the third is checked against both the first and the second.
    const former: string[] = [];
    // Each row holds the steps, the customer, the tokens expected besides the agent's, and the
    // expected values of the header apptype.
    for (const [onboard, customer, tokens, appTypes] of [
      [
        onboardDistributor,
        distributors.distributor,
        [`distributor-${distributors.distributor.mobileNo}`],
        ['DIST'],
      ],
      [onboardRetailer, retailers.retailer, [], ['RET']],
      [openAccount, account.applicant, [], ['CA_BIOMETRIC']],
    ] as const) {
      const recorded = await record(phone, () => onboard(phone, customer));
      expect(findMarks(recorded, former)).toEqual([]);
      // The agent's token comes first because the values are sorted and 'agent-' precedes
      // 'distributor-'.
      expect(headerValues(recorded, 'x-access-token')).toEqual([`agent-${AGENT}`, ...tokens]);
      expect(headerValues(recorded, 'apptype')).toEqual(appTypes);
      // Added only after the checks, or the customer's own requests would count as a leak.
      former.push(...marksOf(customer, recorded));
    }

    // Returns to the visit begun before the onboardings. Its tasks must still be there, and its
    // requests must carry neither a customer's marks nor the app type of an onboarding.
    const recorded = await record(phone, async () => {
      await press('Check-In');
      await see('Open two savings accounts');
      await finishSteps(phone);
      await see('Great work');
    });
    expect(findMarks(recorded, former)).toEqual([]);
    expect(headerValues(recorded, 'apptype')).toEqual([]);
    // Reads the log of the whole run. toMatchObject also compares the length of the list, so there
    // must be exactly one check-out, by this agent and for this outlet.
    expect(sentTo(await phone.bankLog(), '/check-out')).toMatchObject([
      {headers: {'x-access-token': `agent-${AGENT}`}, body: {outletNo: OUTLET}},
    ]);
  },
);

walkOnPhone(
  "a session expires in a visit and a retailer's step, and the next agent finds neither",
  async usual => {
    const phone = withoutPauses(usual);
    const {page, control, logIn, press, see, type} = phone;
    const {mobileNo} = retailers.retailer;
    await beginVisit(phone);
    await retailers.openApplication(phone, mobileNo);
    await type('Please enter your state distributor Number', AGENTS.distributor);
    const json = {meta: {status: '001', description: 'Your session has expired.'}};
    // Set up before the press that sends the request. Only one request is answered as expired, and
    // later ones go through to the bank again.
    await page.route('**/state/phone', route => route.fulfill({json}), {times: 1});
    await press('Proceed');
    await see('Your session has expired.');
    await press('Ok');

    // The recording begins before the next agent signs in, so the requests of the sign-in are
    // checked as well.
    const recorded = await record(phone, async () => {
      await logIn(AGENTS.hubHead);
      await see('Hello, Vikram Rathore');
      await see('Market feedback');
      await press('Onboard Retailer');
      // The former agent had typed a retailer's number into this form, and it must be empty now.
      expect(await page.getByRole('textbox').inputValue()).toBe('');
      // Far from the former agent's outlet, and for longer than any pause between requests: a visit or a poll that was
      // still running would send something.
      await page.evaluate(() => host.answer('device.position', {latitude: 28.7, longitude: 77.209}));
      await phone.skip(25_000);
      await control('Back').click();
    });
    // The last two marks are paths. They can be found because the requests are kept as text
    // together with their paths, so this also shows that neither the poll nor a check-out was
    // sent.
    expect(findMarks(recorded, [AGENT, OUTLET, mobileNo, '/state/phone', '/check-out'])).toEqual([]);
    expect(headerValues(recorded, 'x-access-token')).toEqual([`agent-${AGENTS.hubHead}`]);
  },
);

walkOnPhone('a second retailer, applicant and opening of the app find nothing of the first', async usual => {
  const phone = withoutPauses(usual);
  const {page, logIn, press, pressEach, see} = phone;
  const [retailer, nextRetailer] = [retailers.retailer.mobileNo, RETAILERS.withoutCharge];
  const [applicant, nextApplicant] = [account.applicant.mobileNo, APPLICANTS.new];
  // Goes just as far as the first step and gives the application up again, which is enough to
  // leave traces if any are kept.
  async function openApplication(mobileNo: string) {
    await retailers.openApplication(phone, mobileNo);
    await see('Retailer state');
    await pressEach('Back', 'Yes');
  }

  await logIn(AGENT);
  await see('Market feedback');
  await openApplication(retailer);
  // The first application runs unrecorded, so whatever is found here was sent during the second.
  const ofRetailer = await record(phone, () => openApplication(nextRetailer));
  await account.askForCode(phone, applicant);
  // A single Back leads to the form for the number, where the next applicant is entered without a
  // new start from the home.
  await press('Back');
  // Changed between the two applicants. The header checked at the end must have the new PIN code,
  // which it would not if the first address were kept.
  await page.evaluate(() => host.answer('GeoLocation.getAddress', {address: 'Fort Road', pin: '400001'}));
  const ofApplicant = await record(phone, () => account.enterNumber(phone, nextApplicant));
  const ofOpening = await record(phone, async () => {
    // After a double tap the host starts the app twice.
    await page.evaluate(() => Promise.all([host.start(), host.start()]));
    await see('Market feedback');
    await press('View My Team');
    await see('Meera Nair');
  });

  const numbersIn = (recorded: Recorded) =>
    findMarks(recorded, [retailer, nextRetailer, applicant, nextApplicant]);
  // Compares the three recordings in one go, so a failure shows at once which of them contains
  // which number.
  expect({
    ofRetailer: numbersIn(ofRetailer),
    ofApplicant: numbersIn(ofApplicant),
    ofOpening: numbersIn(ofOpening),
  }).toEqual({ofRetailer: [nextRetailer], ofApplicant: [nextApplicant], ofOpening: []});
  expect(headerValues(ofApplicant, 'onblocpincode')).toEqual(['400001']);
});

walkOnPhone('the map and a task lead into a visit, and a member to their devices', async usual => {
  const phone = withoutPauses(usual);
  const {page, bankLog, logIn, press, pressEach, see} = phone;
  const pressCard = (name: string | RegExp) => page.getByRole('button', {name}).last().click();
  // Starts at an outlet's profile, whichever way led there, and checks in and out. It returns
  // after the last Ok, and the caller checks where that leads.
  async function visitFromProfile() {
    await see('Top use-case');
    await press('CHECK-IN');
    await enterOtp(phone);
    await see('Open two savings accounts');
    await finishSteps(phone);
    await see('Great work');
    await press('Ok');

    const requests = await bankLog();
    // Finds which outlet's profile was opened from the latest request for details. Requests with
    // the flag set to false are passed over, while one without the flag counts, as undefined is
    // not false.
    const outletNo = sentTo(requests, '/retailer/details').findLast(
      ({body}) => body.requireRetailerDetails !== false,
    )?.body.retailerMsisdn;
    // The log holds the visits of the whole walk, so the latest check-in and check-out are
    // compared with the outlet found.
    for (const end of ['/check-in', '/check-out'])
      expect(sentTo(requests, end).at(-1)?.body).toMatchObject({outletNo});
  }

  await logIn(AGENT);
  await see('Market feedback');
  await startDay(phone);

  await pressEach('Market View', 'Retailers', 'APPLY');
  await pressCard(/^Group of 2/);
  // Any of the three outlets will do, since the number is read from the log afterwards.
  await pressCard(/^(Verma Bank Mitra|जनसेवा केंद्र|Dutta Pay Point)/);
  await visitFromProfile();
  // A visit begun on the map ends at the list of outlets, while the one begun from a task below
  // ends at the home.
  await phone.control('OUTLET LIST').waitFor();

  await pressEach('Home', 'My Tasks');
  await pressCard('Retailer visits');
  await pressCard('Khan Mobile Point');
  await visitFromProfile();
  await see('Hello, ');

  await pressEach('View My Team', 'View more of Meera Nair');
  const recorded = await record(phone, async () => {
    await press('Devices: 45');
    // Waits for a device in the list before the recording ends. Otherwise it could end before the
    // request for the devices was sent.
    await page
      .getByText(/^86\d{13}/)
      .first()
      .waitFor();
  });
  await pressEach('Back');
  await phone.control('Devices: 45').waitFor();
  await pressEach('Back', 'Back', 'Device Management');
  const own = await record(phone, async () => {
    await press('My Devices');
    await page
      .getByText(/^86\d{13}/)
      .first()
      .waitFor();
  });
  // findMarks names a mark once however often it occurs, so a length of 1 means that the member's
  // number was sent at least once.
  expect(findMarks(recorded, [MEMBERS.meera])).toHaveLength(1);
  // The agent's own devices are opened after the member's, and their requests must no longer name
  // the member.
  expect(findMarks(own, [MEMBERS.meera])).toEqual([]);
});

/**
 * Enters the passcode twice: at the start, once the app has asked the host for the customer, and
 * again for the history.
 */
async function readStatement(phone: Phone) {
  const {page, press} = phone;
  await enterFirstPasscode(phone);
  await press('Transaction History');
  await enterPasscode(phone);
  await page
    .getByText(/DEBITED|No transactions/i)
    .first()
    .waitFor();
}

async function readBill(phone: Phone) {
  await phone.press('Electricity');
  await fetchBill(phone, 'City Power');
  await phone.see('Pay Now');
}

/** The host's screens, what the user does there, and whether the holder's number is sent for that. */
const hostScreens: [LaunchData, use: (phone: Phone) => Promise<void>, namesHolder: boolean][] = [
  [{screenName: 'vtm_ca_profile'}, readStatement, true],
  [{screenName: 'retailer_app'}, readBill, true],
  [{screenName: 'insurance_msp', screenData: 'COVER'}, ({see}) => see('Shop Cover'), false],
  [{screenName: 'bbps_onboarding'}, ({see}) => see('Electricity'), true],
  [{screenName: 'transaction_history'}, ({see}) => see('City Power'), true],
  [{screenName: 'pay_bill'}, ({see}) => see('Electricity'), false],
];

/**
 * Gives one holder's session to each of the host's methods in the shape it returns: the number is
 * called merchantMsisdn in some and customerId in others. In the last one customerId stands after
 * the spread, so it replaces any value from the record.
 */
const answersFor = ({session}: Holder) => ({
  'RNVTMUtilityBridge.getCurrentAccountParams': session,
  'RNVTMUtilityBridge.getbankUtilitiesParams': {
    sessionToken: session.accessToken,
    merchantMsisdn: session.merchantMsisdn,
  },
  'RNVTMUtilityBridge.getBankUtilitiesAdditionParameter': {
    isOldFlow: '0',
    customerId: session.merchantMsisdn,
  },
  'RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter': {
    ...retailerRecord,
    customerId: session.merchantMsisdn,
  },
});

walkOnPhone(
  'the host opens each of its screens in turn, for one holder and then another',
  async usual => {
    const phone = withoutPauses(usual);
    const {page} = phone;
    // Empty for the first holder, whose screens have nobody before them to be compared with.
    let former: string[] = [];
    for (const holder of [meera, imran]) {
      const {merchantMsisdn = '', accessToken = ''} = holder.session;
      const {custId, accountList} = holder.profile;
      // All the answers are set before the first screen is started, so that no screen asks the
      // host while it still answers for the former holder.
      for (const answer of Object.entries(answersFor(holder)))
        await page.evaluate(([name, value]) => host.answer(name, value), answer);
      for (const [launch, use, namesHolder] of hostScreens) {
        const recorded = await record(phone, async () => {
          // Starts the next screen in the same page, without a reload, and inside the recording,
          // so that requests sent at the start count too.
          await page.evaluate(data => host.start(data), launch);
          await use(phone);
        });
        // Adds what the screen shows at the end, so that a former holder's data is also found when
        // it is displayed but not sent.
        const all = recorded.all + (await page.locator('body').innerText());
        // The launch data stands on both sides only so that a failure tells which screen it was.
        expect([launch, findMarks({all}, former)]).toEqual([launch, []]);
        // Where the flag is false, the number is not looked for at all: sending it there would not
        // fail the walk.
        if (namesHolder)
          expect([launch, findMarks(recorded, [merchantMsisdn])]).toEqual([launch, [merchantMsisdn]]);
      }
      // Replaced only after all the screens have been opened, so each screen of the second holder
      // is checked against the first. The numbers become text because they are searched for in
      // text.
      former = [
        merchantMsisdn,
        accessToken,
        String(custId),
        ...(accountList ?? []).map(({accountNumber}) => String(accountNumber)),
      ];
    }
  },
  '?root=tillora&screenName=pay_bill',
);
