/*
 * Drives the nominee step through its screen and checks both what it shows and which requests
 * reach the sandbox bank. A test opens the step, fills it with the helpers, presses Proceed and
 * then looks at the saves, the stored customer or the route. Replies can be replaced by path to
 * act out refusals, lost answers and delays. The clock is faked, so a delay costs no real waiting.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {ScrollView, View} from 'react-native';
import {navigationRef, openRoute} from '@/trovik/core/navigation/openRoute';
import {caCustomer} from '~sandbox/bank/caCustomers';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import {host} from '~sandbox/host/host';
import {afterProfile, INDIVIDUAL} from '~sandbox/roots/scenes/currentAccountDetails';
import {choose, expectTexts, openDetailStep, proceed, refusal, tickAll} from '~sandbox/testing/caDetails';
import {badGateway, inTurn, lost} from '~sandbox/testing/replies';
import {isLoaderOn, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressTwice, settle, tap, type} from '~sandbox/testing/user';

// The fixed day decides who is a minor. The birth dates 2008-01-01 and 2008-01-02 further down are
// chosen to lie on either side of the limit for this day.
jest.useFakeTimers({now: new Date('2025-12-31T06:00:00Z')});

const NOMINEE = 'POST /nominees';
const GUARDIAN = 'POST /nominees/guardian';
const RELATION = 'Relationship with customer';
const ADULT = '1985-03-05';
const MINOR = '2015-03-05';
const GENERAL = 'Something went wrong. Please try again.';

/**
 * Raised on each call of open, so the ids run APP1, APP2 and so on.
 */
let applications = 0;

/** Each test has its own application, because the app remembers a saved nominee as long as it runs. */
async function open(replies?: Replies) {
  const {session, sent} = await openDetailStep(
    'NomineeDetails',
    afterProfile(INDIVIDUAL, {caAppId: `APP${++applications}`}),
    replies,
  );
  // Matches the nominee's and the guardian's path alike, so a minor saved with a guardian counts
  // as two.
  const saves = () =>
    session.requests.filter(({method, path}) => method === 'POST' && path.includes('/nominees'));
  return {sent, saves, customer: caCustomer(session, `C${INDIVIDUAL}`)};
}

/**
 * The picker's answer has to be set before the tap that asks for it.
 */
async function pickDate(whose: 'Nominee' | 'Guardian', day: string) {
  host.answer('device.datePicker', day);
  await tap(`Date of birth (${whose})`);
}

/**
 * Both pin code fields have the same label, so the position tells them apart: 0 is the nominee's,
 * 1 the guardian's. The second exists only while the nominee is a minor.
 */
async function typePin(at: number, pin: string) {
  fireEvent.changeText(screen.getAllByLabelText('Pin code')[at], pin);
  await settle();
}

/**
 * The birth date comes before the relation, because a new date can empty a relation that no longer
 * fits. "Brother" is offered for adults and minors, so one helper serves both.
 */
async function fillNominee(born: string) {
  await type('Nominee Name', 'Ravi Sharma');
  await pickDate('Nominee', born);
  await choose(RELATION, 'Brother');
  await type('Nominee address', '14 Janpath');
  await typePin(0, '110001');
}

/**
 * The minor's birth date must be in place first: without it there are no guardian fields to type
 * into.
 */
async function fillWithGuardian() {
  await fillNominee(MINOR);
  await type('Guardian name', 'K Mohan Lal Sharma');
  await choose("Guardian's relationship with nominee", 'Father');
  await pickDate('Guardian', '1960-11-30');
  await type('Guardian address', '3 Marine Drive');
  await typePin(1, '400001');
}

async function goBack() {
  act(() => navigationRef.goBack());
  await settle();
}

/**
 * The order matters, since the declarations are on the screen only after "No" is chosen.
 */
async function decline() {
  await press('No');
  await tickAll();
  await proceed();
}

test('a minor is saved with the guardian, once; "Yes" pressed again changes nothing', async () => {
  const {saves, customer} = await open();
  await fillWithGuardian();
  await press('Yes');
  await pressTwice('Proceed');
  await settle();

  // One request for the nominee and one for the guardian, although Proceed was pressed twice.
  expect(saves()).toHaveLength(2);
  // State and city were typed nowhere. They come from the look-up of the pin code, here 110001.
  expect(customer.nominee).toEqual({
    nomineeName: 'Ravi Sharma',
    nomineeFname: 'Ravi Sharma',
    nomineeRelationship: 'Brother',
    nomineeDob: MINOR,
    nomineeAddress1: '14 Janpath',
    nomineeState: 'Delhi',
    nomineeCity: 'New Delhi',
    nomineeZip: '110001',
  });
  expect(customer.guardian).toEqual({
    guardianName: 'K Mohan Lal Sharma',
    guardianFname: 'K Mohan Lal Sharma',
    guardianRelationship: 'Father',
    guardianAddress1: '3 Marine Drive',
    guardianState: 'Maharashtra',
    guardianCity: 'Mumbai',
    guardianZip: '400001',
    guardianDob: '1960-11-30',
  });
  expect(shownRoute()).toBe('ReviewScreen');
});

test('a nominee counts as an adult one day early, and a relation that no longer fits is emptied', async () => {
  await open();
  // This nominee turns 18 on 2026-01-01, the day after the faked today, and no guardian is asked
  // for.
  await pickDate('Nominee', '2008-01-01');
  expect(screen.queryByLabelText('Guardian name')).toBeNull();
  await choose(RELATION, 'Husband');
  // One day younger makes the nominee a minor. "Husband" is not in minorNomVal, so the relation is
  // emptied.
  await pickDate('Nominee', '2008-01-02');
  expect(screen.getByLabelText('Guardian name')).toBeVisible();
  expect(screen.queryByText('Husband')).toBeNull();
});

test('from the first press on, each change of a name is checked', async () => {
  const {saves} = await open();
  await fillWithGuardian();
  await type('Nominee Name', '');
  // Proceed has not been pressed yet, so the emptied name brings no message.
  expect(screen.queryByText('Name should have one vowel!')).toBeNull();
  await proceed();

  // The rows build on each other. When the guardian becomes "Anita Sharma", the nominee is still
  // "ANITA sharma" from the row before, so the two names are equal apart from case. "Ab Cd" is
  // both too short and without three letters in a row, and the later check's message wins.
  for (const [field, name, message] of [
    ['Nominee Name', '', 'Name should have one vowel!'],
    ['Nominee Name', 'Ram1', 'Please enter full name!'],
    ['Nominee Name', 'Ram K.', 'Please enter valid Name!'],
    ['Nominee Name', 'Raaam Kumar', 'Consecutive charecter should not allowed!'],
    ['Nominee Name', 'ANITA sharma', "Nominee name and customer name can't be same!"],
    ['Guardian name', 'Abe C', 'Guardian name must be at least 6 characters'],
    ['Guardian name', 'Ab Cd', 'Name length should be atleast 3 letters!'],
    ['Guardian name', 'Anita Sharma', "Guardian and Nominee name can't be same!"],
  ]) {
    await type(field, name);
    expectTexts(message);
  }
  expect(saves()).toEqual([]);
});

// The last column is the number of look-ups expected for the pin code. "11#/.." has six signs and
// so passes the length check, but lookUpPlace sends no request for it, hence 0.
test.each<[string, string, Reply, number]>([
  ['that the bank refuses', '999999', refusal('1'), 1],
  ['without a city', '999999', ok(), 1],
  ['with other signs than digits', '11#/..', ok({city: 'Nowhere'}), 0],
])('with a pin code %s the nominee is not saved', async (_, pin, reply, lookups) => {
  const {sent, saves} = await open({'/validate/999999': reply});
  await fillNominee(ADULT);
  await typePin(0, pin);
  await proceed();

  expectTexts('Pincode is not valid!');
  expect(screen.queryByText('New Delhi')).toBeNull();
  expect({sentSinceOpening: sent('').length - 1, lookups: sent(pin).length}).toEqual({
    sentSinceOpening: lookups,
    lookups,
  });
  expect(saves()).toEqual([]);

  await typePin(0, '400001');
  expectTexts('Mumbai');
  expect(screen.queryByText(/not valid/)).toBeNull();
});

test('a look-up that the bank has not answered is repeated by the next press, which shows the city but saves nothing', async () => {
  // Typing uses up the first reply of each list, and both are lost. The first press gets the
  // gateway's page for 110001, which gives code 145, and Mumbai for 400001. The second press gets
  // New Delhi.
  const {saves} = await open({
    '/validate/110001': inTurn(lost, badGateway, ok({city: 'New Delhi', state: 'Delhi'})),
    '/validate/400001': inTurn(lost, ok({city: 'Mumbai', state: 'Maharashtra'})),
  });
  await fillWithGuardian();
  expect(screen.queryByText('Pincode is not valid!')).toBeNull();
  await proceed();
  expectTexts('Error Code: 145', 'Mumbai');
  await proceed();
  expectTexts('New Delhi');
  expect(screen.queryByText(/^Error Code/)).toBeNull();
  expect(saves()).toEqual([]);

  // Both cities were on the screen before this press, so now the nominee and the guardian are
  // saved.
  await proceed();
  expect(saves()).toHaveLength(2);
});

test("a guardian's pin code is called invalid only while it is in the field", async () => {
  await open({'/validate/999999': refusal('1')});
  await pickDate('Nominee', MINOR);
  await typePin(1, '999999');
  expectTexts('Pincode is not valid!');
  // The message depends on the field still holding the refused pin code, so emptying the field is
  // enough to remove it.
  await typePin(1, '');
  expect(screen.queryByText('Pincode is not valid!')).toBeNull();
});

test('a pin code that changes while it is looked up gets its own city', async () => {
  await open({'/validate/110001': {...ok({city: 'New Delhi'}), delay: 1000}});
  await typePin(0, '110001');
  // Typed while the reply for 110001 is still 1000 ms away. That late reply must not replace
  // Mumbai.
  await typePin(0, '400001');
  await pass(1500);
  expectTexts('Mumbai');
});

// The columns are the case, the path, its reply, the message and, if one is shown, the error code.
// The odd reply has a description, yet its status is 2 instead of 1, so the general message with
// 146 appears.
test.each<[string, string, Reply, string, string?]>([
  ['a nominee refused with a reason', NOMINEE, refusal('1', {}, 'Not this one.'), 'Not this one.'],
  ['a nominee refused without a reason', NOMINEE, refusal('1'), GENERAL, '147'],
  ['an odd reply', NOMINEE, {body: {meta: {status: 2, description: 'Odd'}}}, GENERAL, '146'],
  ['a guardian answered by a gateway', GUARDIAN, {body: 'Bad gateway'}, GENERAL, '148'],
  ['no reply about the guardian', GUARDIAN, lost, GENERAL, '149'],
])('the step tells of %s', async (...[, path, reply, message, code]) => {
  await open({[path]: reply});
  await fillWithGuardian();
  await proceed();
  expectTexts(message);
  // In the row without a code both sides are undefined, which means that no code line may be on
  // the screen.
  expect(screen.queryByText(/^Error Code/)?.props.children).toBe(code && `Error Code: ${code}`);
});

test('the page moves to an error, but not to that of a field which appears with it', async () => {
  await open({[NOMINEE]: refusal('1')});
  // Tests have no real layout, so each measured view is reported 900 down the page with a height
  // of 60.
  jest.spyOn(View.prototype, 'measureLayout').mockImplementation((_, then) => then(0, 900, 360, 60));
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  // Earlier scrolls are cleared first, so only those caused by this one step count.
  const moves = async (step: () => Promise<void>) => {
    scrollTo.mockClear();
    await step();
    return scrollTo.mock.calls.length > 0;
  };
  expect(await moves(proceed)).toBe(true);
  // After the first press the guardian's fields appear with their errors already showing. They
  // must not pull the page away from the date just picked.
  expect(await moves(() => pickDate('Nominee', MINOR))).toBe(false);
  expect(await moves(proceed)).toBe(true);
  await fillWithGuardian();
  // The fields are now all valid, so what the page moves to is the bank's refusal.
  expect(await moves(proceed)).toBe(true);
  expectTexts('Error Code: 147');
});

test('"No" needs its declaration, which stays ticked while "Yes" is chosen; no nomination is sent', async () => {
  const {sent, saves} = await open();
  await type('Nominee Name', 'Ravi Sharma');
  await press('No');
  await proceed();
  expectTexts('Please select the declaration to proceed without nomination.');
  await tickAll();
  await press('Yes');
  // Choosing "No" has emptied the nominee's fields, while the tick below survives the same change.
  expect(screen.getByLabelText('Nominee Name')).toHaveDisplayValue('');
  await press('No');
  expect(screen.getByRole('checkbox')).toBeChecked();
  await proceed();

  expect(sent('/consents')).toHaveLength(1);
  expect(saves()).toEqual([]);
  expect(shownRoute()).toBe('ReviewScreen');
});

test('saving a nominee withdraws the declarations that there is none, once', async () => {
  // The first reply is for giving the declaration, the lost one for the first withdrawal and the
  // last for its repetition.
  const {sent, saves} = await open({'/secured/consents': inTurn(ok(), lost, ok())});
  await decline();
  await goBack();
  await press('Yes');
  await fillNominee(ADULT);
  await proceed();
  expectTexts('Error Code: 143');
  expect(saves()).toEqual([]);

  // This press withdraws again and saves the nominee. The one after going back saves a second time
  // but withdraws nothing, so two withdrawals and two saves are expected.
  await proceed();
  await goBack();
  await proceed();
  const [given, ...withdrawn] = sent('/consents').map(({body}) => JSON.stringify(body.data.consents));
  // The bodies are compared as text, so the order of the keys counts. Replacing by a string
  // changes just the first match, which fits a single declaration.
  const takenBack = given.replace('"consent":true', '"consent":false');
  expect(withdrawn).toEqual([takenBack, takenBack]);
  expect(saves()).toHaveLength(2);
});

// Each row gives the replies and the way back to the step. In the last one only a body with
// nomineeName is delayed, so the removal is answered at once, while the save ends after the step
// was left.
test.each<[string, Replies, () => Promise<void>]>([
  ['after the review', {}, goBack],
  ['whose own reply was lost', {[NOMINEE]: inTurn(lost, ok())}, settle],
  ['after the guardian was lost', {[GUARDIAN]: lost}, settle],
  [
    'after the step was left while the nominee was being saved',
    {[NOMINEE]: ({body}) => ({...ok(), delay: body.data.nomineeName ? 2000 : 0})},
    async () => {
      await goBack();
      await pass(3000);
      act(() => openRoute('NomineeDetails'));
    },
  ],
])('"No" removes the nominee %s', async (_, replies, comeBack) => {
  const {saves} = await open(replies);
  await fillWithGuardian();
  await proceed();
  await comeBack();
  await decline();
  expect(saves().at(-1)?.body.data).toEqual({isNomineeProvided: 'No'});
  expect(shownRoute()).toBe('ReviewScreen');
});

test('the loader stays until the nominee is removed, and a failure of that shows among the declarations', async () => {
  const replies: Replies = {};
  await open(replies);
  await fillNominee(ADULT);
  await proceed();
  await goBack();
  // Changed only after the nominee was saved, so that it is the removal that gets lost.
  replies[NOMINEE] = {...lost, delay: 1000};
  await decline();
  expect(isLoaderOn()).toBe(true);
  await pass(1000);
  expectTexts('Error Code: 147', GENERAL);

  // The failure belongs to the declarations and goes out of sight with them.
  await press('Yes');
  expect(screen.queryByText(GENERAL)).toBeNull();
});
